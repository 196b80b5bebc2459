import { fresh } from '@/api/api'
import { isFetchBaseQueryError, isRefused } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { noteContentNow } from '@/features/basket/current-basket'
import {
  lockOf,
  longestKept,
  mayAskFor,
  payingLockOf,
  paymentLedger,
  type Payment,
} from '@/features/basket/payment-ledger'
import { setCustomerEmail } from '@/features/customer/customer-slice'
import { alone, isTaken } from '@/platform/lock'

import { paymentApi } from './payment-api'
import { isPaymentRefused } from './payment-error'

/** How an attempt to pay ended. */
export type PaymentOutcome =
  /** Another payment, known to customer service by its reference, may have been taken as well. */
  | { type: 'paid'; orderId: string; customerId: string | null; otherReference?: string | undefined }
  /** The shop makes no order for what was taken, or may have been: customer service has to help. */
  | { type: 'stranded'; reference: string; isTaken?: boolean | undefined; isTold?: boolean | undefined }
  /** Nothing was taken. */
  | { type: 'declined'; reason?: DeclineReason }
  | { type: 'itemsUnavailable' }
  | Unknown
  /** The shopper went away from it; nothing was taken. "isUnconfirmed": the server couldn't be asked about that. */
  | { type: 'left'; isUnconfirmed?: boolean }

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

/** The server may be at a payment for so long after its answer got lost, and refuse the order of one that it has. */
const settlingTime = 2 * 60_000
/** Whatever keeps the server from making an order, after a day the shopper can't be kept waiting for it any more. */
const longestWait = 24 * 3600_000

/** What the server says of a card's payment whose bank has asked. */
const readAnswer = (payment: Payment) => async (dispatch: AppDispatch) => {
  const { paymentId, state } = payment
  if (!paymentId || state === 'taken' || state === 'stranded') return undefined
  const { getPaymentStatus } = paymentApi.endpoints
  const { data, isSuccess } = await dispatch(getPaymentStatus.initiate(paymentId, fresh))
  // An open question may have been answered since it was last read. An answer stays.
  return isSuccess || data?.status !== 'Challenged' ? data?.status : undefined
}

/** The shopper went away from the bank's question. */
const isLeft = ({ state }: Payment, answer: string | undefined) =>
  state === 'asked' && answer === 'Challenged'

/**
 * What became of a basket's other payments once it is ordered: the reference of one that may have been taken as well,
 * unless the shopper knows it. A bank's question that was left can still be answered.
 */
const settleOthers = (ordered: Payment) => async (dispatch: AppDispatch) => {
  let reference: string | undefined
  for (const payment of await paymentLedger.ofBasket(ordered.basketId)) {
    if (payment.id === ordered.id) continue
    const answer = await dispatch(readAnswer(payment))
    if (answer === 'Failed') await paymentLedger.remove(payment)
    else if (payment.state === 'stranded') reference ??= payment.isTold ? undefined : payment.checkoutId
    else if (payment.state !== 'asked' || (answer && answer !== 'Challenged')) {
      await paymentLedger.note({ id: payment.id }, { state: 'stranded', isTold: false })
      reference ??= payment.checkoutId
    }
  }
  return reference
}

/** Of a payment whose order couldn't be made. */
const explainNoOrder = async (payment: Payment, error: unknown): Promise<PaymentOutcome> => {
  const { id, checkoutId: reference, state, isTold, at } = payment
  if (state === 'stranded') return { type: 'stranded', reference, isTaken: payment.isTaken, isTold }
  const now = Date.now()
  const isTaken = state === 'taken'
  // Whoever left the bank's question waits for no order.
  const isLeftOpen = state === 'asked'
  if (isLeftOpen && !isRefused(error) && now - at <= longestWait) return { type: 'left', isUnconfirmed: true }
  // A conflict may be with the same order, made before its answer got lost: nobody is to pay again.
  const isConflict = isRefused(error) && !isPaymentRefused(error)
  if (!isConflict && (isLeftOpen || (!isTaken && isRefused(error)))) {
    if (payment.failsSince) await paymentLedger.note({ id }, { failsSince: undefined })
    return payment.isGivenUp
      ? { type: 'left' }
      : { type: 'unknown', payment, mayPayAgain: isLeftOpen || now - at > settlingTime }
  }
  // Without a connection nothing is known of the order.
  if (!isFetchBaseQueryError(error) || typeof error.status !== 'number') return { type: 'unknown', payment }
  const failsSince = payment.failsSince ?? now
  const refusedSince = isRefused(error) ? (payment.refusedSince ?? now) : undefined
  if (now - failsSince <= longestWait && now - (refusedSince ?? now) <= settlingTime) {
    await paymentLedger.note({ id }, { failsSince, refusedSince })
    return { type: 'unknown', payment }
  }
  await paymentLedger.note({ id }, { state: 'stranded', isTaken, isTold: false })
  return { type: 'stranded', reference, isTaken }
}

/** Makes the order of a payment, if it was paid. What it means when there is none, `explainNoOrder` tells. */
const settlePayment =
  (payment: Payment) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    const { id, basketId, customerId, checkoutId, orderId } = payment
    if (orderId) return { type: 'paid', orderId, customerId }
    if (!mayAskFor(payment, getState()))
      return payment.state === 'asked' ? { type: 'left', isUnconfirmed: true } : { type: 'unknown', payment }

    const answer = await dispatch(readAnswer(payment))
    if (isLeft(payment, answer)) return { type: 'left' }
    if (answer === 'Failed') {
      await paymentLedger.remove(payment)
      return { type: 'declined' }
    }
    const isPaid = answer !== undefined && answer !== 'Challenged'
    if (isPaid) await paymentLedger.note({ id }, { state: 'taken' })

    const { postCreateOrder } = paymentApi.endpoints
    const { data: order, error } = await dispatch(postCreateOrder.initiate(checkoutId))
    if (!order?.orderId) return explainNoOrder(isPaid ? { ...payment, state: 'taken' } : payment, error)
    // Beside an order, what was told of the others before means something else.
    await paymentLedger.note({ basketId }, { isTold: false })
    await paymentLedger.note(
      { id },
      { state: 'ordered', orderId: order.orderId, at: Date.now(), isUnseen: true },
    )
    // The next guest begins with an empty field. Who buys something else by now has filled it in for that.
    const held = selectBasketId(getState()) ?? basketId
    if (held === basketId && getState().customer.customerId === customerId) dispatch(setCustomerEmail(null))
    return { type: 'paid', orderId: order.orderId, customerId }
  }

/**
 * Of several outcomes the heaviest is told. One that leads on weighs more than one that has the shopper wait, and that
 * more than one that lets them pay again.
 */
const weigh = (outcome: PaymentOutcome) => {
  if (outcome.type === 'stranded') return outcome.isTold ? 5 : 6
  if (outcome.type === 'unknown') return outcome.mayPayAgain ? 3 : 4
  if (outcome.type === 'left') return outcome.isUnconfirmed ? 2 : 0
  return 1
}

/** For whoever holds the basket's lock. */
export const settleHeldBasket = (basketId: string) => async (dispatch: AppDispatch) => {
  await dispatch(noteContentNow(basketId))
  let result: PaymentOutcome | undefined
  for (const payment of await paymentLedger.ofBasket(basketId)) {
    const outcome = await dispatch(settlePayment(payment))
    if (outcome.type === 'paid') return { ...outcome, otherReference: await dispatch(settleOthers(payment)) }
    if (Date.now() - payment.at > longestKept) await paymentLedger.remove(payment)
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
