import { createRef, useEffect, useRef, type RefObject } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'

import { useReducedMotion } from '@/components/design-system'

export type Marker = RefObject<ViewInstance | null>

export const createMarkers = (count: number): Marker[] => Array.from({ length: count }, () => createRef())

/** By then the answers above have opened and closed. */
const settled = 500

/** Brings a question that opens to the top of the page. */
export const useQuestionScroll = () => {
  const scrollViewRef = useRef<ScrollViewInstance>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const animated = !useReducedMotion()
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToTop = () => scrollViewRef.current?.scrollTo({ y: 0, animated })
  const scrollToMarker = (marker?: Marker) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      const content = scrollViewRef.current?.getInnerViewRef()
      if (!content) return
      marker?.current?.measureLayout(content, (_x, y) => scrollViewRef.current?.scrollTo({ y, animated }))
    }, settled)
  }
  return { scrollViewRef, scrollToTop, scrollToMarker }
}
