import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue } from 'react'

/**
 * Whether the screen is in front, for one that is built anew each time. It is told a frame late when that changes:
 * the press that leads there or away is answered first.
 */
export const useIsInFront = () => useDeferredValue(useIsFocused())
