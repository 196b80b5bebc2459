import { isAnyOf } from '@reduxjs/toolkit'

import { startAppListening } from '@/store/listener'

import { basketApi } from './basket-api'
import { queueBasketChange } from './basket-queue'
import { selectBasketId } from './basket-slice'
import { isGone, readBasketNow } from './basket-summary-api'
import { finishSwitch, hasOpenSwitch } from './switch-purchase'

const { getBasket } = basketApi.endpoints
const pause = 2000

/** After an outage the basket is read again, and what was left half done in it is finished. */
export const lookAfterBasket = () =>
  startAppListening({
    matcher: isAnyOf(getBasket.matchFulfilled, getBasket.matchRejected),
    effect: async (_action, { getState, dispatch, delay, cancelActiveListeners }) => {
      cancelActiveListeners()
      await delay(pause)
      const basketId = selectBasketId(getState())
      if (!basketId) return
      const { data, error } = getBasket.select(basketId)(getState())
      if (hasOpenSwitch(basketId)) {
        await queueBasketChange(() => dispatch(finishSwitch()))
        dispatch(basketApi.util.invalidateTags(['Checkout']))
      } else if (data && error && !isGone(error)) await dispatch(readBasketNow(basketId))
    },
  })
