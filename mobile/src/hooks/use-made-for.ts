import { useState } from 'react'

/** Keeps what was made for an audience, and makes another for the next one. */
export function useMadeFor<Made>(audience: unknown, make: () => Made) {
  const [kept, setKept] = useState(() => ({ audience, made: make() }))
  if (Object.is(kept.audience, audience)) return kept.made
  const next = { audience, made: make() }
  setKept(next)
  return next.made
}
