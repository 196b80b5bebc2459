import { expectStatus, success, type Success } from '@/api/answers'
import { appInsightsApiLogger } from '@/api/logger'

import { customerApi } from './customer-api'
import { noGlobalCustomer, requestArea } from './request-area'

/** The store and the charity that a member chose. */
export const preferencesApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    updatePreferredPetCareCentre: build.mutation<Success, { petCareCentreId: string }>({
      queryFn: async (body, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        const url = `api/v1/${area}/preferred-pet-care-centre`
        return expectStatus(204, await send({ url, method: 'PUT', body }), success)
      },
      invalidatesTags: (result) => (result ? ['Customer'] : []),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_UPDATE_PREFERRED_PET_CARE_CENTRE_QUERY_STARTED', queryFulfilled),
    }),
    updateCharity: build.mutation<Success, { charityId: string }>({
      queryFn: async (body, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        const url = `api/v1/${area}/${area === 'registrations' ? 'charities' : 'charity'}`
        return expectStatus(204, await send({ url, method: 'PATCH', body }), success)
      },
      invalidatesTags: (result) => (result ? ['Customer', 'CharityLifelineBanner'] : []),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_UPDATE_CHARITY_QUERY_STARTED', queryFulfilled),
    }),
  }),
})

export const { useUpdatePreferredPetCareCentreMutation, useUpdateCharityMutation } = preferencesApi
