import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Text } from '@/components/design-system'

type NestedTextSheetProps = { payload?: { title: string; textContent: string } }

/** The explanation behind a few words of a text. */
export function NestedTextSheet({ payload }: NestedTextSheetProps) {
  return (
    <BottomSheet id="nested-text-sheet" header={{ title: payload?.title ?? '', fontWeight: 'bold' }}>
      <ScrollView contentContainerStyle={{ padding: 24 }} testID="nested-text-sheet-content">
        <Text>{payload?.textContent}</Text>
      </ScrollView>
    </BottomSheet>
  )
}
