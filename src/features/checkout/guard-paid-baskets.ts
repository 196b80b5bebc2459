import { guardRequests, heldBack } from '@/api/request-guard'
import type { AppDispatch } from '@/app/store'
import { isTaken } from '@/platform/lock'
import { startAppListening } from '@/store/listener'
import { storeOf } from '@/store/store-of'

import { payingLockOf, paymentLedger } from './payment-ledger'
import { setNotice } from './payment-slice'

/** The code that settles payments comes only when there is one to settle. */
const settle = (basketId: string) => async (dispatch: AppDispatch) => {
  const [{ isObstacle, settleBasket }, { presentOutcome }] = await Promise.all([
    import('./settle-payments'),
    import('./present-outcome'),
  ])
  const outcome = await dispatch(settleBasket(basketId))
  const isFree = !isObstacle(outcome) || (outcome.type === 'unknown' && outcome.mayPayAgain)
  if (!isFree) dispatch(presentOutcome(basketId, outcome))
  return isFree
}

const pause = 60_000

/** What was paid for is ordered as it was paid: until there is an order, the basket stays as it is. */
export const guardPaidBaskets = () => {
  guardRequests((changes, api) => {
    const { basket, checkout } = storeOf(api).getState()
    // A checkout's delivery is part of what is paid for.
    const basketId = changes === 'basket' ? basket.basketId : checkout.checkoutBasketId
    if (!basketId) return undefined
    return (async () => {
      if (await isTaken(payingLockOf(basketId))) {
        storeOf(api).dispatch(setNotice({ type: 'underWay' }))
        return heldBack
      }
      if (!(await paymentLedger.ofBasket(basketId)).length) return undefined
      const isFree = await storeOf(api).dispatch(settle(basketId))
      return isFree ? undefined : heldBack
    })()
  })

  // Whoever is here now, and however long it takes: what was taken becomes an order without being asked for.
  startAppListening({
    predicate: (_action, now, before) =>
      now.auth.hasInitialized !== before.auth.hasInitialized ||
      now.auth.authResult !== before.auth.authResult ||
      (before.payment.isPaying && !now.payment.isPaying),
    effect: async (_action, { dispatch, getState, cancelActiveListeners, delay }) => {
      cancelActiveListeners()
      // Without an end: a tab that is closed leaves its payments to the others.
      for (;;) {
        try {
          if ((await paymentLedger.open(getState())).length) {
            const { settleAll } = await import('./settle-all')
            await dispatch(settleAll())
          }
        } catch {
          // The code that settles may be out of reach, as the server is then. Both may be back by the next time.
        }
        await delay(pause)
      }
    },
  })
}
