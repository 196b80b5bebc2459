import { useState, type ReactNode } from 'react'

type HeldProps<Value> = {
  start: Value
  children: (value: Value, change: (value: Value) => void) => ReactNode
}

/** Keeps the value of a component that its owner would hold. */
export function Held<Value>({ start, children }: HeldProps<Value>) {
  const [value, setValue] = useState(() => start)
  return children(value, (next) => setValue(() => next))
}
