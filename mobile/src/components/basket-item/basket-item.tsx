import { Pressable } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { TickLine } from '../basket-summary-item/parts/tick-line'
import { ProductImage } from '../product-image/product-image'
import { Text } from '../text/text'
import { View } from '../view/view'
import { useBasketItem } from './hooks/use-basket-item'
import { ItemPicker } from './parts/item-picker'
import { ItemPrice } from './parts/item-price'
import { PurchaseTypeRadios } from './parts/purchase-type-radios'
import { StockAndRemove } from './parts/stock-and-remove'
import type { BasketItemProps } from './types'

/** One line of the basket, with everything that can be changed about it. */
export function BasketItem({ locale = 'en-GB', onPress, testID, ...item }: BasketItemProps) {
  const { frequencyOptions, selectedFrequency, translationStrings: words } = item
  const { quantityToDisplay, stockStyle, handleQuantityChange, pickerDisabled } = useBasketItem(item)
  const quantities = item.quantityOptions ?? []
  const listed = quantities.some(({ value }) => value === quantityToDisplay)
  const onRepeat = item.itemType === 'SubscriptionOnly' && item.subscriptionType === 'Tidewell'
  return (
    <View bgColor={colours.neutral.white.value} borderRadius={8} testID={testID} gap="lg">
      {/* The name is the control that a keyboard and a screen reader reach; a pointer may press anywhere. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => onPress?.()} testID="basket-item-container">
        <StockAndRemove {...item} />
        <View
          row
          paddingHorizontal="lg"
          testID="basket-item-description"
          style={[stockStyle, { gap: spacing.lg }]}
        >
          <ProductImage uri={item.imageUrl} width={96} height={96} />
          <View flex gap="md">
            <Text variant="caption" bold onPress={onPress}>
              {item.title}
            </Text>
            {item.attribute ? <Text variant="caption">{item.attribute}</Text> : null}
            {item.clickAndCollect || item.delivery ? (
              <View row wrap columnGap="md" rowGap="xxs">
                {item.clickAndCollect ? <TickLine label={words.clickAndCollect} /> : null}
                {item.delivery ? <TickLine label={words.delivery} /> : null}
              </View>
            ) : null}
          </View>
        </View>
      </Pressable>
      <View testID="basket-item-quantity-price" style={stockStyle}>
        <View
          row
          centerV
          justifyContent="space-between"
          padding="lg"
          gap="lg"
          style={{ borderTopWidth: 2, borderTopColor: colours.neutral.snow.value }}
        >
          <View testID="basket-item-picker-container">
            <ItemPicker
              narrow
              accessibilityLabel={words.quantityPickerLabel}
              items={quantities}
              value={quantityToDisplay}
              // A quantity that can't be chosen any more still shows.
              placeholder={listed ? undefined : String(quantityToDisplay)}
              onOpen={item.onQuantityOpen}
              onValueChange={handleQuantityChange}
              disabled={pickerDisabled}
              testID={`basket-item-picker-${pickerDisabled ? 'disabled' : 'enabled'}`}
            />
          </View>
          <View flexS style={item.isPriceUpdating && { opacity: 0.4 }}>
            <ItemPrice {...item} locale={locale} />
          </View>
        </View>
        {onRepeat && frequencyOptions && selectedFrequency ? (
          <View paddingHorizontal="lg" paddingBottom="lg" gap="sm">
            <Text variant="caption">{words.frequencyTitle}</Text>
            <ItemPicker
              accessibilityLabel={words.frequencyPickerLabel}
              accessibilityHint={words.frequencyPickerHint}
              items={frequencyOptions}
              value={selectedFrequency}
              onValueChange={(value) => {
                if (typeof value === 'number' && value !== selectedFrequency)
                  item.onSubscriptionDurationChange?.(value)
              }}
              testID="basket-item-subscription-frequency-picker"
            />
          </View>
        ) : null}
        {item.showPurchaseTypeRadios ? <PurchaseTypeRadios {...item} /> : null}
        {item.stockPrompt ? (
          <View paddingHorizontal="lg" paddingBottom="lg">
            <Text variant="legal" color={colours.error.base.value}>
              {item.stockPrompt}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  )
}
