import { api } from '@/api/api'
import type { BasketSummary } from '@/api/contract/basket'
import { appInsightsApiLogger } from '@/api/logger'

export const basketApi = api.injectEndpoints({
  endpoints: (build) => ({
    getBasket: build.query<BasketSummary, string>({
      query: (basketId) => `/api/v1/basket/${encodeURIComponent(basketId)}/summary`,
      providesTags: ['Basket'],
      onQueryStarted: (basketId, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_GET_API_QUERY_STARTED', queryFulfilled, basketId),
    }),
  }),
})

export const { useGetBasketQuery: useGetBasketQueryBase, useLazyGetBasketQuery } = basketApi
