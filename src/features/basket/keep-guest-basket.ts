import { fresh } from '@/api/api'
import type { AppDispatch, RootState } from '@/app/store'
import { beforeSignIn } from '@/features/customer/accept-sign-in'
import { lookForSignIn } from '@/features/customer/restore-sign-in'
import { tabMemory } from '@/platform/tab-memory'
import { otherTabs } from '@/platform/tabs'
import { startAppListening } from '@/store/listener'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { basketApi } from './basket-api'
import { setBasketId } from './basket-slice'
import { leaveIfGone } from './basket-summary-api'
import { findBasket, knowGuestPets } from './current-basket'
import { leaveBasketPaidElsewhere, offerBasket } from './guest-tabs'
import { lastOrder } from './last-order'
import { takenBasket } from './taken-basket'

const key = 'guest-basket'

const read = (basketId: string) => basketApi.endpoints.getBasket.initiate(basketId, fresh)

const restore = () => async (dispatch: AppDispatch) => {
  const basketId = tabMemory.read(key)
  if (!basketId) return
  // It was ordered here, which its shopper knows: nobody has to tell them that it is gone.
  if (lastOrder.isOf(basketId)) return tabMemory.write(key, null)
  dispatch(setBasketId(basketId))
  await dispatch(leaveIfGone(basketId))
  dispatch(knowGuestPets(basketId))
}

const guestBasketIn = ({ auth, basket, customer }: RootState) =>
  auth.authResult || customer.isMember ? null : basket.basketId

/** Once a guest has signed in, their basket is the customer's: the tabs that hold it can go on with it as the customer. */
const followSignIn = (basketId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (guestBasketIn(getState()) !== basketId || getState().payment.isPaying) return
  dispatch(lookForSignIn()).catch(logErrorToAppInsights)
}

/**
 * A guest who loads the page again keeps their basket, and the pets with a plan in it; other tabs share it. A customer's
 * own comes back with the sign-in.
 */
export const keepGuestBasket = (dispatch: AppDispatch) => {
  startAppListening({
    predicate: (_action, now, before) => guestBasketIn(now) !== guestBasketIn(before),
    effect: (_action, { getState }) => offerBasket(guestBasketIn(getState())),
  })
  beforeSignIn(leaveBasketPaidElsewhere)
  otherTabs.onSignIn((basketId) => dispatch(followSignIn(basketId)))
  void dispatch(restore())
  startAppListening({
    predicate: (_action, now, before) =>
      now.basket.basketId !== before.basket.basketId || now.auth.authResult !== before.auth.authResult,
    effect: async (_action, { getState, getOriginalState }) => {
      const { auth, basket, customer } = getState()
      const before = getOriginalState()
      tabMemory.write(key, auth.authResult ? null : basket.basketId)
      if (before.basket.basketId && before.basket.basketId !== basket.basketId) takenBasket.forget()
      if (!auth.authResult || !basket.basketId || before.auth.authResult) return
      takenBasket.remember(basket.basketId, customer.customerId)
      // Asked for with the sign-in, the basket becomes the customer's, at the customer's prices.
      const { isSuccess } = await dispatch(read(basket.basketId))
      if (!isSuccess) return
      otherTabs.announceSignIn(basket.basketId)
      // By now the shop may name it as their latest.
      await dispatch(findBasket())
    },
  })
}
