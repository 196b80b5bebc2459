import { createdId, expectStatus, success, type Success } from '@/api/answers'
import type { CustomerPet, NewPet } from '@/api/contract/customers'
import { appInsightsApiLogger } from '@/api/logger'

import { customerApi } from './customer-api'
import { noGlobalCustomer, requestArea } from './request-area'

/** The pets of the customer, or of the person who is signing up. */
export const petsApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    getPets: build.query<CustomerPet[], void>({
      queryFn: async (_, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        return expectStatus(
          200,
          await send(`api/v1/${area}/pets`),
          (body) => (body as { pets?: CustomerPet[] }).pets ?? [],
        )
      },
      providesTags: ['Pets'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_GET_PETS', queryFulfilled),
    }),
    registerPet: build.mutation<Success & { globalPetId?: string | undefined }, NewPet>({
      queryFn: async (body, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        const answer = await send({ url: `api/v1/${area}/pets`, method: 'POST', body })
        return expectStatus(201, answer, () => ({ ...success(), globalPetId: createdId(answer) }))
      },
      invalidatesTags: (result) => (result ? ['Pets', 'Customer'] : []),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_REGISTER_PET', queryFulfilled),
    }),
    setPetIsRescue: build.mutation<Success, { globalPetId: string; rescuedOrRehomed: boolean }>({
      queryFn: async ({ globalPetId, ...body }, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        const url = `api/v1/${area}/pets/${encodeURIComponent(globalPetId)}/rescued-or-rehomed`
        return expectStatus(204, await send({ url, method: 'PATCH', body }), success)
      },
      invalidatesTags: ['Pets'],
    }),
  }),
})

export const { useGetPetsQuery, useRegisterPetMutation, useSetPetIsRescueMutation } = petsApi
