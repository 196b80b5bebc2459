import { Text } from '../text/text'
import { View } from '../view/view'
import { ProgressCarousel, type ProgressCarouselProps } from './progress-carousel'

const words = { showAllButtonLabel: 'Show all' }
const offers = [
  '3 for 2 on wet food',
  'Save a third on beds',
  'Half-price toys',
  'Free bowl with any large bag of puppy food',
  '20% off grooming',
]

const Cards = (props: Partial<ProgressCarouselProps<string>>) => (
  <ProgressCarousel
    items={offers}
    renderItem={({ item }) => (
      <View flex padding="lg" borderRadius={16} bgColor="#E3F5E1" minHeight={120}>
        <Text variant="subheading" bold>
          {item}
        </Text>
      </View>
    )}
    translationStrings={words}
    {...props}
  />
)

export default [
  { name: 'cards', element: <Cards fixedWidth={240} /> },
  { name: 'show all', element: <Cards fixedWidth={240} limit={3} isShowAllButton /> },
  { name: 'as wide as the window, the next one peeping in', element: <Cards peepSize={48} /> },
  { name: 'one', element: <Cards items={offers.slice(0, 1)} fixedWidth={240} /> },
  {
    name: 'a hundred',
    element: (
      <Cards items={Array.from({ length: 100 }, (_, index) => `Offer ${index + 1}`)} fixedWidth={160} />
    ),
  },
]
