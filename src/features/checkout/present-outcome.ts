import type { AppDispatch, RootState } from '@/app/store'
import { basketApi } from '@/features/basket/basket-api'
import { leavePaidBasket, selectBasketId } from '@/features/basket/basket-slice'
import { noteContentNow } from '@/features/basket/current-basket'
import { lastOrder } from '@/features/basket/last-order'
import { paymentLedger } from '@/features/basket/payment-ledger'
import { completeOrder } from '@/store/complete-order'

import { resetCheckoutState, showOrder } from './checkout-slice'
import { setIsSettling, setNotice, type PaymentNotice } from './payment-slice'
import type { PaymentOutcome } from './settle-payments'

/** There is no order for what was paid, and another payment wouldn't bring one. Gives whether the shopper had it. */
export const leaveStrandedBasket =
  (basketId: string | null) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (!basketId || selectBasketId(getState()) !== basketId) return false
    dispatch(setIsSettling(false))
    dispatch(resetCheckoutState())
    dispatch(leavePaidBasket(basketId))
    // Else a customer's latest would be the same one again.
    void dispatch(basketApi.endpoints.createEmptyBasket.initiate()).then(() =>
      selectBasketId(getState()) === basketId ? paymentLedger.setToldApart(basketId) : undefined,
    )
    return true
  }

/** The shopper has read it, and pays anew knowing of it. */
export const noteReferenceRead =
  (checkoutId: string) => async (_dispatch: AppDispatch, getState: () => RootState) => {
    await paymentLedger.note({ checkoutId, state: 'stranded' }, { isTold: true })
    await paymentLedger.setToldApart(selectBasketId(getState()))
  }

const noteOrderSeen = (basketId: string | null, orderId: string) => async (dispatch: AppDispatch) => {
  await paymentLedger.note({ orderId }, { isUnseen: false })
  const [first] = await paymentLedger.ofBasket(basketId)
  // Where it has emptied a customer's basket, that is seen before the same goods are put into it on another device.
  if (basketId && first && !first.isGuest) await dispatch(noteContentNow(basketId))
}

/**
 * Shows what became of a basket's payment, wherever the shopper is by now: in the checkout by its steps, elsewhere by
 * a notice. Whatever was bought is no longer in the basket.
 */
export const presentOutcome =
  (basketId: string | null, outcome: PaymentOutcome) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (outcome.type === 'stranded') {
      const hasNewBasket = dispatch(leaveStrandedBasket(basketId))
      const { reference, isTaken = false } = outcome
      return dispatch(setNotice({ type: 'stranded', reference, isTaken, hasNewBasket }))
    }
    const isCurrent = selectBasketId(getState()) === basketId
    const isShown = isCurrent && getState().payment.isCheckoutShown
    if (isCurrent) dispatch(setIsSettling(outcome.type === 'unknown'))
    if (outcome.type === 'paid') {
      const { orderId, customerId, otherReference: reference } = outcome
      void dispatch(noteOrderSeen(basketId, orderId))
      // Several may have waited for it in this tab: the last hear of it when its notice was closed already.
      const isKnown = !reference && getState().payment.toldOrders.includes(orderId)
      const notice: PaymentNotice = reference
        ? { type: 'placedTwice', orderId, reference }
        : { type: 'placed', orderId }
      // Only whose order it is may see its details.
      if (isShown && customerId === getState().customer.customerId) {
        lastOrder.remember({ orderId, basketId, customerId })
        if (reference) dispatch(setNotice(notice))
        return dispatch(showOrder({ orderId, basketId }))
      }
      if (isCurrent) dispatch(completeOrder())
      return isKnown ? undefined : dispatch(setNotice(notice))
    }
    if (outcome.type === 'unknown' && !isShown) dispatch(setNotice({ type: 'unconfirmed' }))
    return undefined
  }
