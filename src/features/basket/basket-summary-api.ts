import { asks, needed } from '@/api/answers'
import { api, fresh } from '@/api/api'
import type { BasketLine, BasketSummary } from '@/api/contract/basket'
import type { WithLists } from '@/api/contract/with-lists'
import { isOver, onlyNew, withLists } from '@/api/guards'
import { records } from '@/api/logger'
import type { AppDispatch } from '@/app/store'
import type { StoreApi } from '@/store/store-of'

import { basketMapper } from './basket-mappers'
import { leaveGoneBasket, selectBasketId, setBasketCount } from './basket-slice'

export const pathOf = (basketId: string, rest: string) =>
  `api/v1/basket/${encodeURIComponent(basketId)}/${rest}`

const readSummary = (summary: BasketSummary): WithLists<BasketSummary> =>
  withLists(basketMapper(summary), 'items', 'discounts', 'clickAndCollectWarnings', 'homeDeliveryWarnings')

export const currentBasket = needed(selectBasketId, 'No basketId was found')

/** Proves changes: the basket as it is at this moment. What is shown stays as it is. */
export const askBasket = asks({
  needs: currentBasket,
  request: (_: unknown, basketId) => pathOf(basketId, 'summary'),
  read: (summary) => readSummary(summary as BasketSummary),
})

/** The part of `basketApi` that its own changes use, and so can't take from there. */
export const basketSummaryApi = api.injectEndpoints({
  endpoints: (build) => ({
    getBasket: build.query<WithLists<BasketSummary>, string>({
      query: (basketId) => pathOf(basketId, 'summary'),
      transformResponse: readSummary,
      providesTags: ['Basket'],
      onQueryStarted: records('BASKET_GET_API_QUERY_STARTED', (basketId) => basketId),
    }),
    /** Asks for a line as it is. */
    confirmLine: build.mutation<unknown, { basketId: string; line: BasketLine }>({
      extraOptions: { changes: 'basket' },
      query: ({ basketId, line: { basketItemId, productId, quantity } }) => ({
        url: pathOf(basketId, `items/${encodeURIComponent(basketItemId)}/basket-item-quantity`),
        method: 'PATCH',
        body: { quantity, productId },
      }),
    }),
  }),
})

/** The basket as it is now. A reading that is under way may have begun before the last change, so it doesn't count. */
export const readBasketNow = (basketId: string) => async (dispatch: AppDispatch) => {
  await dispatch(basketSummaryApi.util.getRunningQueryThunk('getBasket', basketId))
  return onlyNew(await dispatch(basketSummaryApi.endpoints.getBasket.initiate(basketId, fresh)))
}

/** The pets that a plan in the basket is for, each once. */
export const petsWithPlan = (basket?: BasketSummary) => [
  ...new Set(
    basket?.items.flatMap(
      ({ productSubscriptionResponse: plan }) => plan?.subscriptionMetadata?.globalPetId ?? [],
    ),
  ),
]

/** Leaves the basket if the shop has it no longer, which the basket's page then tells. Gives whether it was so. */
export const leaveIfGone = (basketId: string) => async (dispatch: AppDispatch) => {
  const isGone = isOver((await dispatch(readBasketNow(basketId))).error)
  if (isGone) dispatch(leaveGoneBasket(basketId))
  return isGone
}

/** The basket may have been left (a sign-out, a finished order) while its answer was on the way. */
export const storeCount = ({ dispatch, getState }: StoreApi, basketId: string, count: number) => {
  if (selectBasketId(getState()) !== basketId) return
  dispatch(setBasketCount(count))
  // The header counts along before the basket has been fetched again.
  dispatch(
    basketSummaryApi.util.updateQueryData('getBasket', basketId, (summary) => {
      summary.count = count
    }),
  )
}
