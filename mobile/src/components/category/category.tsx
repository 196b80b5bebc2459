/*
 * Draws a pressable category: a picture cut to a circle, with its label centred below. The circle
 * comes from a square of `size` with a radius of half that and hidden overflow, so a size of 120
 * gives a radius of 60.
 */
import { Pressable } from 'react-native'

import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type CategoryProps = {
  /**
   * Also ends the spoken label; when it is missing an empty text stands in, so that "undefined"
   * isn't read out.
   */
  label?: string
  imageURL?: string
  /** The diameter of the circle. */
  size: number
  bgColor?: string
  onPress?: () => void
}

export const Category = ({ label, imageURL, size, bgColor, onPress }: CategoryProps) => (
  <Pressable accessible accessibilityLabel={`Tap to explore by ${label ?? ''}`} onPress={onPress}>
    <Stack centerH spacing="md">
      <View
        width={size}
        height={size}
        borderRadius={size / 2}
        overflow="hidden"
        bgColor={bgColor}
        testID="category-circle-background"
      >
        <Image source={{ uri: imageURL }} style={{ width: size, height: size }} />
      </View>
      <Text variant="subheading" medium textAlign="center">
        {label}
      </Text>
    </Stack>
  </Pressable>
)
