import { api } from '@/api/api'
import type { PetType } from '@/api/contract/customers'
import { appInsightsApiLogger } from '@/api/logger'

export const accountApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetTypes: build.query<{ petTypes: PetType[] }, void>({
      query: () => '/api/v1/pets/pet-types',
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('ACCOUNT_API_GET_PET_TYPES', queryFulfilled),
    }),
  }),
})

export const { useGetPetTypesQuery, useLazyGetPetTypesQuery } = accountApi
