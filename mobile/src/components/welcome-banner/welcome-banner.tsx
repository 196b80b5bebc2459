import { useEffect, useRef } from 'react'
import { useWindowDimensions } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Button } from '../button/button'
import { CarouselProgressDots } from '../carousel-progress-dots/carousel-progress-dots'
import { Carousel } from '../carousel/carousel'
import { useCarouselIndex } from '../carousel/hooks/use-carousel-index'
import type { CarouselHandle } from '../carousel/types'
import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { CarouselItem, type WelcomeCarouselItem } from './carousel-item'

export type WelcomeBannerProps = {
  button: { title: string }
  onPress?: () => void
  subHeading?: string | undefined
  bodyText?: string | undefined
  image?: { url: string; altText?: string } | null | undefined
  /** Takes the place of the picture and the texts. */
  carouselItems?: WelcomeCarouselItem[] | undefined
  theme?: 'light' | 'dark'
  /** Given the centred item, at first too. */
  onCarouselIndexChange: (index: number) => void
}

/** Greets a customer with a picture and a few words, or with their pets. */
export function WelcomeBanner({
  button,
  onPress,
  subHeading,
  bodyText,
  image,
  carouselItems = [],
  theme = 'light',
  onCarouselIndexChange,
}: WelcomeBannerProps) {
  const { width } = useWindowDimensions()
  const carousel = useRef<CarouselHandle>(null)
  const { currentIndex, updateCurrentIndex } = useCarouselIndex()
  useEffect(() => onCarouselIndexChange(currentIndex), [currentIndex, onCarouselIndexChange])

  const dark = theme === 'dark'
  const colour = dark ? colours.neutral.white.value : undefined
  // A share of a phone's width; on a wide window that would fill the screen.
  const size = Math.min(Math.round(width * 0.55), 320)

  return (
    <View
      paddingHorizontal="lg"
      paddingVertical="mega"
      marginBottom="xxl"
      overflow="hidden"
      bgColor={dark ? colours.brand.dark.value : colours.flavours['off-white'].value}
    >
      <Stack centerH spacing="md">
        {carouselItems.length ? (
          <Carousel
            ref={carousel}
            testID="welcome-carousel"
            data={carouselItems}
            width={width}
            height={size + 75}
            layout={{ type: 'parallax', offset: width - size - 10 }}
            scrollAnimationDuration={700}
            onProgressChange={(_, progress) => updateCurrentIndex(progress)}
            // From edge to edge of the window, over the padding.
            style={{ marginHorizontal: -spacing.lg }}
            renderItem={({ item, animationValue }) => (
              <CarouselItem
                animationValue={animationValue}
                item={item}
                isDefaultImage={item.isDefaultImage}
                size={size}
                theme={theme}
              />
            )}
          />
        ) : null}
        {carouselItems.length > 1 ? (
          <CarouselProgressDots
            itemsLength={carouselItems.length}
            selectedItem={currentIndex}
            onDotPress={(index) => carousel.current?.scrollTo({ index, animated: true })}
          />
        ) : null}
        {!carouselItems.length && image ? (
          <Image
            source={{ uri: image.url }}
            alt={image.altText}
            style={{ width: 210, height: 180, marginTop: spacing.xl }}
          />
        ) : null}
        {!carouselItems.length && subHeading ? (
          <Text
            type="brand"
            variant="heading_2"
            accessibilityRole="header"
            textAlign="center"
            color={colour}
            style={{ maxWidth: 300, marginTop: spacing.md }}
          >
            {subHeading}
          </Text>
        ) : null}
        {!carouselItems.length && bodyText ? (
          <Text textAlign="center" color={colour} style={{ maxWidth: 200 }}>
            {bodyText}
          </Text>
        ) : null}
        <Button label={button.title} iconName="PlusOutline" iconOnRight fullWidth={false} onPress={onPress} />
      </Stack>
    </View>
  )
}
