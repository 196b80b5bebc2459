import { picture } from '../../example-tools/picture'
import { View } from '../view/view'
import { SupportLink } from './support-link'

const tiles = [
  ['Delivery', 'HalfWidth'],
  ['Returns and refunds', 'HalfWidth'],
  ['Speak to our team', 'FullWidth'],
] as const

export default [
  {
    name: 'grid',
    element: (
      <View row wrap justifyContent="space-between">
        {tiles.map(([heading, itemSize]) => (
          <SupportLink
            key={heading}
            heading={heading}
            itemSize={itemSize}
            itemSpacing={32}
            imageUri={picture()}
            buttonOnPress={() => undefined}
          />
        ))}
      </View>
    ),
  },
]
