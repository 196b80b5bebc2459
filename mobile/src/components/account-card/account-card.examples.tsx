import { colours } from '../../tokens/colours'
import { View } from '../view/view'
import { AccountCard } from './account-card'

export default [
  {
    name: 'orders',
    element: (
      <View bgColor={colours.neutral.snow.value} padding="lg">
        <AccountCard
          header="Orders"
          body="Track a parcel, or buy your favourites again"
          iconProps={{
            name: 'DeliveryOutline',
            size: 65,
            color: colours.brand.dark.value,
            bgColor: colours.flavours.beige.value,
          }}
          accountCardButtonProps={{ label: 'View orders', onPress: () => undefined }}
        />
      </View>
    ),
  },
]
