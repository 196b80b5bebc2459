import { tabMemory } from '@/platform/tab-memory'
import type { AppDispatch } from '@/app/store'
import { startAppListening } from '@/store/listener'

import { basketApi } from './basket-api'
import { selectBasketId, setBasketId } from './basket-slice'

const key = 'guest-basket'

/** A guest who loads the page again keeps their basket. A customer's own comes back with the sign-in. */
export const keepGuestBasket = async (dispatch: AppDispatch) => {
  const kept = tabMemory.read(key)
  if (kept) dispatch(setBasketId(kept))
  startAppListening({
    predicate: (_action, now, before) =>
      now.basket.basketId !== before.basket.basketId || now.auth.authResult !== before.auth.authResult,
    effect: (_action, { getState }) => {
      const state = getState()
      tabMemory.write(key, state.auth.authResult ? null : selectBasketId(state))
    },
  })
  if (!kept) return

  const reading = dispatch(basketApi.endpoints.getBasket.initiate(kept, { subscribe: false }))
  const { error } = await reading
  const isGone = error && 'status' in error && error.status === 404
  // An order was made of it, or it was too old: the next product begins a new one.
  if (isGone) dispatch((_, getState) => selectBasketId(getState()) === kept && dispatch(setBasketId(null)))
}
