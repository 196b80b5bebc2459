import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { PetType } from '@/api/contract/customers'
import type { OrderHistoryResponse } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { readOrderHistory } from '@/features/orders/read-order'

export const accountApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetTypes: build.query<{ petTypes: WithLists<PetType>[] }, void>({
      query: () => '/api/v1/pets/pet-types',
      transformResponse: ({ petTypes }: { petTypes?: PetType[] }) => ({
        petTypes: complete(petTypes, 'globalPetTypeId', 'name').map((type) => withLists(type, 'breeds')),
      }),
      onQueryStarted: records('ACCOUNT_API_GET_PET_TYPES'),
    }),
    getOrderHistory: build.query<ReturnType<typeof readOrderHistory>, void>({
      queryFn: asks({
        request: () => '/api/v1/orders/customers/me/history',
        none: {},
        read: (body) => readOrderHistory(body as OrderHistoryResponse),
      }),
      providesTags: ['Orders'],
      onQueryStarted: records('ACCOUNT_API_GET_ORDER_HISTORY'),
    }),
  }),
})

export const { useGetOrderHistoryQuery, useGetPetTypesQuery, useLazyGetPetTypesQuery } = accountApi
