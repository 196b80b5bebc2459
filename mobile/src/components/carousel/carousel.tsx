import { useImperativeHandle, useState } from 'react'
import { Animated } from 'react-native'

import { snapStyles } from '../../utilities/snap-styles'
import { useCarousel } from './hooks/use-carousel'
import { Page } from './parts/page'
import type { CarouselProps } from './types'

/** How many pages beside the centred one are drawn. */
const reach = 2

/** Pages to swipe through, one at a time. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, width, height, layout, enabled = true, style, testID, ref } = props
  const [ownOffset] = useState(() => new Animated.Value(0))
  const offset = props.offset ?? ownOffset
  const { scroller, centre, loops, startX, next, scrollTo, onScroll, onLayout } = useCarousel(props, offset)
  useImperativeHandle(ref, () => ({ next, scrollTo }))

  const count = data.length
  const spacer = loops ? <Animated.View style={[snapStyles.start, { width }]} /> : null
  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      snapToInterval={width}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEnabled={enabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentOffset={{ x: startX, y: 0 }}
      onScroll={onScroll}
      onLayout={onLayout}
      testID={testID}
      style={[snapStyles.row, { width, height, flexGrow: height === undefined ? 1 : 0 }, style]}
    >
      {/* A looping row has room at both ends, where the page from the other end moves in. */}
      {spacer}
      {data.map((item, index) => {
        const away = Math.abs(index - centre)
        return (
          <Page
            // The pages of a carousel keep their places.
            key={index}
            index={index}
            count={count}
            width={width}
            offset={offset}
            loops={loops}
            layout={layout}
          >
            {(animationValue) =>
              Math.min(away, loops ? count - away : away) <= reach
                ? renderItem({ item, index, animationValue })
                : null
            }
          </Page>
        )
      })}
      {spacer}
    </Animated.ScrollView>
  )
}
