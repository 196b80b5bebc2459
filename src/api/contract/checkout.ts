import type { BasketDiscount, BasketLine } from './basket'

/** What goes over the wire from the checkout to the finished order. Money is pounds, dates are ISO 8601. */

export type CheckoutDeliveryMethod = 'ClickAndCollect' | 'HomeDelivery'

export type CreateCheckoutBody = { basketId: string | null; globalCustomerId: string | null }

export type CheckoutResponse = {
  totalPrice: number
  deliveryPrice: number
  totalItemPrice: number
  /** In display words; empty until a date is chosen. */
  deliveryDate: string
  deliveryMethod: CheckoutDeliveryMethod
  items?: BasketLine[]
}

export type AddressLookupResponse = { addresses?: { addressId: string; displayAddress: string }[] }

export type LookupAddress = { line1: string; line2?: string; city: string; postcode: string }

export type HomeDeliveryOption = {
  /** "Standard", "NextDay" or "SameDay"; there may be others. */
  deliveryType: string
  /** Only "Valid" options are offered. */
  status: string
  failureReason?: string
  etaStartTime: string
  etaEndTime: string
  /** The last moment to order for this option. */
  cutoff: string
  /** 0 means free. */
  deliveryPrice: number
}

export type HomeDeliveryOptionsResponse = { homeDeliveryOptionDetails?: HomeDeliveryOption[] }

export type PersonalDetailsBody = { firstName: string; lastName: string; phoneNumber: string }

export type DeliveryAddressBody = PersonalDetailsBody & {
  postcode: string
  city: string
  line1: string
  line2: string
  /** The address is kept in the customer's address book too. */
  isReusable: boolean
}

export type BillingAddressBody = {
  line1: string
  line2: string
  city: string
  postcode: string
  /** "Save for future use". */
  checkbox?: boolean
}

export type DeliveryMethodBody = { deliveryMethod: CheckoutDeliveryMethod }

export type DeliveryDateBody = { deliveryDate: string; deliveryType: string }

export type SelectedStoreBody = { storeId: string }

/** What the device-data page of the card's issuer found out; it goes back with the payment as it came. */
export type DeviceData = { ddcSessionId: string; [field: string]: unknown }

type PaymentBody = {
  checkoutId: string
  totalAmount: number
  signifydSessionId?: string
  ddcData: DeviceData
}

export type CardPaymentRequest = PaymentBody & {
  cardDetails: {
    cardNumber: string
    /** Month and year as four digits. */
    expiryDate: string
    nameOnCard: string
    cvv: string
  }
  saveCardDetails: boolean
}

export type SavedCardPaymentBody = PaymentBody & { cvv: string; paymentMethodId: string }

export type ThreeDChallenge = { metadata: string; jwt: string }

export type PaymentResult = {
  /** "Challenged": the issuer wants to hear from the card's holder. "Failed": refused. All else is accepted. */
  status: string
  paymentId: string
  threeDChallengeResponse?: ThreeDChallenge
}

export type PaymentStatusResponse = { status: string }

export type PayPalOrderBody = {
  checkoutId: string
  returnUrl: string
  cancelUrl: string
  signifydSessionId?: string
}

export type PayPalOrder = { approvalUrl: string }

export type PayPalCaptureBody = { checkoutId: string; signifydSessionId?: string }

export type OrderConfirmationSummary = {
  orderNumber: string
  emailAddress: string
  fullName: string
  /** In display words; "Click & Collect" for a collection. */
  deliveryMethod: string
  /** Where it goes or is collected, as one text. */
  deliveryAddress: string
  storeName?: string
  earliestClickAndCollectDate?: string
  deliveredByDate?: string
  /** "PayPal", else a card. */
  paymentMethod: string
  /** Such as "VisaDebit"; "Unknown" has no icon. */
  cardType?: string
  lastFourDigitsOfCardNumber?: string
  currency: string
  totalPrice: number
  totalItemPrice: number
  deliveryPrice: number
  discounts?: BasketDiscount[]
  items?: BasketLine[]
}
