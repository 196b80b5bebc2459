/*
 * Shows pictures in a row to swipe through, with an optional progress bar beneath. The bar's thumb
 * is computed from the same animated `offset` that `Carousel` is given, so it can move without a
 * new render. `place` remembers the last reported progress, which decides whether a change of
 * pictures has to send the row back to the first one. With zooming on, `ZoomImage` can hold the
 * row, and swiping is off for that time.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { accessibility } from '../../utilities/accessibility'
import { Carousel } from '../carousel/carousel'
import type { CarouselHandle } from '../carousel/types'
import { Image } from '../image/image'
import { View } from '../view/view'
import { ZoomImage } from '../zoom-image/zoom-image'

export type ImageCarouselProps = {
  images: string[]
  /** As wide as the window, unless its place is narrower. */
  width?: number
  defaultIndex?: number
  showProgressBar?: boolean
  /** Given the picture on which the carousel comes to rest. */
  onIndexChange?: (index: number) => void
  onImagePress?: () => void
  zoomEnabled?: boolean
}

/**
 * Length of the whole progress track, which the pictures share equally.
 */
const trackWidth = 200

/** Pictures to swipe through, one at a time. */
export function ImageCarousel({
  images,
  width: ownWidth,
  defaultIndex,
  showProgressBar = false,
  onIndexChange,
  onImagePress,
  zoomEnabled = false,
}: ImageCarouselProps) {
  const window = useWindowDimensions()
  const width = ownWidth ?? window.width
  // Created once and kept across renders. It starts at the distance of the default picture, 2 *
  // 390 = 780 for index 2 at a width of 390, so the thumb needs no jump to its place. Later
  // changes of `defaultIndex` or `width` don't reset it.
  const [offset] = useState(() => new Animated.Value((defaultIndex ?? 0) * width))
  const [isHeld, setIsHeld] = useState(false)
  const carousel = useRef<CarouselHandle>(null)
  // A ref rather than state, because nothing drawn depends on it and progress reports should cause
  // no render.
  const place = useRef(0)
  // Joined to one string so the effect below compares contents. A new array with the same pictures
  // in the same order leaves the row where it is.
  const shown = images.join()
  useLayoutEffect(() => {
    // Other pictures may come while a swipe is still under way, which nobody has been told of yet.
    if (place.current) carousel.current?.scrollTo({ index: 0, animated: false })
  }, [shown])
  // Four pictures give a thumb of 50. It moves by its own width for each page: an offset of 780 at
  // a page width of 390 puts it at 100. No pictures give Infinity, which isn't used, as the bar is
  // then left out.
  const thumbWidth = trackWidth / images.length
  return (
    <View style={styles.box}>
      <Carousel
        ref={carousel}
        testID="image-carousel-id"
        data={images}
        enabled={!isHeld}
        width={width}
        scrollAnimationDuration={250}
        defaultIndex={defaultIndex}
        offset={offset}
        onProgressChange={(distance) => {
          place.current = distance
        }}
        onSnapToItem={onIndexChange}
        style={styles.pages}
        renderItem={({ item, index }) => {
          // Counts from one for the listener, so index 2 of four reads '3 / 4'.
          const label = `${index + 1} / ${images.length}`
          // Without `onImagePress` the page is no button: it has no role and is left out of the
          // tab order.
          return (
            <Pressable
              {...accessibility({
                accessibilityRole: onImagePress ? ('imagebutton' as const) : ('none' as const),
                accessibilityLabel: label,
              })}
              tabIndex={onImagePress ? 0 : -1}
              onPress={onImagePress}
              testID="image-carousel-pressable"
              style={styles.page}
            >
              {zoomEnabled ? (
                <ZoomImage
                  uri={item}
                  accessibilityLabel={label}
                  holdRow={setIsHeld}
                  testID={`image-carousel-current-zoom-image-${index}`}
                />
              ) : (
                <Image
                  source={{ uri: item }}
                  contentFit="contain"
                  style={styles.picture}
                  testID={`image-carousel-current-image-${index}`}
                />
              )}
            </Pressable>
          )
        }}
      />
      {showProgressBar && images.length > 1 ? (
        <View style={styles.track}>
          <Animated.View
            testID="image-carousel-scroll-indicator"
            style={[
              styles.thumb,
              {
                width: thumbWidth,
                transform: [{ translateX: Animated.multiply(offset, thumbWidth / width) }],
              },
            ]}
          />
        </View>
      ) : null}
    </View>
  )
}

/**
 * The track hides what runs over its ends, so a thumb pulled past the first or last place is cut
 * off. The page does the same for a picture enlarged beyond its edges.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  pages: { minHeight: 240 },
  page: { flex: 1, padding: 30, overflow: 'hidden' },
  picture: { flex: 1, width: '100%' },
  track: {
    width: trackWidth,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colours.neutral.smoke.value,
  },
  thumb: { height: 4, borderRadius: 2, backgroundColor: colours.brand.base.value },
})
