import type { ReactNode, Ref } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'

/** 0 when the page is centred, -1 or 1 when it is one page away. */
export type PagePosition = ReturnType<typeof Animated.subtract>

export type CarouselHandle = {
  next: () => void
  scrollTo: (target: { index: number; animated?: boolean }) => void
}

export type CarouselLayout =
  /** The neighbours stand closer to the centred page by `offset`, drawn at `scale`. */
  | { type: 'parallax'; offset: number; scale?: number }
  /** The pages lie on each other, `interval` apart, and are swiped off to the left. */
  | { type: 'stack'; interval: number }

export type CarouselProps<Item> = {
  data: readonly Item[]
  renderItem: (page: { item: Item; index: number; animationValue: PagePosition }) => ReactNode
  /** The width of a page. */
  width: number
  /** Without it the carousel is as high as its tallest page or as its parent makes it. */
  height?: number | undefined
  loop?: boolean
  autoPlay?: boolean
  /** Milliseconds between two pages. */
  autoPlayInterval?: number
  /** Milliseconds that a page change takes which no finger made. */
  scrollAnimationDuration?: number
  defaultIndex?: number | undefined
  /** Whether the customer can swipe. */
  enabled?: boolean
  layout?: CarouselLayout | undefined
  /** Follows the scrolled distance on the animation thread; the first page is at 0 unless it loops. */
  offset?: Animated.Value | undefined
  onProgressChange?: ((offset: number, absoluteProgress: number) => void) | undefined
  /** Called when the carousel comes to rest on another page. */
  onSnapToItem?: ((index: number) => void) | undefined
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<CarouselHandle>
}
