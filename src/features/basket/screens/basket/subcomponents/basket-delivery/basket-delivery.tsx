import type { StockWarning } from '@/api/contract/basket'
import { Stack, Text, View } from '@/components/design-system'
import type { Basket } from '@/features/basket/basket-mappers'
import { useTranslation } from '@/i18n/use-translation'

import { BasketDeliveryBanner } from './basket-delivery-banner'
import { MethodTile } from './method-tile'
import { useBasketDeliveryMethod } from './use-basket-delivery-method'

type BasketDeliveryProps = { basket: Basket; warnings: StockWarning[] }

/** Lets the shopper choose between a store and their door. Both show what the basket itself holds. */
export function BasketDelivery({ basket, warnings }: BasketDeliveryProps) {
  const { t } = useTranslation()
  const { selectedStore, choose } = useBasketDeliveryMethod(basket.items, basket.totalPrice)
  return (
    <Stack spacing="lg" paddingHorizontal="lg" paddingBottom="lg">
      <BasketDeliveryBanner
        selectedDeliveryMethod={basket.deliveryMethod}
        storeName={selectedStore?.name}
        warnings={warnings}
      />
      <View row accessibilityRole="radiogroup" testID="basket-delivery-method" gap="lg">
        <MethodTile
          iconName="StoreOutline"
          title={t('Delivery.clickAndCollect')}
          selected={basket.deliveryMethod === 'ClickAndCollect'}
          accessibilityLabel={t('Accessibility.clickAndCollect')}
          onPress={() => choose('ClickAndCollect')}
          testID="basket-delivery-click-and-collect-radio"
        >
          {selectedStore ? (
            <Text variant="caption" textAlign="center">
              {selectedStore.name}
            </Text>
          ) : null}
          <Text variant="caption" underline textAlign="center">
            {t(selectedStore ? 'Delivery.clickAndCollectChangeStore' : 'Delivery.clickAndCollectChooseStore')}
          </Text>
        </MethodTile>
        <MethodTile
          iconName="DeliveryOutline"
          title={t('Delivery.delivery')}
          selected={basket.deliveryMethod === 'HomeDelivery'}
          accessibilityLabel={t('Accessibility.delivery')}
          onPress={() => choose('HomeDelivery')}
          testID="basket-delivery-home-radio"
        >
          <Text variant="caption" textAlign="center">
            {t('Delivery.freeStandardDeliveryAvailable')}
          </Text>
        </MethodTile>
      </View>
    </Stack>
  )
}
