import { colours } from '../../../tokens/colours'
import { formatPrice } from '../../../utilities/format-price'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { BasketItemProps } from '../types'

type ItemPriceProps = Pick<
  BasketItemProps,
  'price' | 'promotionPrice' | 'promotionDescription' | 'itemType'
> & {
  locale: string
}

export function ItemPrice({ price, promotionPrice, promotionDescription, itemType, locale }: ItemPriceProps) {
  const regular = formatPrice(locale, price)
  if (promotionPrice === undefined || promotionPrice === null) return <Text bold>{regular}</Text>
  const colour =
    itemType === 'SubscriptionOnly' ? colours.subscription.base.value : colours.promotion.base.value
  return (
    <View flexS alignItems="flex-end" testID="promotion-container">
      <Text
        variant="caption"
        color={colours.neutral.silver.value}
        accessibilityLabel={`struck through ${regular ?? ''}`}
        style={{ textDecorationLine: 'line-through' }}
      >
        {regular}
      </Text>
      <View row centerV maxWidth="100%" gap="sm">
        {promotionDescription ? (
          <Text variant="legal" numberOfLines={1} color={colour} style={{ flexShrink: 1 }}>
            {promotionDescription}
          </Text>
        ) : null}
        <Text bold color={colour}>
          {formatPrice(locale, promotionPrice)}
        </Text>
      </View>
    </View>
  )
}
