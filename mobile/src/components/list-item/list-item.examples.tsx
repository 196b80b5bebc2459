import { picture } from '../../example-tools/picture'
import { colours } from '../../tokens/colours'
import { View } from '../view/view'
import { ListItem } from './list-item'

const go = () => undefined

export default [
  {
    name: 'rows',
    element: (
      <View>
        <ListItem
          text="Find a store"
          leftIconName="LocationPinOutline"
          rightIconName="ChevronRightOutline"
          rightIconProps={{ width: 16 }}
          onPress={go}
        />
        <ListItem text="Dog" bold src={picture()} showChevron onPress={go} />
        <ListItem
          text="Vouchers"
          subText="Two new ones, and one that ends on Sunday evening at midnight"
          onPress={go}
        />
        <ListItem
          text="Free health check for every new puppy and kitten, in all of our centres"
          leftIconName="TickCircleFill"
          leftIconColor={colours.brand.base.value}
          hideBottomBorder
        />
      </View>
    ),
  },
]
