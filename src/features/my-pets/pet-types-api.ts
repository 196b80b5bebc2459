import { api } from '@/api/api'
import type { PetType } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, withLists } from '@/api/guards'
import { records } from '@/api/logger'

export const petTypesApi = api.injectEndpoints({
  endpoints: (build) => ({
    getPetTypes: build.query<{ petTypes: WithLists<PetType>[] }, void>({
      query: () => '/api/v1/pets/pet-types',
      transformResponse: ({ petTypes }: { petTypes?: PetType[] }) => ({
        petTypes: complete(petTypes, 'globalPetTypeId', 'name').map((type) => withLists(type, 'breeds')),
      }),
      onQueryStarted: records('ACCOUNT_API_GET_PET_TYPES'),
    }),
  }),
})

export const { useGetPetTypesQuery, useLazyGetPetTypesQuery } = petTypesApi
