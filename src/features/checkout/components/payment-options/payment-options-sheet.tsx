import { useRef } from 'react'
import { ScrollView, type ViewInstance } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Stack, Text, useSetFocus, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const usePaymentOptionsSheet = () => {
  const { t } = useTranslation()
  const focusRef = useRef<ViewInstance>(null)
  useSetFocus(focusRef)
  return { t, focusRef }
}

/** How the details of a saved card are kept. */
export function PaymentOptionsSheet() {
  const { t, focusRef } = usePaymentOptionsSheet()
  return (
    <BottomSheet
      id="payment-options-sheet"
      header={{ title: t('PaymentOptions.modal.heading'), fontWeight: 'bold' }}
      snapPoint={100}
    >
      <View ref={focusRef} flex>
        <ScrollView>
          <Stack spacing="xl" paddingHorizontal="xxl" paddingBottom="xxl">
            <Text>{t('PaymentOptions.modal.bodyText')}</Text>
            <Text variant="legal">{t('PaymentOptions.modal.smallPrint')}</Text>
          </Stack>
        </ScrollView>
      </View>
    </BottomSheet>
  )
}
