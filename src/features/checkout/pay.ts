import type { DeviceData } from '@/api/contract/checkout'
import type { AppDispatch } from '@/app/store'
import { paymentCardsApi } from '@/features/customer/payment-cards-api'
import { alone, aloneOrNot } from '@/platform/lock'

import { checkoutApi } from './checkout-api'
import { paymentApi } from './payment-api'
import {
  explainFailure,
  findSurprise,
  noteSent,
  type Attempt,
  type CardMeans,
  type PaymentScreen,
  type Purchase,
} from './payment-attempt'
import { paymentErrorTypeOf } from './payment-error'
import { settlePayment, type PaymentOutcome } from './settle-payment'
import { lockOf, payingLockOf, unsettledPayments } from './unsettled-payment'

const declined: PaymentOutcome = { type: 'declined' }

const storeBillingAddress = async (
  { purchase, dispatch }: Attempt,
  billingAddress: CardMeans['billingAddress'],
) => {
  const { saveBillingAddressDetails, patchSelectedBillingAddress } = checkoutApi.endpoints
  const { checkoutId } = purchase
  const { error } = await ('addressId' in billingAddress
    ? dispatch(patchSelectedBillingAddress.initiate({ checkoutId, ...billingAddress }))
    : dispatch(saveBillingAddressDetails.initiate({ checkoutId, ...billingAddress })))
  return !error
}

/** Of a saved card only the first digits are known, which is enough to find its issuer. */
const numberOf = async ({ dispatch }: Attempt, means: CardMeans) => {
  if ('cardDetails' in means) return means.cardDetails.cardNumber
  const { fetchBankIdNumber } = paymentCardsApi.endpoints
  const card = { paymentCardId: means.paymentMethodId }
  const { data } = await dispatch(fetchBankIdNumber.initiate(card, { subscribe: false }))
  return data?.bankIdentificationNumber ?? ''
}

const submitCard = ({ purchase, dispatch }: Attempt, means: CardMeans, ddcData: DeviceData) => {
  const { checkoutId, signifydSessionId, shown } = purchase
  const payment = {
    checkoutId,
    totalAmount: shown.totalPrice ?? 0,
    ddcData,
    ...(signifydSessionId && { signifydSessionId }),
  }
  const { billingAddress, ...card } = means
  const addedNewBillingAddressToCard = !('addressId' in billingAddress)
  return 'cvv' in card
    ? dispatch(
        paymentApi.endpoints.postSavedPayment.initiate({ ...payment, ...card, addedNewBillingAddressToCard }),
      )
    : dispatch(paymentApi.endpoints.postPayment.initiate({ ...payment, ...card }))
}

const payByCard = async (attempt: Attempt, means: CardMeans): Promise<PaymentOutcome> => {
  const { screen, dispatch } = attempt
  if (!(await storeBillingAddress(attempt, means.billingAddress)))
    return { type: 'declined', reason: 'billingAddress' }
  const ddcData = await screen.collectDeviceData(await numberOf(attempt, means))
  if (ddcData === 'left') return { type: 'left' }
  if (ddcData === 'noAnswer') return declined

  const sent = await noteSent(attempt)
  const { data: answer, error } = await submitCard(attempt, means, ddcData)
  if (!answer) return explainFailure(attempt, sent, error)

  const { status, paymentId, threeDChallengeResponse } = answer
  if (status === 'Failed' || (status === 'Challenged' && !threeDChallengeResponse)) {
    await unsettledPayments.forget(sent.checkoutId)
    return declined
  }
  const payment = { ...sent, paymentId, isTaken: status !== 'Challenged' }
  await unsettledPayments.remember(payment)
  if (threeDChallengeResponse && !payment.isTaken)
    await screen.answerChallenge(threeDChallengeResponse, paymentId)
  return dispatch(settlePayment(payment))
}

const payByPayPal = async (attempt: Attempt): Promise<PaymentOutcome> => {
  const { screen, dispatch, purchase } = attempt
  const { checkoutId, signifydSessionId } = purchase
  const profile = signifydSessionId ? { signifydSessionId } : {}
  const { data: order, error } = await dispatch(paymentApi.endpoints.postPaypalOrder.initiate(profile))
  if (!order)
    return paymentErrorTypeOf(error) === 'itemsUnavailable'
      ? { type: 'itemsUnavailable' }
      : { type: 'declined', reason: 'payPal' }
  if (!(await screen.approveOnPayPal(order.approvalUrl))) return { type: 'left' }

  const payment = await noteSent(attempt)
  const capture = await dispatch(
    paymentApi.endpoints.postPaypalCapturePayment.initiate({ checkoutId, ...profile }),
  )
  if (capture.error) {
    const outcome = await explainFailure(attempt, payment, capture.error)
    return outcome.type === 'declined' ? { type: 'declined', reason: 'unreachable' } : outcome
  }
  const taken = { ...payment, isTaken: true }
  await unsettledPayments.remember(taken)
  return dispatch(settlePayment(taken))
}

/**
 * Pays for a basket and makes its order, once: what an earlier attempt has left open is settled first, and nothing is
 * charged that isn't shown.
 */
export const pay = (purchase: Purchase, screen: PaymentScreen) => (dispatch: AppDispatch) => {
  const { basketId, means } = purchase
  const attempt = { purchase, screen, dispatch }
  const settleAndPay = async () => {
    const former = await unsettledPayments.ofBasket(basketId)
    const outcome = former && (await dispatch(settlePayment(former)))
    if (outcome?.type === 'paid' || outcome?.type === 'unknown') return outcome
    const surprise = await findSurprise(attempt)
    if (surprise) return surprise
    return means === 'payPal' ? payByPayPal(attempt) : payByCard(attempt, means)
  }
  return aloneOrNot<PaymentOutcome>(lockOf(basketId), () => alone(payingLockOf(basketId), settleAndPay), {
    type: 'declined',
    reason: 'underWay',
  })
}
