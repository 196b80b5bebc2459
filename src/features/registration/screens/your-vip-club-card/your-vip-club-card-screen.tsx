import { ScrollView } from 'react-native'

import { colours } from '@/components/design-system'
import { YourVipClubCard } from '@/features/customer/components/your-vip-club-card/your-vip-club-card'

export const YourVipClubCardScreen = () => (
  <ScrollView style={{ flex: 1, backgroundColor: colours.neutral.white.value }}>
    <YourVipClubCard />
  </ScrollView>
)
