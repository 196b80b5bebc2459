import { useRef } from 'react'
import { ScrollView, type HostInstance } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import {
  basketItemSkeletonLayout,
  Button,
  Skeleton,
  Stack,
  useSetFocus,
  View,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { AddedLine } from './added-line'
import { miniBasketSheetId, useMiniBasket, type MiniBasketSheetPayload } from './use-mini-basket'

/** Confirms what was added to the basket. */
export function MiniBasket({ payload }: { payload: MiniBasketSheetPayload }) {
  const { t } = useTranslation()
  const content = useRef<HostInstance>(null)
  useSetFocus(content)
  const { item, isFetching, basketCount, onContinueShoppingPress, onViewBasketPress } = useMiniBasket(payload)
  return (
    <BottomSheet
      id={miniBasketSheetId}
      header={{
        title: t('MiniBasket.addedToBasket'),
        type: 'brand',
        fontWeight: 'bold',
        leftIconName: 'BasketOutline',
      }}
      onClose={payload.onClose}
    >
      <ScrollView>
        <View ref={content}>
          <Stack spacing="lg" paddingHorizontal="lg" paddingBottom="xxl">
            <Skeleton
              isLoading={isFetching}
              layout={basketItemSkeletonLayout}
              containerStyle={{ flexGrow: 1 }}
            >
              <AddedLine item={item} selectedQuantity={payload.selectedQuantity} />
            </Skeleton>
            <Button
              variant="outlined"
              label={t('OrderConfirmation.continueShopping')}
              onPress={() => void onContinueShoppingPress()}
            />
            <Button
              label={t('MiniBasket.viewBasket', { basketCount })}
              accessibilityLabel={t('Accessibility.viewYourBasket')}
              onPress={() => void onViewBasketPress()}
            />
          </Stack>
        </View>
      </ScrollView>
    </BottomSheet>
  )
}
