import { api } from '@/api/api'
import type { PetType } from '@/api/contract/customers'
import type { OrderHistoryResponse } from '@/api/contract/orders'
import { appInsightsApiLogger } from '@/api/logger'

export const accountApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetTypes: build.query<{ petTypes: PetType[] }, void>({
      query: () => '/api/v1/pets/pet-types',
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('ACCOUNT_API_GET_PET_TYPES', queryFulfilled),
    }),
    getOrderHistory: build.query<OrderHistoryResponse, void>({
      query: () => '/api/v1/orders/customers/me/history',
      providesTags: ['Orders'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('ACCOUNT_API_GET_ORDER_HISTORY', queryFulfilled),
    }),
  }),
})

export const { useGetOrderHistoryQuery, useGetPetTypesQuery, useLazyGetPetTypesQuery } = accountApi
