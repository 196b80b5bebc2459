import { useLayoutEffect, useRef, type ComponentRef } from 'react'
import type { HostInstance, ScrollView } from 'react-native'

import { spacing } from '@/components/design-system'

const topOf = (part: HostInstance) => part.getBoundingClientRect().top

/** Moves a product page to one of its parts, and keeps the choices still while what is above them changes. */
export const usePageScroll = () => {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null)
  const purchaseBlockRef = useRef<HostInstance>(null)
  const frequencySectionRef = useRef<HostInstance>(null)
  const heldAt = useRef<number>(undefined)

  const moveBy = (distance: number, animated: boolean) => {
    const view = scrollRef.current?.getNativeScrollRef()
    if (view && distance) scrollRef.current?.scrollTo({ y: view.scrollTop + distance, animated })
  }

  const moveTo = (part: HostInstance | null) => {
    const view = scrollRef.current?.getNativeScrollRef()
    if (view && part) moveBy(topOf(part) - topOf(view) - spacing.md, true)
  }

  useLayoutEffect(() => {
    const block = purchaseBlockRef.current
    if (heldAt.current !== undefined && block) moveBy(Math.round(topOf(block) - heldAt.current), false)
    heldAt.current = undefined
  })

  return {
    scrollRef,
    purchaseBlockRef,
    frequencySectionRef,
    scrollToTop: () => scrollRef.current?.scrollTo({ y: 0, animated: true }),
    scrollToPurchaseBlock: () => moveTo(purchaseBlockRef.current),
    scrollToFrequency: () => moveTo(frequencySectionRef.current),
    /** The next change on the page leaves the purchase block where the finger is. */
    holdPurchaseBlock: () => {
      if (purchaseBlockRef.current) heldAt.current = topOf(purchaseBlockRef.current)
    },
  }
}
