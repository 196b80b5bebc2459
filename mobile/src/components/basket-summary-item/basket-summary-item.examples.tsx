import { picture } from '../../example-tools/picture'
import { Skeleton } from '../skeleton/skeleton'
import { basketItemSkeletonLayout } from './basket-item-skeleton-layout'
import { BasketSummaryItem } from './basket-summary-item'

const words = { clickAndCollect: 'Click and Collect', delivery: 'Delivery' }
const kibble = {
  name: 'Meadowmew Adult Dry Cat Food with Chicken',
  price: 18.99,
  quantity: 2,
  imageUrl: picture(),
}
const longName =
  'Harbour & Hound Slow-Baked Grain-Free Adult Dry Dog Food for Sensitive Stomachs with Salmon and Garden Herbs'

export default [
  { name: 'a line', element: <BasketSummaryItem item={kibble} attribute="2kg" translationStrings={words} /> },
  {
    name: 'on offer, a long name, no picture, ways to get it',
    element: (
      <BasketSummaryItem
        item={{
          name: longName,
          price: 128.5,
          quantity: 100,
          promotionPrice: 110,
          promotionDescription: 'Any 2 for £90 on selected large bags',
        }}
        attribute="12kg"
        clickAndCollect
        delivery
        translationStrings={words}
      />
    ),
  },
  {
    name: 'on repeat delivery',
    element: (
      <BasketSummaryItem
        item={{
          ...kibble,
          promotionPrice: 18.04,
          productSubscriptionResponse: {
            itemType: 'SubscriptionOnly',
            selectedFrequency: 6,
            selectedFrequencyType: 'Week',
          },
        }}
        attribute="Biscuit"
        translationStrings={words}
      />
    ),
  },
  { name: 'loading', element: <Skeleton isLoading layout={basketItemSkeletonLayout} /> },
]
