import type { ProductCallout } from '@/api/contract/product'

type Callouts = ProductCallout[] | null | undefined

const outOfStock: ProductCallout = { name: 'Out of stock', startDate: '', endDate: '' }

/** The chosen variant's own tags win over the product's, also when it has none. */
export const useMakeCalloutsList = (
  isOutOfStock: boolean,
  productCallouts: Callouts,
  variantCallouts?: Callouts,
  variantOutOfStock = false,
) => {
  const [callouts, isOut] = variantCallouts
    ? [variantCallouts, variantOutOfStock]
    : [productCallouts, isOutOfStock]
  return { calloutsList: isOut ? [outOfStock] : callouts }
}
