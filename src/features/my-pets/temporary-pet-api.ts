import { asks, createdId, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type { CustomerPet, NewTemporaryPet } from '@/api/contract/customers'
import { records } from '@/api/logger'

import { addToTemporaryPetIdArray, setTemporaryGlobalPetId } from './guest-pets-slice'

const pathOf = (id: string) => `api/v1/pets/temporary/${encodeURIComponent(id)}`

/** The pets of guests. Their ids are held while the app runs, to be matched with the customer's own after sign-in. */
export const temporaryPetApi = api.injectEndpoints({
  endpoints: (build) => ({
    createTemporaryPet: build.mutation<Success & { globalPetId?: string | undefined }, NewTemporaryPet>({
      queryFn: asks({
        request: (body) => ({ url: 'api/v1/pets/temporary', method: 'POST', body }),
        onAnswer: (answer, { dispatch }) => {
          const id = createdId(answer)
          if (!id) return
          dispatch(addToTemporaryPetIdArray(id))
          dispatch(setTemporaryGlobalPetId(id))
        },
        status: 201,
        read: (_, answer) => ({ ...success(), globalPetId: createdId(answer) }),
      }),
      onQueryStarted: records('TEMPORARY_PET_API_CREATE_TEMPORARY_PET_MUTATION_STARTED'),
    }),
    getTemporaryPet: build.query<CustomerPet, string>({
      query: pathOf,
      onQueryStarted: records('TEMPORARY_PET_API_GET_TEMPORARY_PET_QUERY_STARTED', (id) => id),
    }),
    /** The pets with these ids, in their order; without those that can't be read. */
    getTemporaryPets: build.query<CustomerPet[], string[]>({
      queryFn: async (ids, _queryApi, _options, send) => {
        const answers = await Promise.all(ids.map(async (id) => send(pathOf(id))))
        const pets = answers.flatMap(({ data }) => (data ? [data as CustomerPet] : []))
        const failed = answers.find(({ error }) => error && error.status !== 404)?.error
        return failed && !pets.length ? { error: failed } : { data: pets }
      },
      onQueryStarted: records('TEMPORARY_PET_API_GET_TEMPORARY_PET_QUERY_STARTED', (ids) => ids),
    }),
  }),
})

export const { useCreateTemporaryPetMutation, useGetTemporaryPetsQuery } = temporaryPetApi
