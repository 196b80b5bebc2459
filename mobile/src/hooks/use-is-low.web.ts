import { useSyncExternalStore } from 'react'

// A keyboard on the screen doesn't count, as it would move the field from under the finger.
const query = window.matchMedia('(max-height: 480px) and (min-width: 400px)')

function subscribe(reader: () => void) {
  query.addEventListener('change', reader)
  return () => query.removeEventListener('change', reader)
}

/** Whether the window is wide and low, as on a phone held sideways or at a high zoom: bars leave little of the page then. */
export const useIsLow = () => useSyncExternalStore(subscribe, () => query.matches)
