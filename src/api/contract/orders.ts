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

/** How soon an order can be collected; "Other" goes by the start time. */
export type ClickAndCollectTimeFrame = 'Unknown' | 'OneHour' | 'Today' | 'Tomorrow' | 'Other'

export type CollectionDateBody = {
  lineItems: { productId: string; quantity: number }[]
  petCareCentreIds: string[]
  totalOrderValue: number
  inStoreOnly: boolean
}

export type CollectionDateOption = {
  petCareCentreId: string
  /** "Valid": the centre has everything. */
  status: string
  collectionTimeFrame: ClickAndCollectTimeFrame
  etaStartTime?: string
  lineItemsAdjustments?: { productId: string; quantity: number; requestedQuantity?: number }[]
}

export type CollectionDateResponse = { collectionDateOptionDetails: CollectionDateOption[] }
