import type { FastifyRequest } from 'fastify'

import type { HomeDeliveryOption } from '../../src/api/contract/checkout.ts'
import type { CollectionDateOption } from '../../src/api/contract/orders.ts'
import { findPostcode } from './places.mts'
import { findVariant, numberFor } from './products.mts'
import { stockOf } from './stock.mts'

export type LineItem = { productId: string; quantity: number }

const day = 86_400_000

/** Islands and the Highlands wait longer; only large towns have a van on the same day. */
export const reaches = (deliveryType: string, postcode: string): boolean => {
  if (!findPostcode(postcode)) return false
  const isRemote = /^(BT|HS|IV|KW|PH|ZE|PA[2-7]\d|PO3\d)/i.test(postcode)
  const isLargeTown = /^(B|BS|CF|EC?|EH|G|L|LS|M|N|NE|NG|NW|S|SE|SK|SW|WC?)\d/i.test(postcode)
  return deliveryType === 'SameDay' ? isLargeTown : deliveryType === 'NextDay' ? !isRemote : true
}

export const canDeliver = (request: FastifyRequest, items: LineItem[]): boolean =>
  items.every(({ productId, quantity }) => (stockOf(request, productId)?.delivery ?? 0) >= quantity)

const at = (days: number, hour: number) => {
  const date = new Date(Date.now() + days * day)
  date.setHours(hour, 0, 0, 0)
  return date.toISOString()
}

type Order = { items: LineItem[]; hasRepeat: boolean; isStandardFree: boolean }

/** What the carriers offer for an address. What they can't do is told with the reason. */
export const homeDeliveryOptions = (
  request: FastifyRequest,
  postcode: string,
  { items, hasRepeat, isStandardFree }: Order,
): HomeDeliveryOption[] => {
  const isInStock = canDeliver(request, items)
  const hour = new Date().getHours()
  // After eight in the evening the parcels have left.
  const late = hour >= 20 ? 1 : 0
  const option = (
    deliveryType: string,
    etaStartTime: string,
    etaEndTime: string,
    cutoff: string,
    price: number,
  ) => {
    const isInTime = deliveryType !== 'SameDay' || hour < 18
    const isOffered = deliveryType === 'Standard' || !hasRepeat
    const isReached = reaches(deliveryType, postcode) && isOffered && isInTime
    const failureReason = !isInStock ? 'NoStock' : isReached ? 'None' : 'NoEligibleRoute'
    const status = failureReason === 'None' ? 'Valid' : 'None'
    return { deliveryType, status, failureReason, etaStartTime, etaEndTime, cutoff, deliveryPrice: price }
  }
  return [
    option('Standard', at(2 + late, 8), at(4 + late, 18), at(late, 20), isStandardFree ? 0 : 3.95),
    option('NextDay', at(1 + late, 8), at(1 + late, 18), at(late, 20), 4.45),
    option('SameDay', new Date().toISOString(), at(0, 20), at(0, 18), 4.95),
  ]
}

/** When a store has everything, from its shelves or sent there by the warehouse. */
export const collectionAt = (
  request: FastifyRequest,
  id: string,
  lineItems: LineItem[],
  inStoreOnly = false,
): CollectionDateOption => {
  const adjustments = lineItems.map(({ productId, quantity: requestedQuantity }) => {
    // A third of the stores are out of any one product: what they lack comes from the warehouse.
    const isOnShelf = numberFor(`${id} ${productId}`, 3) > 0
    const { collection = 0, delivery = 0 } = stockOf(request, productId) ?? {}
    const inStore = isOnShelf ? collection : 0
    const sent = findVariant(productId)?.variant.stock === 'delivery' ? 0 : delivery
    return {
      productId,
      requestedQuantity,
      inStore,
      quantity: inStoreOnly ? inStore : Math.max(inStore, sent),
    }
  })
  const isComplete = adjustments.every(({ quantity, requestedQuantity }) => quantity >= requestedQuantity)
  const isNow = adjustments.every(({ inStore, requestedQuantity }) => inStore >= requestedQuantity)
  const frames = ['OneHour', 'OneHour', 'Today'] as const
  return {
    petCareCentreId: id,
    status: isComplete ? 'Valid' : adjustments.some(({ quantity }) => quantity > 0) ? 'Partial' : 'None',
    collectionTimeFrame: isNow ? (frames[numberFor(id, 3)] ?? 'OneHour') : 'Other',
    etaStartTime: new Date(Date.now() + (isNow ? 0 : 3 * day)).toISOString(),
    lineItemsAdjustments: adjustments
      .filter(({ quantity, requestedQuantity }) => quantity < requestedQuantity)
      .map(({ productId, requestedQuantity, quantity }) => ({ productId, requestedQuantity, quantity })),
  }
}
