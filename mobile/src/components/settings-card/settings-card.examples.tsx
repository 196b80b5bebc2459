import { colours } from '../../tokens/colours'
import { View } from '../view/view'
import { SettingsCard } from './settings-card'

export default [
  {
    name: 'edit, delete',
    element: (
      <View bgColor={colours.neutral.snow.value} padding="lg" style={{ gap: 16 }}>
        <SettingsCard
          title="Email address"
          description="priya.raman@example.com"
          accessbilityLabel="Edit email"
        />
        <SettingsCard
          title="Delete your account and everything in it"
          description="Your pets, orders and vouchers go with it."
          iconName="DeleteOutline"
          iconLabel="Delete"
        />
      </View>
    ),
  },
]
