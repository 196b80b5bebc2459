import type { AppDispatch, RootState } from '@/app/store'
import { isOrderSeen, paymentLedger } from '@/features/basket/payment-ledger'

import { leaveStrandedBasket, presentOutcome } from './present-outcome'
import { settleBasket, type PaymentOutcome } from './settle-payments'

/** A reference is told until the shopper has closed its notice: where they look, and once in each tab. */
const mayTell = (reference: string | undefined, { global, payment }: RootState) =>
  reference !== undefined && global.appStatus === 'active' && !payment.shownReferences.includes(reference)

const isNews = (outcome: PaymentOutcome, wasSeen: boolean, state: RootState) => {
  if (outcome.type === 'paid') return !wasSeen || mayTell(outcome.otherReference, state)
  if (outcome.type === 'stranded') return !outcome.isTold && mayTell(outcome.reference, state)
  // A payment that has never arrived is told of in the checkout, which leads on from there.
  return outcome.type === 'unknown' && !outcome.mayPayAgain && outcome.payment && !outcome.payment.isTold
}

/** Asks for the orders of what was paid for, and tells what became of it. */
export const settleAll = (baskets: string[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
  for (const basketId of baskets) {
    // Each tab that waited for an order tells of it: the one that was quicker may lie behind the others.
    const [first] = await paymentLedger.ofBasket(basketId)
    const outcome = await dispatch(settleBasket(basketId))
    if (!outcome) continue
    if (isNews(outcome, isOrderSeen(first), getState())) {
      dispatch(presentOutcome(basketId, outcome))
      // What is still unknown is told once: the app may have ended before it could be.
      if (outcome.type === 'unknown' && outcome.payment) await paymentLedger.noteTold(outcome.payment)
    } else if (outcome.type === 'stranded') dispatch(leaveStrandedBasket(basketId))
  }
}
