import { useEffect, useRef, type ComponentRef } from 'react'
import type { ScrollView } from 'react-native'

import { dragToScroll } from '../utilities/drag-to-scroll'
import { glide } from '../utilities/glide'
import type { ScrollerOptions } from '../utilities/scroller-options'
import { useReducedMotion } from './use-reduced-motion'

/** Moves a snapping row from the program and with a mouse. */
export function useScroller({ interval, enabled = true, duration = 300 }: ScrollerOptions) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null)
  const reducedMotion = useReducedMotion()
  const time = reducedMotion ? 0 : duration
  const row = () => ref.current?.getScrollableNode() as unknown as HTMLElement | undefined

  useEffect(() => {
    const element = ref.current?.getScrollableNode() as unknown as HTMLElement | undefined
    return element && enabled && interval > 0 ? dragToScroll(element, interval, time) : undefined
  }, [interval, enabled, time])

  return {
    ref,
    moveTo: (x: number, animated: boolean) => {
      const element = row()
      if (element) glide(element, x, animated ? time : 0)
    },
    isHeld: () => {
      const element = row()
      // A touch screen keeps the hovered state after a tap.
      const hovered = window.matchMedia('(hover: hover)').matches && element?.matches(':hover')
      return Boolean(hovered || element?.querySelector(':focus-visible') || !element?.clientWidth)
    },
  }
}
