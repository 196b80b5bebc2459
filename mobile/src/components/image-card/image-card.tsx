/*
 * Stacks a picture, a title and a description, centred on a coloured card. The card is at least
 * 340 wide, while the picture stays at 300 by 150.
 */
import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

/**
 * Leaving a field out doesn't remove its element: the image and both texts are rendered in any
 * case.
 */
export type ImageCardProps = {
  imageUrl?: string | undefined
  title?: string
  description?: string
  backgroundColor?: string
}

export const ImageCard = ({ imageUrl, title, description, backgroundColor }: ImageCardProps) => (
  <View minWidth={340} padding="xl" borderRadius={8} bgColor={backgroundColor} testID="image-card-wrapper">
    <Stack centerH spacing="xl">
      <Image source={{ uri: imageUrl }} style={{ width: 300, height: 150, borderRadius: 8 }} />
      <Text type="brand" variant="heading_3" textAlign="center">
        {title}
      </Text>
      <Text variant="caption" textAlign="center">
        {description}
      </Text>
    </Stack>
  </View>
)
