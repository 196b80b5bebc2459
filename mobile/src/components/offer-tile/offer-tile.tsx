import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import { Image } from '../image/image'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type OfferTileProps = {
  title?: string
  subTitle?: string
  buttonText?: string
  image?: string
  /** Names the content behind the tile; handed back when its button is pressed. */
  slug: string
  onItemPress: (slug: string) => void
}

export const OfferTile = ({ title, subTitle, buttonText, image, slug, onItemPress }: OfferTileProps) => (
  <View
    height={440}
    justifyContent="space-between"
    overflow="hidden"
    borderRadius={8}
    bgColor={colours.neutral.white.value}
    testID="offer-tile"
  >
    <Image source={{ uri: image }} contentFit="contain" alt={title} style={{ width: '100%', height: 200 }} />
    <Stack margin="xl" spacing="md">
      <Text type="brand" variant="heading_3" medium>
        {title}
      </Text>
      <Text>{subTitle}</Text>
      <Button
        variant="outlined"
        fullWidth={false}
        label={buttonText}
        onPress={() => onItemPress(slug)}
        testID="progress-carousel-button"
        style={{ alignSelf: 'flex-start' }}
      />
    </Stack>
  </View>
)
