import { colours } from '../../../tokens/colours'
import { formatPrice } from '../../../utilities/format-price'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { ProductTileProps } from '../types'

type TilePriceProps = Pick<ProductTileProps, 'minPrice' | 'maxPrice' | 'originalPrice' | 'onOffer'> & {
  locale: string
}

/** One price or a range. Only a single price shows what the product cost before. */
export function TilePrice({ minPrice, maxPrice, originalPrice, onOffer, locale }: TilePriceProps) {
  const prices = [...new Set([minPrice, maxPrice])].filter((price): price is number => Boolean(price))
  const [price] = prices
  const before =
    onOffer && originalPrice && prices.length < 2 && originalPrice !== price
      ? formatPrice(locale, originalPrice)
      : undefined
  return (
    <View row wrap testID="product-tile-price" columnGap="xs">
      {prices.flatMap((amount, index) => [
        index > 0 ? (
          <Text key="to" bold>
            -
          </Text>
        ) : null,
        <Text key={amount} bold>
          {formatPrice(locale, amount)}
        </Text>,
      ])}
      {before ? (
        <Text
          variant="caption"
          medium
          color={colours.neutral.silver.value}
          accessibilityLabel={`struck through ${before}`}
          testID="product-tile-original-price"
          style={{ marginTop: 4, textDecorationLine: 'line-through' }}
        >
          {before}
        </Text>
      ) : null}
    </View>
  )
}
