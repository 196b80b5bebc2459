/** What goes over the wire for the basket. Money is pounds. */

export type DeliveryMethod = 'Unknown' | 'ClickAndCollect' | 'HomeDelivery'

export type StockLevel = 'Available' | 'Limited' | 'OutOfStock'

export type StockWarning = 'Limited' | 'OutOfStock'

export type SubscriptionMetadata = { globalPetId?: string; petName?: string }

export type ProductSubscriptionResponse = {
  itemType: string
  subscriptionType?: string | null
  availability?: string
  frequencies?: number[]
  /** The unit of `frequencies`. */
  subscriptionFrequency?: string
  selectedFrequency?: number
  selectedFrequencyType?: string
  subscriptionMetadata?: SubscriptionMetadata
  petTreatmentTypes?: string[]
}

export type BasketLine = {
  basketItemId: string
  baseProductId: string
  productId: string
  name: string
  label: string
  quantity: number
  /** The regular price of all its units together. */
  price: number
  promotionPrice: number | null
  imageUrl: string
  promotionDescription?: string
  productDiscountType?: string
  availableForClickAndCollect: boolean
  availableForHomeDelivery: boolean
  availableClickAndCollectQuantity?: number
  availableHomeDeliveryQuantity?: number
  clickAndCollectStockLevel: StockLevel
  homeDeliveryStockLevel: StockLevel
  productSubscriptionResponse?: ProductSubscriptionResponse | null
}

export type BasketDiscount = {
  code?: string
  /** "voucher" for a club voucher. */
  type: string
  isRemovable: boolean
  discountDisplayText: string
  description: string
  value: number
  isUnqualifiedInBasket: boolean
}

export type BasketSummary = {
  count: number
  items: BasketLine[]
  totalPrice: number
  deliveryMethod: DeliveryMethod
  clickAndCollectStoreId?: string
  clickAndCollectWarnings?: StockWarning[]
  homeDeliveryWarnings?: StockWarning[]
  totalRemainingForFreeDelivery: number
  discounts: BasketDiscount[]
}

export type AddOneTimeItemBody = { baseProductId: string; productId: string; quantity: number }

export type AddSubscriptionItemBody = AddOneTimeItemBody & {
  frequency: number
  frequencyType: string
  subscriptionType: string
  subscriptionMetadata?: SubscriptionMetadata
  /** The first day of the month, as "YYYY-MM-DD". */
  lastTreatmentDate?: string
}

export type AddItemResponse = { basketItemId: string; count: number }

export type UpdateQuantityBody = { quantity: number; productId: string }

export type DiscountCodeBody = { discountCode: string }

export type DeliveryPreferenceBody = {
  deliveryMethod: 'ClickAndCollect' | 'HomeDelivery'
  clickAndCollectStoreId?: string
}
