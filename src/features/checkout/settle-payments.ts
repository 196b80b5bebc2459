import { fresh } from '@/api/api'
import type { OrderRefusal } from '@/api/contract/checkout'
import { isFetchBaseQueryError, isGone } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { setCustomerEmail } from '@/features/customer/customer-slice'
import { alone, isTaken } from '@/platform/lock'

import { paymentApi } from './payment-api'
import { lockOf, mayAskFor, payingLockOf, paymentLedger, type Payment } from './payment-ledger'

/** How an attempt to pay ended. */
export type PaymentOutcome =
  /** Another payment, known to customer service by its reference, may have been taken as well. */
  | { type: 'paid'; orderId: string; customerId: string | null; otherReference?: string | undefined }
  /** Money was taken, and the shop doesn't know any more what for: customer service has to help. */
  | { type: 'stranded'; reference: string }
  /** Nothing was taken. */
  | { type: 'declined'; reason?: DeclineReason }
  | { type: 'itemsUnavailable' }
  | Unknown
  /** The shopper went away from it; nothing was taken. */
  | { type: 'left' }

/** Money was or may have been taken, and there is no order yet. */
export type Unknown = {
  type: 'unknown'
  payment?: Payment
  /** For so long has the server said that nothing was paid that the shopper may go on. */
  mayPayAgain?: boolean
}

/** Whether the payments of a basket leave no room for another one. */
export const isObstacle = (
  outcome: PaymentOutcome | undefined,
): outcome is Extract<PaymentOutcome, { type: 'paid' | 'stranded' | 'unknown' }> =>
  outcome?.type === 'paid' || outcome?.type === 'stranded' || outcome?.type === 'unknown'

/** "refused" is the server's word on the card's details. */
export type DeclineReason =
  | 'basketGone'
  | 'billingAddress'
  | 'deliveryChanged'
  | 'expired'
  | 'goodsChanged'
  | 'payPal'
  | 'priceChanged'
  | 'refused'
  | 'signedOut'
  | 'underWay'
  | 'unreachable'

/** The server may be at a payment for so long after its answer got lost. */
const settlingTime = 2 * 60_000
/** After this long a payment that the server still calls unpaid is left to customer service. */
const longestOpen = 30 * 24 * 3600_000

/** No money has arrived yet, or the checkout isn't known any more. */
const saysNotPaid = (error: unknown) =>
  isGone(error) ||
  (isFetchBaseQueryError(error) &&
    error.status === 422 &&
    (error.data as OrderRefusal | null | undefined)?.errorCode === 'NotPaid')

/** What the server says of a card's payment whose bank has asked. */
const readAnswer = (payment: Payment) => async (dispatch: AppDispatch) => {
  const { paymentId, state } = payment
  if (!paymentId || state === 'taken') return undefined
  const { getPaymentStatus } = paymentApi.endpoints
  const answer = await dispatch(getPaymentStatus.initiate(paymentId, fresh))
  return answer.data?.status
}

/** The shopper went away from the bank's question. */
const isLeft = ({ state }: Payment, answer: string | undefined) =>
  state === 'asked' && answer === 'Challenged'

/** The reference of another payment for a basket that is being ordered, if it may have been taken as well. */
const findOther = (ordered: Payment) => async (dispatch: AppDispatch) => {
  for (const payment of await paymentLedger.ofBasket(ordered.basketId)) {
    if (payment.id === ordered.id) continue
    const answer = await dispatch(readAnswer(payment))
    const isNotTaken = answer ? answer === 'Failed' || isLeft(payment, answer) : payment.state === 'asked'
    if (!isNotTaken) return payment.checkoutId
  }
  return undefined
}

/** Makes the order of a payment, if it was paid. "Not paid" means "not yet" unless the payment itself was refused. */
const settlePayment =
  (payment: Payment) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    const { customerId, checkoutId, orderId, otherReference } = payment
    if (orderId) return { type: 'paid', orderId, customerId, otherReference }
    if (!mayAskFor(payment, getState())) return { type: 'unknown', payment }

    const answer = await dispatch(readAnswer(payment))
    if (isLeft(payment, answer)) return { type: 'left' }
    if (answer === 'Failed') {
      await paymentLedger.remove(payment)
      return { type: 'declined' }
    }
    const isPaid = answer !== undefined && answer !== 'Challenged'
    const known: Payment = isPaid ? { ...payment, state: 'taken' } : payment
    if (isPaid) await paymentLedger.record(known)

    const { postCreateOrder } = paymentApi.endpoints
    const { data: order, error } = await dispatch(postCreateOrder.initiate(checkoutId))
    if (order?.orderId) {
      const made = { orderId: order.orderId, otherReference: await dispatch(findOther(known)) }
      await paymentLedger.recordOrder(known, made)
      // The next guest begins with an empty field.
      if (getState().customer.customerId === customerId) dispatch(setCustomerEmail(null))
      return { type: 'paid', customerId, ...made }
    }
    const age = Date.now() - payment.at
    if (known.state === 'taken' && isGone(error) && age > settlingTime) {
      await paymentLedger.remove(known)
      return { type: 'stranded', reference: checkoutId }
    }
    if (known.state === 'taken' || !saysNotPaid(error)) return { type: 'unknown', payment: known }
    if (age > longestOpen) await paymentLedger.remove(payment)
    if (age > longestOpen || payment.isGivenUp) return { type: 'left' }
    return { type: 'unknown', payment, mayPayAgain: age > settlingTime }
  }

/** Of several outcomes the heaviest is told. One that keeps the shopper from paying again outweighs one that doesn't. */
const weigh = (outcome: PaymentOutcome) => {
  if (outcome.type === 'paid') return 4
  if (outcome.type === 'unknown') return outcome.mayPayAgain ? 2 : 3
  return outcome.type === 'left' ? 0 : 1
}

/** For whoever holds the basket's lock. */
export const settleHeldBasket = (basketId: string) => async (dispatch: AppDispatch) => {
  let result: PaymentOutcome | undefined
  for (const payment of await paymentLedger.ofBasket(basketId)) {
    const outcome = await dispatch(settlePayment(payment))
    if (outcome.type === 'paid' || outcome.type === 'stranded') return outcome
    if (!result || weigh(outcome) > weigh(result)) result = outcome
  }
  return result
}

/** What became of a basket's payments, the weightiest first; nothing when there are none. */
export const settleBasket =
  (basketId: string) =>
  async (dispatch: AppDispatch): Promise<PaymentOutcome | undefined> =>
    (await isTaken(payingLockOf(basketId)))
      ? { type: 'unknown' }
      : alone(lockOf(basketId), () => dispatch(settleHeldBasket(basketId)))
