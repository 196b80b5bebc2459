import { guardRequests, heldBack } from '@/api/request-guard'
import type { AppDispatch, RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { basketSummaryApi } from '@/features/basket/basket-summary-api'
import { isOrderSeen, payingLockOf, paymentLedger } from '@/features/basket/payment-ledger'
import { isTaken } from '@/platform/lock'
import { completeOrder } from '@/store/complete-order'
import { startAppListening } from '@/store/listener'
import { storeOf } from '@/store/store-of'

import { setNotice } from './payment-slice'

/** The code that settles payments comes only when there is one to settle. */
const settle = (basketId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const [first] = await paymentLedger.ofBasket(basketId)
  const [{ isObstacle, settleBasket }, { presentOutcome }] = await Promise.all([
    import('./settle-payments'),
    import('./present-outcome'),
  ])
  const outcome = await dispatch(settleBasket(basketId))
  // Whoever left a bank's question isn't told to wait for an order: the change fails, as others do then.
  if (outcome?.type === 'left' && outcome.isUnconfirmed) return unconfirmed
  if (!isObstacle(outcome) || (outcome.type === 'unknown' && outcome.mayPayAgain)) return undefined
  const isKnown = outcome.type === 'paid' && isOrderSeen(first) && !outcome.otherReference
  if (!isKnown || getState().payment.isCheckoutShown) dispatch(presentOutcome(basketId, outcome))
  // Told once more beside the next goods, the order would seem to be theirs.
  else if (selectBasketId(getState()) === basketId) dispatch(completeOrder())
  return heldBack
}

/** Whether a question that was left has been answered elsewhere can't be read. */
const unconfirmed = { status: 'CUSTOM_ERROR', error: 'Nobody can say whether it was paid for' } as const

const pause = 60_000

/** Whether a basket's payments are to be asked for now: ever more rarely, the longer that was in vain. */
const takeTurns = () => {
  const asked = new Map<string, { first: number; last: number }>()
  return (basketId: string) => {
    const now = Date.now()
    const { first, last } = asked.get(basketId) ?? { first: now, last: 0 }
    const isDue = now - last >= (now - first) / 10
    if (isDue) asked.set(basketId, { first, last: now })
    return isDue
  }
}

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
      return storeOf(api).dispatch(settle(basketId))
    })()
  })

  // Whoever reads an ordered basket may find it empty, and the same goods in it the next time.
  startAppListening({
    matcher: basketSummaryApi.endpoints.getBasket.matchFulfilled,
    effect: ({ meta, payload }) => paymentLedger.noteContent(meta.arg.originalArgs, () => payload),
  })

  // Whoever is here now, and however long it takes: what was taken becomes an order without being asked for.
  startAppListening({
    predicate: (_action, now, before) =>
      now.auth.hasInitialized !== before.auth.hasInitialized ||
      now.auth.authResult !== before.auth.authResult ||
      (now.api.config.online && !before.api.config.online) ||
      (before.payment.isPaying && !now.payment.isPaying) ||
      // Whoever leaves while their order is being made is told of it where they go.
      (before.payment.isCheckoutShown && !now.payment.isCheckoutShown),
    effect: async (_action, { dispatch, getState, cancelActiveListeners, delay }) => {
      cancelActiveListeners()
      const isDue = takeTurns()
      // Without an end: a tab that is closed leaves its payments to the others.
      for (;;) {
        try {
          const open = await paymentLedger.open(getState())
          const due = [...new Set(open.map(({ basketId }) => basketId))].filter(isDue)
          if (due.length) {
            const { settleAll } = await import('./settle-all')
            await dispatch(settleAll(due))
          }
        } catch {
          // The code that settles may be out of reach, as the server is then. Both may be back by the next time.
        }
        await delay(pause)
      }
    },
  })
}
