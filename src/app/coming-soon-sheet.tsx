import ActionSheet from 'react-native-actions-sheet'

import { ActionSheetHeader, colours, View } from '@/components/design-system'
import { i18n } from '@/i18n/i18n'

import type { SheetProps } from './sheets'

export const ComingSoonSheet = ({ sheetId }: SheetProps) => (
  <ActionSheet
    id={sheetId}
    testIDs={{ sheet: sheetId }}
    gestureEnabled
    containerStyle={{ backgroundColor: colours.neutral.white.value }}
  >
    <ActionSheetHeader id={sheetId} title={i18n.t('ComingSoon.title')} type="brand" />
    <View height={40} />
  </ActionSheet>
)
