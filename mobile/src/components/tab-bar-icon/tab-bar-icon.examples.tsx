import { View } from '../view/view'
import { TabBarIcon } from './tab-bar-icon'

export default [
  {
    name: 'tab bar',
    element: (
      <View row justifyContent="space-between" paddingBottom="sm">
        <TabBarIcon iconName="HomeOutline" label="Home" focused />
        <TabBarIcon iconName="Browse" label="Shop" badgeLabel="3" />
        <TabBarIcon iconName="Calendar" label="Bookings" />
        <TabBarIcon iconName="Support" label="Support" />
      </View>
    ),
  },
]
