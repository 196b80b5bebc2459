import type { TopOffer } from '@/features/content/content-mappers'

/** Tells an offer that is open to everybody from a customer's own voucher. */
export const isOffer = (item: { discountType: string }): item is TopOffer => item.discountType === 'Offer'
