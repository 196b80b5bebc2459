import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let reduced = false
const readers = new Set<() => void>()
let watching = false

function set(next: boolean) {
  reduced = next
  for (const reader of readers) reader()
}

function subscribe(reader: () => void) {
  readers.add(reader)
  if (!watching) {
    watching = true
    AccessibilityInfo.isReduceMotionEnabled().then(set, () => undefined)
    AccessibilityInfo.addEventListener('reduceMotionChanged', set)
  }
  return () => void readers.delete(reader)
}

/** Whether the customer asked the system for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    subscribe,
    () => reduced,
    () => false,
  )
