import type {
  BillingAddressBody,
  CardPaymentRequest,
  CheckoutDeliveryMethod,
  DeviceData,
  ThreeDChallenge,
} from '@/api/contract/checkout'
import { isFetchBaseQueryError } from '@/api/guards'
import type { AppDispatch } from '@/app/store'
import { readBasketNow } from '@/features/basket/basket-summary-api'

import { checkoutApi } from './checkout-api'
import { isPaymentRefused, paymentErrorTypeOf } from './payment-error'
import { settlePayment, type PaymentOutcome } from './settle-payment'
import { unsettledPayments, type UnsettledPayment } from './unsettled-payment'

type NewCard = Pick<CardPaymentRequest, 'cardDetails' | 'saveCardDetails'>
type SavedCard = { paymentMethodId: string; cvv: string }
export type CardMeans = (NewCard | SavedCard) & { billingAddress: BillingAddressBody | { addressId: string } }

export type Purchase = {
  checkoutId: string
  basketId: string
  customerId: string | null
  signifydSessionId?: string | undefined
  /** What the shopper sees while pressing "Pay now". */
  shown: {
    totalPrice: number | undefined
    deliveryMethod: CheckoutDeliveryMethod
    storeId: string | undefined
  }
  means: CardMeans | 'payPal'
}

/** What the shopper has to do with it on the way. */
export type PaymentScreen = {
  collectDeviceData: (cardNumber: string) => Promise<DeviceData | 'noAnswer' | 'left'>
  /** The payment's status after the bank has asked; nothing when its page was closed. */
  answerChallenge: (threeDChallenge: ThreeDChallenge, paymentId: string) => Promise<unknown>
  /** Whether the payment was approved on PayPal's page. */
  approveOnPayPal: (uri: string) => Promise<boolean>
}

export type Attempt = { purchase: Purchase; screen: PaymentScreen; dispatch: AppDispatch }

const fresh = { subscribe: false, forceRefetch: true } as const
const isGone = (error: unknown) => isFetchBaseQueryError(error) && error.status === 404

/** Whether the server is about to sell something else than what is shown. Reading it anew also shows it. */
export const findSurprise = async ({ purchase, dispatch }: Attempt): Promise<PaymentOutcome | undefined> => {
  const { checkoutId, basketId, shown } = purchase
  const [{ data: checkout }, { data: basket, error }] = await Promise.all([
    dispatch(checkoutApi.endpoints.getCheckout.initiate(checkoutId, fresh)),
    dispatch(readBasketNow(basketId)),
  ])
  if (isGone(error)) return { type: 'declined', reason: 'ordered' }
  if (!checkout || !basket) return { type: 'declined', reason: 'unreachable' }
  const { clickAndCollectStoreId: storeId } = basket
  const isOtherStore = shown.deliveryMethod === 'ClickAndCollect' && storeId && storeId !== shown.storeId
  if (checkout.deliveryMethod !== shown.deliveryMethod || isOtherStore)
    return { type: 'declined', reason: 'deliveryChanged' }
  return checkout.totalPrice === shown.totalPrice ? undefined : { type: 'declined', reason: 'priceChanged' }
}

/** From here on money may be taken, whatever becomes of the answer. */
export const noteSent = async ({ purchase }: Attempt) => {
  const { checkoutId, basketId, customerId } = purchase
  const payment = { checkoutId, basketId, customerId, isTaken: false, at: Date.now() }
  await unsettledPayments.remember(payment)
  return payment
}

/** What to make of a payment that was sent and not accepted. */
export const explainFailure = async (
  attempt: Attempt,
  payment: UnsettledPayment,
  error: unknown,
): Promise<PaymentOutcome> => {
  if (!isPaymentRefused(error)) {
    const lost = { ...payment, at: Date.now() }
    await unsettledPayments.remember(lost)
    return attempt.dispatch(settlePayment(lost))
  }
  await unsettledPayments.forget(payment.checkoutId)
  if (paymentErrorTypeOf(error) === 'itemsUnavailable') return { type: 'itemsUnavailable' }
  // A price may have changed in the last moment.
  const surprise = await findSurprise(attempt)
  return surprise?.type === 'declined' && surprise.reason === 'priceChanged'
    ? surprise
    : { type: 'declined', reason: 'refused' }
}
