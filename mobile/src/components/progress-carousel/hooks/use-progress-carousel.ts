import { useEffect, useRef, useState } from 'react'
import { useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'

import { useCarouselProgressBar } from '../../../hooks/use-carousel-progress-bar'
import { useFitsInRow } from '../../../hooks/use-fits-in-row'
import { useScroller } from '../../../hooks/use-scroller'
import { columnWidths, spacing } from '../../../tokens/spacing'
import { checkArraysEquality } from '../../../utilities/check-arrays-equality'
import type { ProgressCarouselProps } from '../progress-carousel'

export function useProgressCarousel<Item>(props: ProgressCarouselProps<Item>) {
  const { items, gap = spacing.md, peepSize = 0, fixedWidth, limit, isShowAllButton = false } = props
  const width = Math.min(useWindowDimensions().width, columnWidths.shop)
  const itemWidth = fixedWidth ?? width - 2 * gap - peepSize
  const interval = itemWidth + gap
  const shownItems = limit ? items.slice(0, limit) : items
  const hasShowAll = isShowAllButton && items.length > 0

  const { ref, moveTo } = useScroller({ interval })
  const bar = useCarouselProgressBar(interval)
  const { fits, whenMeasured } = useFitsInRow()
  // Cards are drawn a window ahead of the customer, and then stay.
  const [seenTo, setSeenTo] = useState(0)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const x = Math.max(0, contentOffset.x)
    setSeenTo((seen) => Math.max(seen, x))
    // The last cards may all fit on the screen: the end of the row is the last step all the same.
    const rest = contentSize.width - layoutMeasurement.width - x
    const isAtEnd = x > 0 && rest <= (hasShowAll ? 0.2 * layoutMeasurement.width : 1)
    bar.setIsEndReached(isAtEnd)
    if (isAtEnd) bar.scrolledPosition.set(shownItems.length - (hasShowAll ? 0 : 1))
    else bar.onProgressChange(x)
  }

  const drawnItems = useRef(shownItems)
  useEffect(() => {
    if (checkArraysEquality(drawnItems.current, shownItems)) return
    drawnItems.current = shownItems
    moveTo(0, false)
    bar.setIsEndReached(false)
    bar.scrolledPosition.set(0)
  })

  return {
    scroller: ref,
    gap,
    itemWidth,
    shownItems,
    hasShowAll,
    drawnCount: Math.ceil((seenTo + 2 * width) / Math.max(interval, 1)),
    currentIndex: bar.currentIndex,
    showsProgressBar: !props.hideProgressBar && shownItems.length > 1 && !fits,
    whenMeasured,
    onScroll,
  }
}
