import { Animated } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Avatar } from '../avatar/avatar'
import { TextButton } from '../button/text-button'
import type { PagePosition } from '../carousel/types'
import type { IconName } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

export type WelcomeCarouselItem = {
  title: string
  image: string
  /** A drawing that stands for a missing photo. */
  isDefaultImage?: boolean
  buttonLabel: string
  buttonIcon: IconName
  onLinkPress: () => void
}

export type CarouselItemProps = {
  animationValue: PagePosition
  item: WelcomeCarouselItem
  isDefaultImage?: boolean | undefined
  /** The diameter of the picture. */
  size: number
  theme?: 'light' | 'dark'
}

const warmGrey = colours.flavours['warm-grey'].value

/** A pet's round picture with a link on its lower edge and the name below. */
export function CarouselItem({
  animationValue,
  item,
  isDefaultImage = false,
  size,
  theme = 'light',
}: CarouselItemProps) {
  const opacity = animationValue.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [0.5, 1, 0.5],
    extrapolate: 'clamp',
  })
  return (
    <Animated.View
      pointerEvents="box-none"
      testID="carousel-item"
      style={{ flex: 1, alignItems: 'center', opacity }}
    >
      <View width={size} height={size} borderRadius={size / 2} overflow="hidden">
        <Avatar
          imageURI={item.image}
          size={size}
          {...(isDefaultImage && { imageScale: 0.45, backgroundColor: warmGrey })}
        />
        <View
          absolute
          bottom={0}
          left={0}
          width={size}
          height={spacing.jumbo}
          paddingTop="sm"
          bgColor={warmGrey}
        >
          <TextButton
            theme="black"
            label={item.buttonLabel}
            accessibilityLabel={`${item.buttonLabel}, ${item.title}`}
            iconName={item.buttonIcon}
            iconProps={{ width: 12, height: 12 }}
            fullWidth={false}
            onPress={item.onLinkPress}
          />
        </View>
      </View>
      <Text
        type="brand"
        variant="heading_2"
        numberOfLines={1}
        textAlign="center"
        color={theme === 'dark' ? colours.neutral.white.value : colours.brand.dark.value}
        testID="carousel-item-name"
        // No wider than the picture, or it would run into the neighbour's.
        style={{ marginTop: spacing.lg, maxWidth: size }}
      >
        {item.title}
      </Text>
    </Animated.View>
  )
}
