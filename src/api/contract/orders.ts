import type { BasketDiscount, BasketLine } from './basket'

/** What the endpoints of orders take and answer. */

export type StockLevelResponse = { stockLevel: number }

/** Units of one product that can be collected. */
export type UnifiedStockPosition = { productId: string; unifiedStockCount: number }

/** Units that can be collected, by product id. */
export type UnifiedStockResponse = { unifiedStockCounts?: Record<string, number> }

export type DeliveryType = 'Unknown' | 'SameDay' | 'NextDay' | 'Standard' | 'Unavailable'

export type DeliveryPromiseBody = {
  deliveryMethods: { deliveryType: DeliveryType; postcode: string }[]
  lineItems: { productId: string; quantity: number }[]
}

export type DeliveryPromiseResponse = {
  /** "Valid": the method can deliver. */
  deliveryPromiseOptionDetails?: { deliveryType: DeliveryType; status: string }[]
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

export type CollectionDateResponse = { collectionDateOptionDetails?: CollectionDateOption[] }

/** A part of an order that the carrier brings on its own. */
export type OrderParcel = {
  /** The carrier's tracking number. */
  id?: string
  /** The carrier's code, such as "dpduk". */
  carrier?: string
  lastStatus?: string
  expectedDeliveryDate?: string
  items: { productId: string; quantity: number }[]
}

/** Money is pounds; dates are ISO 8601. */
export type CustomerOrder = {
  orderId: string
  orderDate: string
  /** "Canceled", "Created", "Collected", "Delivered", "Dispatched", "ReadyToCollect", "Processing" or "Unknown". */
  status: string
  /** In a "Subscription" every line comes on repeat. */
  orderType: string
  orderItems?: BasketLine[]
  delivery: {
    method: string
    deliveryDate?: string
    earliestClickAndCollectDate?: string
    /** Of a collection it is the store's. */
    address?: { line1?: string; line2?: string; city?: string; postcode?: string }
    price: number
  }
  tracking?: { items?: OrderParcel[] }
  totalItemPrice: number
  totalPrice: number
  discounts?: BasketDiscount[]
  storeId?: string
  storeName?: string
}

export type OrderHistoryResponse = { orders?: CustomerOrder[] }
