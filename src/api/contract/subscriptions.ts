/** What goes over the wire for the plans of a customer. Money is pounds. */

import type { CustomerAddress } from './customers'
import type { Geolocation, OpeningTime } from './pet-care-centres'

export type SubscriptionItem = {
  subscriptionItemId: string
  productId: string
  baseProductId: string
  productName: string
  imageUrl: string
  label: string
  quantity: number
  /** Counted in `frequencyType`. */
  frequency?: number
  frequencies?: number[]
  /** "Unknown" when it doesn't come again at intervals. */
  frequencyType?: string
  /** Prices with their pence, shown as they stand. */
  standardPrice?: string
  subscriptionPrice?: string
  estimatedDeliveryDate?: string
  nextTriggerDate?: string
  /** When the line comes if the next delivery is left out. */
  skipOrderDeliveryDate?: string
  subscriptionType: string
  petName?: string
  /** Base64; empty when the pet has no photo. */
  petImage?: { name?: string; content?: string } | null
  petTypeImage?: string
}

/** Where a plan is collected. Without a centre its fields are null. */
export type PlanStore = {
  locationId: string | null
  name: string | null
  address: { line1: string; line2?: string; city: string; postcode?: string } | null
  geolocation: Geolocation | null
  openingTimes: OpeningTime[] | null
}

export type DeliveryMethod = 'HomeDelivery' | 'ClickAndCollect'

/** The saved address, and the record that the plan made of it. */
export type PlanAddress = Omit<CustomerAddress, 'id' | 'isPrimary'> & {
  addressId: string
  deliveryAddressId: string
}

export type PlanCard = {
  paymentCardId: string
  paymentCardProvider: string
  endOfCardNumber: string
  nameOnCard: string
  expiryDate: string
  billingAddressId: string
  isExpired: boolean
}

type Destination = {
  deliveryMethod?: DeliveryMethod
  deliveryAddress?: PlanAddress | null
  storeDetails?: PlanStore | null
}

export type UpcomingOrderSummary = {
  /** Both as they are shown. */
  deliveryDay: string
  deliveryDate: string
  itemImage: string
  itemTotal: number
  estimatedTotal: number
  deliveryMethod: string
  deliveryCost: number
}

export type Subscription = Destination & {
  subscriptionId: string
  /** The number that the customer reads. */
  subscriptionPlanId: string
  /** "HealthPlan", or anything else for Tidewell. */
  planType: string
  /** Until it is cancelled. */
  active: boolean
  items?: SubscriptionItem[]
  paymentCardDetails?: PlanCard | null
  /** "PayPal", "Pva" for Direct Debit, or anything else for a card. */
  paymentProvider?: string
  upcomingOrder?: UpcomingOrderSummary | null
}

export type UpcomingOrderDiscount = { code: string; discountDisplayText: string; value: number }

export type UpcomingOrderDetails = Destination & {
  subscriptionId: string
  planType: string
  paymentProvider?: string
  items?: SubscriptionItem[]
  deliveryDate?: string
  orderQuantity: number
  estimatedSubTotal: number
  discountTotal: number
  discounts?: UpcomingOrderDiscount[]
  deliveryCost: number
  estimatedTotal: number
}

/** How a line shall be from now on. */
export type PlanItemUpdate = {
  quantity: number
  frequency?: number
  frequencyType?: string
  productId: string
  baseProductId: string
  subscriptionItemId: string
  nextTriggerDate?: string
  removedBy: null
}

export type PlanDeliveryBody = {
  deliveryMethod: DeliveryMethod
  locationId: string | null
  deliveryAddressId: string
}

export type PetSubscriptions = { globalPetId: string; subscriptions?: Subscription[] }

export type HealthPlanSubscriptions = { petSubscriptions?: PetSubscriptions[] }
