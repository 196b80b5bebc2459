import { useState } from 'react'

/** State that may run ahead of `value` and falls back to it whenever `value` changes. */
export function useFollowedState<Value>(value: Value) {
  const [held, setHeld] = useState({ source: value, shown: value })
  if (!Object.is(held.source, value)) setHeld({ source: value, shown: value })
  const set = (shown: Value) => setHeld({ source: value, shown })
  return [held.shown, set] as const
}
