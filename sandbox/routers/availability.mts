/*
 * Answers whether and when goods can be had, from stock figures and data on the centres. Home
 * delivery is judged by the delivery stock and the postcode, while collection uses the collection
 * stock or collectionAt. A single unknown product is refused as not found, whereas in lists
 * unknown ids are left out or count as no stock.
 */
import { collectionAt, reaches, type LineItem } from '../catalogue/delivery.mts'
import { stockOf } from '../catalogue/stock.mts'
import { findCentre } from '../catalogue/stores.mts'
import { notFound } from '../core/refusal.mts'
import { body, defineRouter, flag, list, number, text } from '../core/router.mts'

/**
 * Hides the global Promise in this module, so a type written as Promise here means this request
 * body.
 */
type Promise = { deliveryMethods: { deliveryType: string; postcode: string }[]; lineItems: LineItem[] }
type Collection = {
  lineItems: LineItem[]
  petCareCentreIds: string[]
  totalOrderValue?: number
  inStoreOnly?: boolean
}

const lineItems = list({
  type: 'object',
  required: ['productId', 'quantity'],
  properties: { productId: text, quantity: number },
})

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
          // flatMap takes off one level of array, so the inner pair survives: a known id adds one
          // entry, an unknown one adds none.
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
      // All lines must be in stock for any method to be valid: with 3 in stock and 4 wanted, each
      // method answers None. An unknown product counts as 0, and an empty list of lines passes.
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
      // Ids that are unknown or have no retail part are dropped, so the answer can be shorter than
      // the request.
      return {
        collectionDateOptionDetails: petCareCentreIds
          .filter((id) => findCentre(id)?.retail)
          .map((id) => collectionAt(request, id, request.body.lineItems, inStoreOnly)),
      }
    },
  )
})
