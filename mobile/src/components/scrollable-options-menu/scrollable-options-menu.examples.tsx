import { Held } from '../../example-tools/held'
import { View } from '../view/view'
import { ScrollableOptionsMenu } from './scrollable-options-menu'

const items = [
  'Orders',
  'Delivery',
  'Returns and refunds',
  'Repeat delivery',
  'Pet care',
  'Vouchers',
  'Your account',
]

export default [
  {
    name: 'fades into its background',
    element: (
      <Held start="Delivery">
        {(item, change) => (
          <View height={44}>
            <ScrollableOptionsMenu
              items={items}
              selectedItem={item}
              onItemPress={change}
              gradientColour="#FFFFFF"
            />
          </View>
        )}
      </Held>
    ),
  },
]
