import type { AppDispatch, RootState } from '@/app/store'

import { paymentLedger } from './payment-ledger'
import { presentOutcome } from './present-outcome'
import { settleBasket } from './settle-payments'

/** Asks for the orders of all payments that this device may ask for, also those of guests who were here before. */
export const settleAll = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const payments = await paymentLedger.open(getState())
  for (const basketId of new Set(payments.map((payment) => payment.basketId))) {
    const outcome = await dispatch(settleBasket(basketId))
    // What is still unknown is told once: the app may have ended before it could be. A payment that has never arrived
    // is told of in the checkout, which leads on from there.
    const isNews =
      outcome?.type === 'unknown' && !outcome.mayPayAgain && outcome.payment && !outcome.payment.isTold
    if (isNews) await paymentLedger.noteOfBasket(basketId, { isTold: true })
    if (outcome?.type === 'paid' || outcome?.type === 'stranded' || isNews)
      dispatch(presentOutcome(basketId, outcome))
  }
}
