import type { FetchArgs } from '@reduxjs/toolkit/query'

import { localFailure } from '@/api/answers'
import { guardRequests } from '@/api/request-guard'
import type { AppDispatch, RootState } from '@/app/store'
import { storeOf } from '@/features/basket/current-basket'
import { isTaken } from '@/platform/lock'
import { startAppListening } from '@/store/listener'

import { setNotice } from './payment-slice'
import type { PaymentOutcome } from './settle-payment'
import { payingLockOf, unsettledPayments } from './unsettled-payment'

/** The basket that a request changes, or begins a checkout for. */
const basketChangedBy = ({ url, body }: Pick<FetchArgs, 'url' | 'body'>) => {
  if (url === 'api/v1/checkout') return (body as { basketId: string | null }).basketId ?? undefined
  const id = /^api\/v1\/basket\/([^/]+)\/./.exec(url)?.[1]
  return id && decodeURIComponent(id)
}

/** The code that settles payments comes only when there is one to settle. */
const settle = (basketId: string, told?: PaymentOutcome['type'][]) => async (dispatch: AppDispatch) => {
  const [{ settleBasket }, { presentOutcome }] = await Promise.all([
    import('./settle-basket'),
    import('./present-outcome'),
  ])
  const outcome = await dispatch(settleBasket(basketId))
  if (outcome && (!told || told.includes(outcome.type))) dispatch(presentOutcome(basketId, outcome))
  return outcome?.type
}

/** Whose orders can be asked for: a customer's only once they are signed in. */
const customerIn = ({ auth, customer }: RootState) =>
  auth.authResult || auth.hasInitialized ? customer.customerId : null

/** What was paid for is ordered as it was paid: until there is an order, the basket stays as it is. */
export const guardPaidBaskets = (dispatch: AppDispatch) => {
  guardRequests((change, api) => {
    const basketId = basketChangedBy(change)
    if (!basketId) return undefined
    return (async () => {
      if (await isTaken(payingLockOf(basketId))) {
        storeOf(api).dispatch(setNotice({ type: 'underWay' }))
        return localFailure('The basket is being paid for').error
      }
      if (!(await unsettledPayments.ofBasket(basketId))) return undefined
      const outcome = await storeOf(api).dispatch(settle(basketId))
      return outcome === 'unknown' ? localFailure('The basket may have been paid for').error : undefined
    })()
  })

  // A customer who comes back after a lost answer gets their order without asking for it.
  startAppListening({
    predicate: (_action, now, before) => customerIn(now) !== null && customerIn(now) !== customerIn(before),
    effect: async (_action, { getState }) => {
      const payments = await unsettledPayments.ofCustomer(getState().customer.customerId)
      // While it fails there is nothing to tell.
      for (const { basketId } of payments) if (basketId) await dispatch(settle(basketId, ['paid']))
    },
  })
}
