import { useCallback, useEffect, useRef } from 'react'

/**
 * For answers that count only while nothing was asked after them and their screen is still there:
 * `const isLatest = begin()`, then ask, then `if (!isLatest()) return`.
 */
export const useLatest = () => {
  const latest = useRef(0)
  useEffect(
    () => () => {
      latest.current += 1
    },
    [],
  )
  return useCallback(() => {
    latest.current += 1
    const own = latest.current
    return () => own === latest.current
  }, [])
}
