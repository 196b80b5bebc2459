/*
 * Shows a bottom sheet with the key points of click and collect above the store search. The search
 * itself is the ClickAndCollect component of the checkout; this sheet only frames it and hands on
 * its payload.
 */
import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, Icon, Stack, Text, ToastProvider, View } from '@/components/design-system'
import {
  ClickAndCollect,
  type ClickAndCollectProps,
} from '@/features/checkout/components/click-and-collect/click-and-collect'
import { useTranslation } from '@/i18n/use-translation'

/**
 * Picked from the props of ClickAndCollect, so a change of type there reaches the callers of this
 * sheet.
 */
export type ClickAndCollectSheetPayload = Pick<
  ClickAndCollectProps,
  'products' | 'inStoreOnly' | 'storesSelectable' | 'canShowStockIndicator' | 'onSelectStore'
> & { price?: number }

/**
 * Each entry is the end of a text key under ProductDetails.clickAndCollect, so a new point needs a
 * text of that name. They appear in this order.
 */
const keyPoints = ['alwaysFreeToCollect', 'collectAtTimeSuitsYou', 'reducedPackaging'] as const

/** Which stores near the shopper can hand over the products, and from when. */
export function ClickAndCollectCheckAvailabilitySheet({ payload }: { payload: ClickAndCollectSheetPayload }) {
  const { t } = useTranslation()
  // The price is split off because ClickAndCollect takes it under another name, basketTotal. A
  // payload without one counts as 0, and the remaining fields go through unchanged.
  const { price = 0, ...search } = payload
  // With the taps setting 'handled', a press on a button or store works while the keyboard is open
  // instead of merely closing it.
  return (
    <BottomSheet
      id="click-and-collect-check-availability-sheet"
      header={{ title: t('ProductDetails.clickAndCollect.title'), fontWeight: 'bold' }}
    >
      <ToastProvider>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Stack spacing="xl" paddingHorizontal="xxl" paddingBottom="mega">
            <Stack spacing="md">
              <Text variant="subheading" medium>
                {t('ProductDetails.clickAndCollect.checkAvailability')}
              </Text>
              {keyPoints.map((point) => (
                <View key={point} row centerV gap="sm">
                  <Icon name="TickCircleFill" width={18} height={18} color={colours.success.base.value} />
                  <Text style={{ flexShrink: 1 }}>{t(`ProductDetails.clickAndCollect.${point}`)}</Text>
                </View>
              ))}
            </Stack>
            <Text>{t('ProductDetails.clickAndCollect.locationInputIntroText')}</Text>
            <ClickAndCollect {...search} basketTotal={price} />
          </Stack>
        </ScrollView>
      </ToastProvider>
    </BottomSheet>
  )
}
