import { useEffect, type RefObject } from 'react'
import { AccessibilityInfo, type HostInstance } from 'react-native'

/** Moves the screen reader to the element once it is laid out. */
export function useSetFocus(ref: RefObject<HostInstance | null>) {
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      if (ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus')
    })
    return () => cancelAnimationFrame(frame)
  }, [ref])
}
