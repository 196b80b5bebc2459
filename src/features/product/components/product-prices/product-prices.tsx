/*
 * Draws the price box: an optional promotion line, then the price with its struck-out original and
 * its price per unit. useProductPrices makes the texts, and this component decides which of them
 * appear and in what colour. A part whose text is missing is left out.
 */
import { StyleSheet } from 'react-native'

import type { PricePerUom, ProductPrice } from '@/api/contract/product'
import { colours, spacing, Text, View } from '@/components/design-system'

import { useProductPrices } from './use-product-prices'

/**
 * The fields admit undefined explicitly, so a caller can pass on a value it may not have without
 * checking first.
 */
type ProductPricesProps = {
  prices?: ProductPrice | undefined
  pricesPerUom?: PricePerUom | null | undefined
  textColor?: string | undefined
  bgColor?: string | undefined
  promotionDescription?: string | undefined
  /** The line above the price shows only with this. */
  promotionLabel?: string | undefined
}

/**
 * Used for the original and unit prices, which keep this colour even when textColor is given.
 */
const quiet = colours.neutral.charcoal.value

/** The price box of a product page. */
export function ProductPrices({
  prices,
  pricesPerUom,
  textColor,
  bgColor,
  promotionDescription,
  promotionLabel,
}: ProductPricesProps) {
  // For a range, both the original price and the unit price are hidden, even if their texts exist.
  const { priceText, originalPriceText, pricePerUomText, isRange } = useProductPrices({
    prices,
    pricesPerUom,
  })
  // promotionDescription needs promotionLabel beside it: alone it isn't drawn. Without any price
  // text the whole second line goes, unit price included.
  return (
    <View testID="product-prices-wrapper" wrap borderRadius={8} bgColor={bgColor} style={styles.box}>
      {promotionLabel ? (
        <View row style={styles.line}>
          <Text variant="caption" color={textColor} style={styles.description}>
            {promotionDescription}
          </Text>
          <Text variant="caption" color={textColor}>
            {promotionLabel}
          </Text>
        </View>
      ) : null}
      {priceText ? (
        <View row style={styles.line}>
          <Text variant="heading_2" color={textColor ?? colours.brand.dark.value}>
            {priceText}
          </Text>
          {originalPriceText && !isRange ? (
            <Text
              variant="caption"
              color={quiet}
              testID="product-details-original-price"
              style={styles.original}
            >
              {originalPriceText}
            </Text>
          ) : null}
          {pricePerUomText && !isRange ? (
            <Text
              variant="caption"
              color={quiet}
              testID="product-details-price-perUom"
              style={styles.perUnit}
            >
              {pricePerUomText}
            </Text>
          ) : null}
        </View>
      ) : null}
    </View>
  )
}

/**
 * A line takes the full width, so the wrapping box puts the promotion and the price on separate
 * rows. The automatic left margin of perUnit pushes it to the far end of its row.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: spacing.md, paddingHorizontal: spacing.lg },
  line: { width: '100%', alignItems: 'baseline' },
  description: { flex: 1 },
  original: { marginLeft: spacing.sm, textDecorationLine: 'line-through' },
  perUnit: { marginLeft: 'auto' },
})
