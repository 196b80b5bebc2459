import type { AppDispatch, RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { completeOrder } from '@/store/complete-order'

import { showOrder } from './checkout-slice'
import { lastOrder } from './last-order'
import { setIsSettling, setNotice } from './payment-slice'
import type { PaymentOutcome } from './settle-payments'

/**
 * Shows what became of a basket's payment, wherever the shopper is by now: in the checkout by its steps, elsewhere by
 * a notice. Whatever was bought is no longer in the basket.
 */
export const presentOutcome =
  (basketId: string | null, outcome: PaymentOutcome) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const isCurrent = selectBasketId(getState()) === basketId
    const isShown = isCurrent && getState().payment.isCheckoutShown
    if (isCurrent) dispatch(setIsSettling(outcome.type === 'unknown'))
    if (outcome.type === 'paid') {
      const { orderId, customerId } = outcome
      // Only whose order it is may see its details.
      if (isShown && customerId === getState().customer.customerId) {
        lastOrder.remember({ orderId, basketId, customerId })
        return dispatch(showOrder({ orderId, basketId }))
      }
      if (isCurrent) dispatch(completeOrder())
      return dispatch(setNotice({ type: 'placed', orderId }))
    }
    if (outcome.type === 'unknown' && !isShown) dispatch(setNotice({ type: 'unconfirmed' }))
    return undefined
  }
