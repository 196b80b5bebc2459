/*
 * Explains the subscription prices in a bottom sheet, which is addressed by its id.
 */
import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { spacing, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

export function PricesDisclaimerSheet() {
  const { t } = useTranslation()
  // The text stands in a scroll view, so a translation longer than the sheet can still be read to
  // its end.
  return (
    <BottomSheet
      id="subscription-prices-disclaimer-sheet"
      snapPoint={50}
      header={{ title: t('Account.petcarePlans.pricesDisclaimerSheetTitle'), fontWeight: 'bold' }}
    >
      <ScrollView contentContainerStyle={{ paddingHorizontal: spacing.xxl, paddingBottom: spacing.mega }}>
        <Text medium>{t('Account.petcarePlans.pricesDisclaimerText')}</Text>
      </ScrollView>
    </BottomSheet>
  )
}
