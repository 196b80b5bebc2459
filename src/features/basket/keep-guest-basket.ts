import { fresh } from '@/api/api'
import type { AppDispatch, RootState } from '@/app/store'
import { addToTemporaryPetIdArray } from '@/features/customer/registration-slice'
import { tabMemory } from '@/platform/tab-memory'
import { startAppListening } from '@/store/listener'

import { basketApi } from './basket-api'
import { setBasketId } from './basket-slice'
import { leaveIfGone, petsWithPlan } from './basket-summary-api'

const key = 'guest-basket'

const read = (basketId: string) => basketApi.endpoints.getBasket.initiate(basketId, fresh)

const restore = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const basketId = tabMemory.read(key)
  if (!basketId) return
  dispatch(setBasketId(basketId))
  await dispatch(leaveIfGone(basketId))
  if (getState().customer.isMember) return
  const { data } = basketApi.endpoints.getBasket.select(basketId)(getState())
  for (const petId of petsWithPlan(data)) dispatch(addToTemporaryPetIdArray(petId))
}

/**
 * A guest who loads the page again keeps their basket, and the pets with a plan in it. A customer's own comes back with
 * the sign-in.
 */
export const keepGuestBasket = (dispatch: AppDispatch) => {
  void dispatch(restore())
  startAppListening({
    predicate: (_action, now, before) =>
      now.basket.basketId !== before.basket.basketId || now.auth.authResult !== before.auth.authResult,
    effect: async (_action, { getState, getOriginalState }) => {
      const { auth, basket } = getState()
      if (!auth.authResult || !basket.basketId) return tabMemory.write(key, basket.basketId)
      if (getOriginalState().auth.authResult) return
      // Asked for with the sign-in, the basket becomes the customer's, at the customer's prices.
      const { isSuccess } = await dispatch(read(basket.basketId))
      if (isSuccess) tabMemory.write(key, null)
    },
  })
}
