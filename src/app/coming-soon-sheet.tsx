import ActionSheet from 'react-native-actions-sheet'

import { colours, spacing, Stack, Text } from '@/components/design-system'
import { i18n } from '@/i18n/i18n'

import type { SheetProps } from './sheets'

export const ComingSoonSheet = ({ sheetId }: SheetProps) => (
  <ActionSheet id={sheetId} gestureEnabled containerStyle={{ backgroundColor: colours.neutral.white.value }}>
    <Stack style={{ padding: spacing.jumbo, alignItems: 'center' }}>
      <Text variant="heading_3">{i18n.t('ComingSoon.title')}</Text>
    </Stack>
  </ActionSheet>
)
