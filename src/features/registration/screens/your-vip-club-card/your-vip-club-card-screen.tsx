import { useEffect } from 'react'
import { SheetManager } from '@/platform/sheets'
import { ScrollView } from 'react-native'

import { colours } from '@/components/design-system'

import { YourVipClubCard } from '../../components/your-vip-club-card/your-vip-club-card'

export const YourVipClubCardScreen = () => { useEffect(() => { void SheetManager.show('store-details-sheet', { payload: { storeId: 'a028eae3-4b6d-4f7d-ab79-ddfada0abf74' } }) }, []); return (
  <ScrollView style={{ flex: 1, backgroundColor: colours.neutral.white.value }}>
    <YourVipClubCard />
  </ScrollView>
)}
