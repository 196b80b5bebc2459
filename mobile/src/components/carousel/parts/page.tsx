import type { ReactNode } from 'react'
import { Animated } from 'react-native'

import { snapStyles } from '../../../utilities/snap-styles'
import type { CarouselLayout, PagePosition } from '../types'

type PageProps = {
  index: number
  count: number
  width: number
  offset: Animated.Value
  loops: boolean
  layout: CarouselLayout | undefined
  children: (position: PagePosition) => ReactNode
}

const { add, divide, modulo, multiply, subtract } = Animated

/** The place of one page in the row, and how the page is moved from there. */
export function Page({ index, count, width, offset, loops, layout, children }: PageProps) {
  const place = loops ? index + 1 : index
  const straight = subtract(place, divide(offset, width))
  // A looping row is a ring: no page is further away than half of it.
  const position = loops ? subtract(modulo(add(straight, count / 2), count), count / 2) : straight
  const pull = layout?.type === 'parallax' ? layout.offset : 0
  const translateX =
    layout?.type === 'stack'
      ? position.interpolate({
          inputRange: [0, 1],
          outputRange: [0, layout.interval - width],
          extrapolateLeft: 'clamp',
        })
      : add(multiply(subtract(position, straight), width), multiply(position, -pull))
  const side = layout?.type === 'parallax' ? (layout.scale ?? 1) : 1
  const scale = position.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [side, 1, side],
    extrapolate: 'clamp',
  })
  return (
    <Animated.View
      style={[snapStyles.start, { width, zIndex: layout?.type === 'stack' ? count - index : 0 }]}
    >
      {/* A page may lie over its neighbour, whose controls stay in reach. */}
      <Animated.View pointerEvents="box-none" style={{ flex: 1, transform: [{ translateX }, { scale }] }}>
        {children(position)}
      </Animated.View>
    </Animated.View>
  )
}
