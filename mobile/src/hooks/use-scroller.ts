import { useRef, type ComponentRef } from 'react'
import type { ScrollView } from 'react-native'

import type { ScrollerOptions } from '../utilities/scroller-options'
import { useReducedMotion } from './use-reduced-motion'

/** Moves a snapping row from the program. Phones take their own time for it. */
export function useScroller(_: ScrollerOptions) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null)
  const reducedMotion = useReducedMotion()
  return {
    ref,
    moveTo: (x: number, animated: boolean) =>
      ref.current?.scrollTo({ x, animated: animated && !reducedMotion }),
    /** Whether the customer is busy with it in a way that scrolling doesn't tell. */
    isHeld: () => false,
  }
}
