import { isAnyOf } from '@reduxjs/toolkit'

import { startAppListening } from '@/store/listener'

import { basketApi } from './basket-api'
import { queueBasketChange } from './basket-queue'
import { selectBasketId } from './basket-slice'
import { finishSwitch, hasOpenSwitch } from './switch-purchase'

const { getBasket } = basketApi.endpoints
const pause = 2000

/** After an outage, what was left half done in the basket is finished. */
export const lookAfterBasket = () =>
  startAppListening({
    matcher: isAnyOf(getBasket.matchFulfilled, getBasket.matchRejected),
    effect: async (_action, { getState, dispatch, delay, cancelActiveListeners }) => {
      cancelActiveListeners()
      await delay(pause)
      const basketId = selectBasketId(getState())
      if (!hasOpenSwitch(basketId)) return
      await queueBasketChange(() => dispatch(finishSwitch()))
      dispatch(basketApi.util.invalidateTags(['Checkout']))
    },
  })
