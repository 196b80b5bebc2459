import { colours } from '../../../tokens/colours'
import { formatPrice } from '../../../utilities/format-price'
import { Text } from '../../text/text'
import { View } from '../../view/view'

type SummaryPriceProps = {
  price: number | undefined
  promotionPrice: number | null | undefined
  subscription: boolean
  locale: string
}

export function SummaryPrice({ price, promotionPrice, subscription, locale }: SummaryPriceProps) {
  const regular = formatPrice(locale, price)
  if (promotionPrice === undefined || promotionPrice === null)
    return (
      <Text bold style={{ alignSelf: 'flex-end', marginLeft: 'auto' }}>
        {regular}
      </Text>
    )
  const colour = subscription ? colours.subscription.base.value : colours.promotion.base.value
  return (
    <View row centerV gap="sm" style={{ marginLeft: 'auto' }}>
      <Text
        variant="legal"
        color={colours.neutral.silver.value}
        accessibilityLabel={`struck through ${regular ?? ''}`}
        style={{ textDecorationLine: 'line-through' }}
      >
        {regular}
      </Text>
      <Text variant="caption" bold color={colour}>
        {formatPrice(locale, promotionPrice)}
      </Text>
    </View>
  )
}
