import type { DeviceData } from '@/api/contract/checkout'
import type { AppDispatch, RootState } from '@/app/store'
import {
  lockOf,
  mayAskFor,
  payingLockOf,
  paymentLedger,
  type Payment,
} from '@/features/basket/payment-ledger'
import { alone, aloneOrNot } from '@/platform/lock'
import { uuid } from '@/platform/uuid'

import { checkoutApi } from './checkout-api'
import { getProducts } from './delivered-goods'
import { paymentApi } from './payment-api'
import {
  findSurprise,
  type Attempt,
  type CardMeans,
  type PaymentScreen,
  type Purchase,
} from './payment-attempt'
import { paymentCardsApi } from './payment-cards-api'
import { isPaymentRefused, isPaymentUnread, paymentErrorTypeOf } from './payment-error'
import { isObstacle, settleHeldBasket, type PaymentOutcome } from './settle-payments'

const declined: PaymentOutcome = { type: 'declined' }
const unreachable: PaymentOutcome = { type: 'declined', reason: 'unreachable' }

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

/** The last look before money is taken: much may have happened while the shopper was asked. */
const findObstacle = async (attempt: Attempt) => {
  const former = await attempt.dispatch(settleHeldBasket(attempt.purchase.basketId))
  const isOpen = isObstacle(former) || (former?.type === 'left' && former.isUnconfirmed)
  return isOpen ? former : findSurprise(attempt)
}

/** From here on money may be taken, whatever becomes of the answer. */
const noteSent = async ({ purchase, isGuest, dispatch }: Attempt) => {
  const { checkoutId, basketId, customerId } = purchase
  const payment: Payment = {
    id: uuid(),
    checkoutId,
    basketId,
    customerId,
    isGuest,
    state: 'sent',
    products: dispatch(getProducts(basketId)),
    at: Date.now(),
  }
  await paymentLedger.record(payment)
  return payment
}

/** What to make of a payment that was sent and not accepted; nothing when only time can tell. */
const explainFailure = async (
  attempt: Attempt,
  payment: Payment,
  error: unknown,
): Promise<PaymentOutcome | undefined> => {
  const isUnread = isPaymentUnread(error)
  if (!isUnread && !isPaymentRefused(error)) {
    // The money may have been taken.
    await paymentLedger.note({ id: payment.id }, { at: Date.now() })
    return undefined
  }
  await paymentLedger.remove(payment)
  if (isUnread) return unreachable
  if (paymentErrorTypeOf(error) === 'itemsUnavailable') return { type: 'itemsUnavailable' }
  // The goods or their price may have changed in the last moment.
  const surprise = await findSurprise(attempt)
  return surprise?.type === 'declined' && surprise.reason !== 'unreachable'
    ? surprise
    : { type: 'declined', reason: 'refused' }
}

const payByCard = async (attempt: Attempt, means: CardMeans): Promise<PaymentOutcome | undefined> => {
  const { screen } = attempt
  if (!(await storeBillingAddress(attempt, means.billingAddress)))
    return (await findSurprise(attempt)) ?? { type: 'declined', reason: 'billingAddress' }
  const ddcData = await screen.collectDeviceData(await numberOf(attempt, means))
  if (ddcData === 'left') return { type: 'left' }
  if (ddcData === 'noAnswer') return unreachable

  const obstacle = await findObstacle(attempt)
  if (obstacle) return obstacle
  const sent = await noteSent(attempt)
  const { data: answer, error } = await submitCard(attempt, means, ddcData)
  // An answer that doesn't say how it went is as good as lost.
  if (!answer?.status) return explainFailure(attempt, sent, error)

  const { status, paymentId, threeDChallengeResponse } = answer
  if (status === 'Failed') {
    await paymentLedger.remove(sent)
    return { type: 'declined', reason: 'refused' }
  }
  const isAsked = status === 'Challenged'
  await paymentLedger.note({ id: sent.id }, { paymentId, state: isAsked ? 'asked' : 'taken' })
  if (!isAsked) return undefined
  if (!threeDChallengeResponse) return declined
  await screen.answerChallenge(threeDChallengeResponse, paymentId)
  return undefined
}

const payByPayPal = async (attempt: Attempt): Promise<PaymentOutcome | undefined> => {
  const { screen, dispatch, purchase } = attempt
  const { checkoutId, signifydSessionId } = purchase
  const profile = signifydSessionId ? { signifydSessionId } : {}
  const { data: order, error } = await dispatch(paymentApi.endpoints.postPaypalOrder.initiate(profile))
  if (!order)
    return paymentErrorTypeOf(error) === 'itemsUnavailable'
      ? { type: 'itemsUnavailable' }
      : { type: 'declined', reason: 'payPal' }
  if (!(await screen.approveOnPayPal(order.approvalUrl))) return { type: 'left' }

  const obstacle = await findObstacle(attempt)
  if (obstacle) return obstacle
  const payment = await noteSent(attempt)
  const capture = await dispatch(
    paymentApi.endpoints.postPaypalCapturePayment.initiate({ checkoutId, ...profile }),
  )
  if (capture.error) {
    const outcome = await explainFailure(attempt, payment, capture.error)
    return outcome?.type === 'declined' ? unreachable : outcome
  }
  await paymentLedger.note({ id: payment.id }, { state: 'taken' })
  return undefined
}

/** Whatever else kept a customer from paying, they can't without their sign-in. */
const explainSignOut =
  ({ isGuest, purchase }: Attempt, outcome: PaymentOutcome) =>
  async (_dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    if (outcome.type !== 'declined') return outcome
    // The end of a session follows the refusal that brought it about.
    await new Promise((resolve) => {
      setTimeout(resolve)
    })
    const { customerId } = purchase
    return mayAskFor({ isGuest, customerId }, getState())
      ? outcome
      : { type: 'declined', reason: 'signedOut' }
  }

/**
 * Pays for a basket and makes its order, once: what an earlier attempt has left open is settled first, and nothing is
 * charged that isn't shown.
 */
export const pay =
  (purchase: Purchase, screen: PaymentScreen) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { basketId, means } = purchase
    // Somebody may sign in on the way, and the payment stays who it was begun by.
    const attempt = { purchase, screen, dispatch, isGuest: !getState().auth.authResult }
    const settleAndPay = async (): Promise<PaymentOutcome> => {
      const obstacle = await findObstacle(attempt)
      if (obstacle) return obstacle
      const outcome = await (means === 'payPal' ? payByPayPal(attempt) : payByCard(attempt, means))
      // Nothing has failed while an earlier payment may come true.
      const settled = await dispatch(settleHeldBasket(basketId))
      return (isObstacle(settled) ? settled : (outcome ?? settled)) ?? declined
    }
    const payAndNote = async () => {
      const outcome = await dispatch(explainSignOut(attempt, await settleAndPay()))
      if (outcome.type === 'unknown' && outcome.payment) await paymentLedger.noteTold(outcome.payment)
      return outcome
    }
    return aloneOrNot<PaymentOutcome>(payingLockOf(basketId), () => alone(lockOf(basketId), payAndNote), {
      type: 'declined',
      reason: 'underWay',
    })
  }
