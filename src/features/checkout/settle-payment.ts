import type { OrderRefusal } from '@/api/contract/checkout'
import { isFetchBaseQueryError } from '@/api/guards'
import type { AppDispatch } from '@/app/store'
import { setCustomerEmail } from '@/features/customer/customer-slice'

import { paymentApi } from './payment-api'
import { unsettledPayments, type UnsettledPayment } from './unsettled-payment'

/** How an attempt to pay ended. */
export type PaymentOutcome =
  | { type: 'paid'; orderId: string }
  /** Nothing was taken. */
  | { type: 'declined'; reason?: DeclineReason }
  | { type: 'itemsUnavailable' }
  /** Money was or may have been taken, and there is no order yet. */
  | { type: 'unknown' }
  /** The shopper went away from it; nothing was taken. */
  | { type: 'left' }

/** "refused" is the server's word on the card's details. */
export type DeclineReason =
  | 'billingAddress'
  | 'deliveryChanged'
  | 'ordered'
  | 'payPal'
  | 'priceChanged'
  | 'refused'
  | 'underWay'
  | 'unreachable'

/** So long after a payment was sent, or its answer lost, "not paid" may only mean "not yet". */
const settlingTime = 6000

const saysNotPaid = (error: unknown) =>
  isFetchBaseQueryError(error) &&
  error.status === 422 &&
  (error.data as OrderRefusal | null | undefined)?.errorCode === 'NotPaid'

/**
 * Makes the order of a payment, if it was paid. Only the server's word that it wasn't frees the checkout for another
 * payment: any other answer leaves it open.
 */
export const settlePayment =
  (payment: UnsettledPayment) =>
  async (dispatch: AppDispatch): Promise<PaymentOutcome> => {
    const { checkoutId, paymentId } = payment
    let { isTaken } = payment
    if (paymentId && !isTaken) {
      const { getPaymentStatus } = paymentApi.endpoints
      const { data } = await dispatch(
        getPaymentStatus.initiate(paymentId, { subscribe: false, forceRefetch: true }),
      )
      // It stays remembered: the bank's question may still be answered.
      if (data?.status === 'Challenged') return { type: 'left' }
      if (data?.status === 'Failed') {
        await unsettledPayments.forget(checkoutId)
        return { type: 'declined' }
      }
      isTaken = data !== undefined
      if (isTaken) await unsettledPayments.remember({ ...payment, isTaken })
    }

    const { data: order, error } = await dispatch(paymentApi.endpoints.postCreateOrder.initiate(checkoutId))
    if (order?.orderId) {
      await unsettledPayments.forget(checkoutId)
      // The next guest begins with an empty field.
      dispatch(setCustomerEmail(null))
      return { type: 'paid', orderId: order.orderId }
    }
    if (isTaken || !saysNotPaid(error) || Date.now() - payment.at < settlingTime) return { type: 'unknown' }
    await unsettledPayments.forget(checkoutId)
    return { type: 'declined' }
  }
