import type { ProductVariant } from '@/api/contract/product'

/** The repeat-delivery price of a variant, and whether a promotion has matched it down. */
export const useTidewellPromotion = (variant: ProductVariant | undefined) => {
  const { type, availability } = variant?.subscriptionOptions ?? {}
  const isOffered = type === 'Tidewell' && (availability === 'All' || availability === 'SubscriptionOnly')
  const tidewellPricing = isOffered
    ? variant?.prices.find(({ purchaseType }) => purchaseType === 'Tidewell')
    : undefined
  const { promotionBase, tidewellBase } = tidewellPricing?.price ?? {}
  // An entry without both amounts has nothing to be matched to.
  return {
    tidewellPricing,
    isTidewellPromotion: Boolean(promotionBase && tidewellBase && promotionBase < tidewellBase),
  }
}
