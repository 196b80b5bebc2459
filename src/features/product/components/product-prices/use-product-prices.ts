/*
 * Turns raw prices into the texts of the price box, leaving the formatting to getPriceValue.
 */
import type { PricePerUom, ProductPrice } from '@/api/contract/product'
import { locale } from '@/i18n/i18n'

import { getPriceValue } from './get-price-value'

type Prices = {
  prices?: ProductPrice | undefined
  pricesPerUom?: PricePerUom | null | undefined
}

const unitText = (pricesPerUom: PricePerUom | null | undefined) => {
  const value = pricesPerUom?.uom ? getPriceValue(locale, pricesPerUom) : null
  return value ? `(${value}/${pricesPerUom?.uom})` : null
}

export const useProductPrices = ({ prices, pricesPerUom }: Prices) => {
  // A promotion of 0 or null counts as none: the regular price is shown and there is no original
  // price.
  const promotion = prices?.promotionBase
  const regular = prices ? getPriceValue(locale, prices) : null
  // Only the base is replaced. With min 10, max 12 and promotionBase 8 the range still wins,
  // because getPriceValue looks at min and max first.
  const priceText = promotion ? getPriceValue(locale, { ...prices, base: promotion }) : regular
  // isRange looks for the ' - ' that getPriceValue puts between two amounts, so the two separators
  // must stay the same.
  return {
    priceText,
    originalPriceText: promotion ? regular : null,
    pricePerUomText: unitText(pricesPerUom),
    isRange: priceText?.split(' - ').length === 2,
  }
}
