import type { BasketSummary } from '@/api/contract/basket'
import type { AppDispatch, RootState } from '@/app/store'
import { basketApi } from '@/features/basket/basket-api'
import { selectBasketId } from '@/features/basket/basket-slice'

import { setDeliveredGoods } from './checkout-slice'

/**
 * What decides how a basket can be delivered, when and for how much. Savings without a code come and go by themselves,
 * as with the way of delivery.
 */
export const goodsIn = ({ items, discounts }: BasketSummary) =>
  JSON.stringify([
    // The server may list the lines in another order each time.
    items
      .map(({ productId, quantity, productSubscriptionResponse: purchase }) =>
        [productId, quantity, purchase?.selectedFrequency].join(' '),
      )
      .sort(),
    discounts.flatMap(({ code }) => code ?? []).sort(),
  ])

/** The products in a basket, as it was last read. */
export const getProducts = (basketId: string) => (_dispatch: AppDispatch, getState: () => RootState) =>
  basketApi.endpoints.getBasket
    .select(basketId)(getState())
    .data?.items.map(({ productId }) => productId)

/** Of the current basket, as it is shown. */
export const selectGoods = (state: RootState) => {
  const basketId = selectBasketId(state)
  const basket = basketId ? basketApi.endpoints.getBasket.select(basketId)(state).data : undefined
  return basket && goodsIn(basket)
}

/** To be dispatched when the delivery step is done. */
export const noteDeliveredGoods = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(setDeliveredGoods(selectGoods(getState())))

/** The basket has changed since the delivery was chosen, whose price, date and stock may be wrong now. */
export const selectIsDeliveryOutdated = (state: RootState) => {
  const { checkoutProcessStep, deliveredGoods } = state.checkout
  const goods = selectGoods(state)
  return (
    checkoutProcessStep === 2 &&
    !state.payment.isPaying &&
    Boolean(deliveredGoods && goods && deliveredGoods !== goods)
  )
}
