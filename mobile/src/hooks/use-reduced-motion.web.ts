import { useSyncExternalStore } from 'react'

const query = window.matchMedia('(prefers-reduced-motion: reduce)')

function subscribe(reader: () => void) {
  query.addEventListener('change', reader)
  return () => query.removeEventListener('change', reader)
}

/** Whether the customer asked the system for less motion. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => query.matches)
