import { useEffect, useRef } from 'react'

/** The value that the caller passed on its previous render; nothing on the first. */
export function usePrevious<T>(value: T): T | undefined {
  // The last render's value is the point here, so this hook must run on every render.
  'use no memo'
  const held = useRef<T>(undefined)
  useEffect(() => {
    held.current = value
  })
  // oxlint-disable-next-line react/refs -- see above
  return held.current
}
