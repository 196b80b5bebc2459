/** What the stock and delivery endpoints of orders take and answer. */

export type StockLevelResponse = { stockLevel: number }

/** Units that can be collected, by product id. */
export type UnifiedStockResponse = { unifiedStockCounts: Record<string, number> }

export type DeliveryType = 'Unknown' | 'SameDay' | 'NextDay' | 'Standard' | 'Unavailable'

export type DeliveryPromiseBody = {
  deliveryMethods: { deliveryType: DeliveryType; postcode: string }[]
  lineItems: { productId: string; quantity: number }[]
}

export type DeliveryPromiseResponse = {
  /** "Valid": the method can deliver. */
  deliveryPromiseOptionDetails: { deliveryType: DeliveryType; status: string }[]
}
