import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'

import { picture } from '../../example-tools/picture'
import { colours } from '../../tokens/colours'
import { Skeleton } from '../skeleton/skeleton'
import { View } from '../view/view'
import { ProductTile } from './product-tile'
import { productTileSkeletonLayout } from './product-tile-skeleton-layout'

const longName =
  'Harbour & Hound Slow-Baked Grain-Free Adult Dry Dog Food for Sensitive Stomachs with Salmon, Sweet Potato and Garden Herbs'

const kibble = {
  imageUrl: picture(),
  title: 'Meadowmew Adult Dry Cat Food with Chicken',
  starRating: 4.5,
  reviewCount: 128,
}

const rows: [string, ComponentProps<typeof ProductTile>][] = [
  ['a range', { ...kibble, minPrice: 12.5, maxPrice: 20, weightRange: { min: 2, max: 12, uom: 'kg' } }],
  [
    'on offer',
    { ...kibble, minPrice: 15, maxPrice: 15, originalPrice: 18.99, onOffer: true, offerMessage: 'Save 20%' },
  ],
  [
    'out of stock, colours, sizes',
    {
      imageUrl: picture('#F5E6FF', '#5537CD'),
      title: 'Reflective Puffer Coat',
      variant: 'oos',
      maxPrice: 24,
      sizes: { values: ['25', '30', '35'], uom: 'cm' },
      colors: ['#E02440', '#FFFFFF', '#0059AB', '#002828'],
    },
  ],
  [
    'a long name and a long message, no picture',
    {
      title: longName,
      starRating: 3.4,
      reviewCount: 10492,
      minPrice: 6.5,
      maxPrice: 64.99,
      onOffer: true,
      weightRange: { min: 1.5, max: 15, uom: 'kg' },
      offerMessage: 'Any 2 for £90 on selected large bags, and a free storage bin with every third bag',
    },
  ],
]

const columns: ComponentProps<typeof ProductTile>[] = [
  { ...kibble, minPrice: 15, variant: 'promotion', offerMessage: 'Any 3 for 2' },
  { ...kibble, title: longName, minPrice: 6.5, maxPrice: 64.99 },
  { title: 'Catnip Mouse', minPrice: 2, isTidewell: true },
]

export default [
  ...rows.map(([name, props]) => ({
    name,
    element: (
      <View borderWidth={1} borderColor={colours.neutral.smoke.value} borderRadius={8}>
        <ProductTile {...props} />
      </View>
    ),
  })),
  {
    name: 'in a carousel',
    element: (
      <ScrollView horizontal contentContainerStyle={{ gap: 12 }}>
        {columns.map((props) => (
          <View
            key={`${props.title}${props.variant}`}
            width={220}
            borderWidth={1}
            borderColor={colours.neutral.smoke.value}
            borderRadius={8}
          >
            <ProductTile direction="column" {...props} />
          </View>
        ))}
      </ScrollView>
    ),
  },
  { name: 'loading', element: <Skeleton isLoading layout={productTileSkeletonLayout} /> },
]
