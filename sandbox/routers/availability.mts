import { findPostcode } from '../catalogue/places.mts'
import { findVariant, numberFor } from '../catalogue/products.mts'
import { stockOf } from '../catalogue/stock.mts'
import { findCentre } from '../catalogue/stores.mts'
import { notFound } from '../core/refusal.mts'
import { body, defineRouter, flag, list, number, text } from '../core/router.mts'

type LineItem = { productId: string; quantity: number }
type Promise = { deliveryMethods: { deliveryType: string; postcode: string }[]; lineItems: LineItem[] }
type Collection = {
  lineItems: LineItem[]
  petCareCentreIds: string[]
  totalOrderValue?: number
  inStoreOnly?: boolean
}

const day = 86_400_000
const lineItems = list({
  type: 'object',
  required: ['productId', 'quantity'],
  properties: { productId: text, quantity: number },
})

/** Islands and the Highlands wait longer; only large towns have a van on the same day. */
const reaches = (deliveryType: string, postcode: string) => {
  if (!findPostcode(postcode)) return false
  const isRemote = /^(BT|HS|IV|KW|PH|ZE|PA[2-7]\d|PO3\d)/i.test(postcode)
  const isLargeTown = /^(B|BS|CF|EC?|EH|G|L|LS|M|N|NE|NG|NW|S|SE|SK|SW|WC?)\d/i.test(postcode)
  return deliveryType === 'SameDay' ? isLargeTown : deliveryType === 'NextDay' ? !isRemote : true
}

export default defineRouter((app) => {
  app.get<{ Params: { id: string } }>('/api/v1/orders/stock-level/:id', (request) => {
    const stock = stockOf(request, request.params.id)
    if (!stock) throw notFound('The product')
    return { stockLevel: stock.delivery }
  })
  app.get<{ Params: { id: string } }>('/api/v1/orders/unified-stock-position/:id', (request) => {
    const stock = stockOf(request, request.params.id)
    if (!stock) throw notFound('The product')
    return { productId: request.params.id, unifiedStockCount: stock.collection }
  })
  app.post<{ Body: { productIds: string[] } }>(
    '/api/v1/orders/unified-stock-position',
    body({ productIds: list(text) }),
    (request) => ({
      unifiedStockCounts: Object.fromEntries(
        request.body.productIds.flatMap((id) => {
          const stock = stockOf(request, id)
          return stock ? [[id, stock.collection]] : []
        }),
      ),
    }),
  )

  app.post<{ Body: Promise }>(
    '/api/v1/orders/delivery-promise',
    body({
      deliveryMethods: list({ type: 'object', required: ['deliveryType', 'postcode'] }),
      lineItems,
    }),
    (request) => {
      const isThere = request.body.lineItems.every(
        ({ productId, quantity }) => (stockOf(request, productId)?.delivery ?? 0) >= quantity,
      )
      return {
        deliveryPromiseOptionDetails: request.body.deliveryMethods.map(({ deliveryType, postcode }) => ({
          deliveryType,
          status: isThere && reaches(deliveryType, postcode.trim()) ? 'Valid' : 'None',
        })),
      }
    },
  )

  app.post<{ Body: Collection }>(
    '/api/v1/orders/collection-dates',
    body({ lineItems, petCareCentreIds: list(text) }, { totalOrderValue: number, inStoreOnly: flag }),
    (request) => {
      const { petCareCentreIds, inStoreOnly } = request.body
      return {
        collectionDateOptionDetails: petCareCentreIds
          .filter((id) => findCentre(id)?.retail)
          .map((id) => {
            const adjustments = request.body.lineItems.map(({ productId, quantity: requestedQuantity }) => {
              // A third of the stores are out of any one product: what they lack comes from the warehouse.
              const isOnShelf = numberFor(`${id} ${productId}`, 3) > 0
              const { collection = 0, delivery = 0 } = stockOf(request, productId) ?? {}
              const inStore = isOnShelf ? collection : 0
              const ways = findVariant(productId)?.variant.stock === 'delivery' ? 0 : delivery
              return {
                productId,
                requestedQuantity,
                inStore,
                quantity: inStoreOnly ? inStore : Math.max(inStore, ways),
              }
            })
            const isComplete = adjustments.every(
              ({ quantity, requestedQuantity }) => quantity >= requestedQuantity,
            )
            const isNow = adjustments.every(({ inStore, requestedQuantity }) => inStore >= requestedQuantity)
            const frame = isNow ? (['OneHour', 'OneHour', 'Today'][numberFor(id, 3)] ?? 'OneHour') : 'Other'
            return {
              petCareCentreId: id,
              status: isComplete
                ? 'Valid'
                : adjustments.some(({ quantity }) => quantity > 0)
                  ? 'Partial'
                  : 'None',
              collectionTimeFrame: frame,
              etaStartTime: new Date(Date.now() + (isNow ? 0 : 3 * day)).toISOString(),
              lineItemsAdjustments: adjustments
                .filter(({ quantity, requestedQuantity }) => quantity < requestedQuantity)
                .map(({ productId, requestedQuantity, quantity }) => ({
                  productId,
                  requestedQuantity,
                  quantity,
                })),
            }
          }),
      }
    },
  )
})
