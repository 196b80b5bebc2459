/*
 * Joins the choices of a product to its variants and judges which of them can be bought.
 */
import type { BaseProduct, ItemSelectorValue, ProductVariant } from '@/api/contract/product'

type VariantOption = ItemSelectorValue &
  Partial<Pick<ProductVariant, 'price' | 'prices' | 'subscriptionOptions' | 'displayOrder' | 'isInStock'>>

const optionOf = (value: ItemSelectorValue, variants: ProductVariant[]): VariantOption => {
  const variant = variants.find(({ id }) => id === value.productId)
  // A choice without a variant stays bare; its missing isInStock then disables it.
  if (!variant) return value
  // Copies just these fields, so the variant's id and other details don't spread into the choice.
  const { price, prices, subscriptionOptions, displayOrder, isInStock } = variant
  return { ...value, price, prices, subscriptionOptions, displayOrder, isInStock }
}

/** The choices of a product, each with what its variant says of being bought. */
export const productVariantOptions = (product: BaseProduct | undefined) =>
  (product?.itemSelectors ?? []).map(({ key, selectorValues }) => ({
    key,
    selectorValues: selectorValues
      .map((value) => optionOf(value, product?.products ?? []))
      .sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0)),
  }))

/**
 * Compares with null on purpose of the value: an undefined base passes, a null one disables. Stock
 * works the other way, as a missing isInStock disables too.
 */
export const disableRadioCard = ({ price, prices, subscriptionOptions, isInStock }: VariantOption) =>
  price?.base === null ||
  prices?.[0]?.price.base === null ||
  subscriptionOptions?.availability === 'SubscriptionOnly' ||
  !isInStock
