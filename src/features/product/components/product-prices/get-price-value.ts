import type { ProductPrice } from '@/api/contract/product'
import { formatPrice } from '@/components/design-system'

/** The shown text of a price: a range, one amount, or nothing. An amount of 0 counts as missing. */
export const getPriceValue = (locale: string, { min, max, base }: ProductPrice) => {
  if (min && max) {
    const lowest = formatPrice(locale, min)
    return min === max ? lowest : `${lowest} - ${formatPrice(locale, max)}`
  }
  return base ? formatPrice(locale, base) : null
}
