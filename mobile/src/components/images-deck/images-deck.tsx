import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import { TextButton } from '../button/text-button'
import { CarouselProgressDots } from '../carousel-progress-dots/carousel-progress-dots'
import { Carousel } from '../carousel/carousel'
import { useCarouselIndex } from '../carousel/hooks/use-carousel-index'
import { Text } from '../text/text'
import { View } from '../view/view'
import { DeckCard, IMAGE_HEIGHT, IMAGE_WIDTH } from './parts/deck-card'
import { imageSource, type DeckEntry } from './parts/image-source'

export { CAMERA_IMAGE_SIZE, IMAGE_HEIGHT, IMAGE_WIDTH } from './parts/deck-card'

export type ImagesDeckProps = {
  data: DeckEntry[]
  imageCardOnPress: (entry: DeckEntry) => void
  /** Given the entry whose card is on top. */
  editItemButtonOnPress: (entry: DeckEntry) => void
  noItemsCardOnPress?: () => void
  addItemButtonOnPress?: () => void
  translationStrings: { editItem: string; addItem: string }
  testID?: string
}

/** A stack of picture cards to swipe through. */
export function ImagesDeck({
  data,
  imageCardOnPress,
  editItemButtonOnPress,
  noItemsCardOnPress,
  addItemButtonOnPress,
  translationStrings,
  testID,
}: ImagesDeckProps) {
  const { currentIndex, updateCurrentIndex } = useCarouselIndex()
  const top = data[currentIndex % data.length]
  const card = (entry: DeckEntry) => (
    <DeckCard uri={imageSource(entry)} name={entry.name} onPress={() => imageCardOnPress(entry)} />
  )
  return (
    <View alignSelf="stretch" alignItems="center" paddingBottom="jumbo" testID={testID}>
      <View fullWidth height={260} alignItems="center">
        {data.length > 1 ? (
          <Carousel
            data={data}
            width={IMAGE_WIDTH + 5}
            height={IMAGE_HEIGHT + 55}
            layout={{ type: 'stack', interval: 8 }}
            onProgressChange={(_, progress) => updateCurrentIndex(progress)}
            renderItem={({ item }) => card(item)}
          />
        ) : top ? (
          card(top)
        ) : (
          <DeckCard uri={undefined} name={translationStrings.addItem} onPress={noItemsCardOnPress} />
        )}
      </View>
      {top ? (
        <View absolute top={0} width={IMAGE_WIDTH} height={50} justifyContent="center" alignItems="flex-end">
          <TextButton
            theme="black"
            label={translationStrings.editItem}
            iconName="EditOutline"
            fullWidth={false}
            accessibilityRole="link"
            onPress={() => editItemButtonOnPress(top)}
            style={{ alignSelf: 'flex-end', opacity: 0.6 }}
          />
        </View>
      ) : null}
      <View absolute bottom={0} width={IMAGE_WIDTH} height={85} alignItems="center">
        {data.length > 1 ? (
          <View paddingTop={10}>
            <CarouselProgressDots itemsLength={data.length} selectedItem={currentIndex % data.length} />
          </View>
        ) : null}
        {top ? (
          <Text
            type="brand"
            variant="heading_2"
            color={colours.neutral.charcoal.value}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={{ width: 305 }}
          >
            {top.name}
          </Text>
        ) : (
          <Button
            label={translationStrings.addItem}
            fullWidth={false}
            onPress={addItemButtonOnPress}
            style={{ alignSelf: 'flex-start', backgroundColor: colours.neutral.silver.value }}
          />
        )}
      </View>
    </View>
  )
}
