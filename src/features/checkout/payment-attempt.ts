import { fresh } from '@/api/api'
import type {
  BillingAddressBody,
  CardPaymentRequest,
  CheckoutDeliveryMethod,
  DeviceData,
  ThreeDChallenge,
} from '@/api/contract/checkout'
import { isOver, onlyNew } from '@/api/guards'
import type { AppDispatch } from '@/app/store'
import { readBasketNow } from '@/features/basket/basket-summary-api'

import { checkoutApi } from './checkout-api'
import { goodsIn } from './delivered-goods'
import type { PaymentOutcome } from './settle-payments'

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
    /** Unless it isn't known which one the basket had. */
    storeId: string | undefined
    goods: string | undefined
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

export type Attempt = {
  purchase: Purchase
  screen: PaymentScreen
  dispatch: AppDispatch
  isGuest: boolean
}

/** Whether the server is about to sell something else than what is shown. Reading it anew also shows it. */
export const findSurprise = async ({ purchase, dispatch }: Attempt): Promise<PaymentOutcome | undefined> => {
  const { checkoutId, basketId, shown } = purchase
  const [{ data: checkout, error: checkoutError }, { data: basket, error }] = await Promise.all([
    dispatch(checkoutApi.endpoints.getCheckout.initiate(checkoutId, fresh)).then(onlyNew),
    dispatch(readBasketNow(basketId)),
  ])
  if (isOver(error)) return { type: 'declined', reason: 'basketGone' }
  if (basket && isOver(checkoutError)) return { type: 'declined', reason: 'expired' }
  if (!checkout || !basket) return { type: 'declined', reason: 'unreachable' }
  const { clickAndCollectStoreId: storeId } = basket
  const isOtherStore =
    shown.deliveryMethod === 'ClickAndCollect' && storeId && shown.storeId && storeId !== shown.storeId
  if (checkout.deliveryMethod !== shown.deliveryMethod || isOtherStore)
    return { type: 'declined', reason: 'deliveryChanged' }
  if (checkout.totalPrice !== shown.totalPrice) return { type: 'declined', reason: 'priceChanged' }
  return goodsIn(basket) === shown.goods ? undefined : { type: 'declined', reason: 'goodsChanged' }
}
