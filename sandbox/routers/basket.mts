/*
 * Exposes a basket over HTTP: creating it, adding and changing lines, discount codes and the way
 * of delivery. After creation, each route first passes the id through requireBasket and then works
 * on the object it returns. Changes answer with a count or with nothing, and the summary is asked
 * for separately. For codes and stores the checks come before the first write, so a refusal leaves
 * the basket as it was.
 */
import type {
  AddOneTimeItemBody,
  AddSubscriptionItemBody,
  DeliveryPreferenceBody,
  DiscountCodeBody,
  UpdateQuantityBody,
} from '../../src/api/contract/basket.ts'
import { findVoucher, summaryOf } from '../catalogue/basket-summary.mts'
import {
  addOnce,
  addOnRepeat,
  changeQuantity,
  countOf,
  createBasket,
  removeLine,
  requireBasket,
} from '../catalogue/baskets.mts'
import { openCodes } from '../catalogue/discount-codes.mts'
import { findCentre } from '../catalogue/stores.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { body, defineRouter, number, oneOf, text } from '../core/router.mts'

type OfBasket = { basketId: string }
type OfItem = OfBasket & { itemId: string }

const base = '/api/v1/basket/:basketId'
const item = { baseProductId: text, productId: text, quantity: number }

export default defineRouter((app) => {
  app.post('/api/v1/basket/create', (request, reply) => {
    const { id } = createBasket(request)
    // The new basket's id travels only in the location header; the body is empty.
    return reply.code(201).header('location', `/api/v1/basket/${id}`).send()
  })
  app.get<{ Params: OfBasket }>(`${base}/summary`, (request) =>
    summaryOf(request, requireBasket(request, request.params.basketId)),
  )

  app.post<{ Params: OfBasket; Body: AddOneTimeItemBody }>(
    `${base}/items/one-time-purchase`,
    body(item),
    (request, reply) => {
      const basket = requireBasket(request, request.params.basketId)
      const { id } = addOnce(request, basket, request.body)
      // Counted after the line is added, so the number takes it into account already.
      return reply.code(201).send({ basketItemId: id, count: countOf(basket) })
    },
  )
  app.post<{ Params: OfBasket; Body: AddSubscriptionItemBody }>(
    `${base}/items/subscription`,
    body(
      { ...item, frequency: number, frequencyType: text, subscriptionType: oneOf('Tidewell', 'HealthPlan') },
      { subscriptionMetadata: { type: 'object' }, lastTreatmentDate: { type: 'string', format: 'date' } },
    ),
    (request, reply) => {
      const basket = requireBasket(request, request.params.basketId)
      const { id } = addOnRepeat(request, basket, request.body)
      return reply.code(201).send({ basketItemId: id, count: countOf(basket) })
    },
  )
  app.patch<{ Params: OfItem; Body: UpdateQuantityBody }>(
    `${base}/items/:itemId/basket-item-quantity`,
    body({ quantity: number, productId: text }),
    (request) => {
      const basket = requireBasket(request, request.params.basketId)
      changeQuantity(basket, request.params.itemId, request.body.productId, request.body.quantity)
      return { count: countOf(basket) }
    },
  )
  app.delete<{ Params: OfItem }>(`${base}/items/:itemId`, (request) => {
    const basket = requireBasket(request, request.params.basketId)
    removeLine(basket, request.params.itemId)
    // Here the count sits inside value, unlike in the adding and quantity routes, which send it at
    // the top level.
    return { value: { count: countOf(basket) } }
  })

  app.post<{ Params: OfBasket; Body: DiscountCodeBody }>(
    `${base}/discount-code`,
    body({ discountCode: text }),
    (request, reply) => {
      const basket = requireBasket(request, request.params.basketId)
      const { discountCode } = request.body
      const voucher = findVoucher(request, basket, discountCode)
      // A voucher, if one is found, decides alone: it must be usable and not meant for stores
      // only. The open codes are consulted just when there is no voucher, so an unusable voucher
      // is refused even if an open code has the same text.
      const isUsable = voucher
        ? voucher.isUsable && voucher.where !== 'Instore only'
        : openCodes.some(({ code }) => code === discountCode)
      if (!isUsable) throw notFound('The discount code')
      if (basket.codes.includes(discountCode)) throw new Refusal(409, 'The discount code is applied already')
      basket.codes.push(discountCode)
      // Open codes have no voucher to mark, so for them the entry in basket.codes is all that is
      // kept.
      if (voucher) voucher.isApplied = true
      return reply.code(204).send()
    },
  )
  app.delete<{ Params: OfBasket & { code: string } }>(`${base}/discount-code/:code`, (request, reply) => {
    const basket = requireBasket(request, request.params.basketId)
    const place = basket.codes.indexOf(request.params.code)
    // indexOf gives -1 for a code that isn't applied; without this stop, splice would take off the
    // last code instead.
    if (place < 0) throw notFound('The discount code')
    basket.codes.splice(place, 1)
    const voucher = findVoucher(request, basket, request.params.code)
    if (voucher) voucher.isApplied = false
    return reply.code(204).send()
  })

  app.patch<{ Params: OfBasket; Body: DeliveryPreferenceBody }>(
    `${base}/delivery-preference`,
    body({ deliveryMethod: oneOf('ClickAndCollect', 'HomeDelivery') }, { clickAndCollectStoreId: text }),
    (request, reply) => {
      const basket = requireBasket(request, request.params.basketId)
      const { deliveryMethod, clickAndCollectStoreId } = request.body
      const isCollected = deliveryMethod === 'ClickAndCollect'
      // A collection without a store is accepted, but a store that is given must be known and have
      // retail.
      if (isCollected && clickAndCollectStoreId && !findCentre(clickAndCollectStoreId)?.retail)
        throw notFound('The store')
      basket.deliveryMethod = deliveryMethod
      // Home delivery clears the store even if one was sent, and collection without a store clears
      // an earlier choice.
      basket.storeId = isCollected ? clickAndCollectStoreId : undefined
      return reply.code(204).send()
    },
  )
})
