import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { spacing, Text } from '@/components/design-system'

type UspTableSheetProps = { payload: { title: string; tooltipText: string } }

/** Explains one benefit, or one of the plans. */
export const UspTableSheet = ({ payload: { title, tooltipText } }: UspTableSheetProps) => (
  <BottomSheet id="usp-table-sheet" snapPoint={90} header={{ title, fontWeight: 'bold' }}>
    <ScrollView contentContainerStyle={{ paddingHorizontal: spacing.xxl, paddingBottom: spacing.jumbo }}>
      <Text>{tooltipText}</Text>
    </ScrollView>
  </BottomSheet>
)
