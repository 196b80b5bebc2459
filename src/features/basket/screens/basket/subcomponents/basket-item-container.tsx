import { BasketItem, View } from '@/components/design-system'
import type { BasketItem as Line } from '@/features/basket/basket-mappers'
import { useTranslation } from '@/i18n/use-translation'

import { useBasketItemContainer } from '../hooks/use-basket-item-container'

type BasketItemContainerProps = {
  item: Line
  testID: string
  onChangePurchaseType: (line: Line, itemType: string) => unknown
  onChangeFrequency?: ((line: Line, frequency: number) => unknown) | undefined
  /** The price shown is about to change. */
  isUpdating: boolean
}

const shadow = { boxShadow: '0 1px 6px rgba(0, 40, 40, 0.08)' }

/** One line of the basket. */
export function BasketItemContainer({
  item,
  testID,
  onChangePurchaseType,
  onChangeFrequency,
  isUpdating,
}: BasketItemContainerProps) {
  const { t } = useTranslation()
  const line = useBasketItemContainer(item)
  const purchase = item.productSubscriptionResponse
  return (
    <View borderRadius={8} style={[shadow, line.isRemoved && { opacity: 0.4, pointerEvents: 'none' }]}>
      <BasketItem
        testID={testID}
        title={item.name}
        attribute={purchase?.subscriptionMetadata?.petName ?? item.label}
        imageUrl={item.imageUrl}
        price={item.price}
        promotionPrice={item.promotionPrice}
        promotionDescription={line.promotionalText}
        isPriceUpdating={isUpdating}
        quantity={item.quantity}
        quantityOptions={line.options}
        onQuantityOpen={line.onQuantityOpen}
        onQuantityChange={line.onQuantityChange}
        stockLevel={line.stockLevel}
        stockTitle={line.stockTitle}
        stockMessage={line.stockMessage}
        stockPrompt={line.stockPrompt}
        itemType={purchase?.itemType || 'OneTimePurchase'}
        subscriptionType={purchase?.subscriptionType ?? undefined}
        frequencyOptions={line.frequencies}
        selectedFrequency={line.frequencies && purchase?.selectedFrequency}
        onSubscriptionDurationChange={(frequency) => onChangeFrequency?.(item, frequency)}
        showPurchaseTypeRadios={purchase?.availability === 'All'}
        onRadioPress={(itemType) => {
          if (itemType !== purchase?.itemType) onChangePurchaseType(item, itemType)
        }}
        onPress={line.onBasketItemPress}
        onRemovePress={line.onRemovePress}
        accessibilityLabel={t('Basket.A11y.removeFromBasket', { productName: item.name })}
      />
    </View>
  )
}
