import { isAnyOf } from '@reduxjs/toolkit'

import { isRefused } from '@/api/guards'
import { startAppListening } from '@/store/listener'

import { basketApi } from './basket-api'
import { queueBasketChange } from './basket-queue'
import { selectBasketId } from './basket-slice'
import { leaveIfOver } from './current-basket'
import { finishSwitch, hasOpenSwitch } from './switch-purchase'

const { getBasket, updateBasketQuantity, removeItemFromBasket, updateDeliveryPreference } =
  basketApi.endpoints
const pause = 2000

/**
 * After an outage, what was left half done in the basket is finished. One that takes no changes since it was ordered on
 * another device is left.
 */
export const lookAfterBasket = () => {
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
  const isRefusedChange = isAnyOf(
    updateBasketQuantity.matchRejected,
    removeItemFromBasket.matchRejected,
    updateDeliveryPreference.matchRejected,
  )
  startAppListening({
    predicate: (action) => isRefusedChange(action) && isRefused(action.payload),
    effect: async (_action, { getState, dispatch }) => {
      const basketId = selectBasketId(getState())
      if (basketId) await queueBasketChange(() => dispatch(leaveIfOver(basketId)))
    },
  })
}
