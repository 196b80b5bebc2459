import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'

const roomAbove = 16

/** Moves the basket's page to what the shopper has to see. */
export const useBasketScroll = () => {
  const scrollRef = useRef<ScrollViewInstance>(null)
  const contentRef = useRef<ViewInstance>(null)
  /** The first line that can't be supplied. */
  const faultRef = useRef<ViewInstance>(null)

  const scrollTo = (y: number) => scrollRef.current?.scrollTo({ y, animated: true })
  const scrollToTop = () => scrollTo(0)

  // A function of its own for the effect: it runs on each focus, not on each draw.
  useFocusEffect(useCallback(() => scrollRef.current?.scrollTo({ y: 0, animated: false }), []))

  const scrollToBasket = () => {
    const [fault, content] = [faultRef.current, contentRef.current]
    if (fault && content) fault.measureLayout(content, (_x, y) => scrollTo(Math.max(0, y - roomAbove)))
    else scrollToTop()
  }

  return { scrollRef, contentRef, faultRef, scrollToTop, scrollToBasket }
}
