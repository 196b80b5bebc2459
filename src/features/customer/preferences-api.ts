import { asks, success, type Success } from '@/api/answers'
import type { CharityList } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'

import { customerApi } from './customer-api'
import { placeOfCustomer } from './place-of-customer'

/** The store and the charity that a member chose, and the charities to choose from. */
export const preferencesApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    updatePreferredPetCareCentre: build.mutation<Success, { petCareCentreId: string }>({
      extraOptions: { knowsById: true },
      queryFn: asks({
        needs: placeOfCustomer,
        request: (body, place) => ({ url: `api/v1/${place}/preferred-pet-care-centre`, method: 'PUT', body }),
        status: 204,
        read: success,
      }),
      // What failed here may still have been stored.
      invalidatesTags: ['Customer'],
      onQueryStarted: records('CUSTOMER_API_UPDATE_PREFERRED_PET_CARE_CENTRE_QUERY_STARTED'),
    }),
    getCharities: build.query<WithLists<CharityList>, void>({
      extraOptions: { knowsById: true },
      queryFn: asks({
        needs: placeOfCustomer,
        request: (_, place) =>
          place === 'registrations' ? 'api/v1/registrations/charities' : 'api/v1/loyalty/charities/me',
        status: 200,
        read: (body) => withLists(body as CharityList, 'charities'),
      }),
      onQueryStarted: records('LOYALTY_API_GET_CHARITIES'),
    }),
    updateCharity: build.mutation<Success, { charityId: string }>({
      extraOptions: { knowsById: true },
      queryFn: asks({
        needs: placeOfCustomer,
        request: (body, place) => ({
          url: `api/v1/${place}/${place === 'registrations' ? 'charities' : 'charity'}`,
          method: 'PATCH',
          body,
        }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Customer', 'CharityLifelineBanner'],
      onQueryStarted: records('CUSTOMER_API_UPDATE_CHARITY_QUERY_STARTED', (request) => request),
    }),
  }),
})

export const { useGetCharitiesQuery, useUpdatePreferredPetCareCentreMutation, useUpdateCharityMutation } =
  preferencesApi

export const useGetCharities = () => {
  const { data, isLoading, isError } = useGetCharitiesQuery()
  return {
    isLoadingCharities: isLoading,
    charities: data?.charities,
    charityDonationTotal: data?.charityDonationTotal,
    isError,
  }
}
