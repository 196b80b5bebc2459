import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { CharityList } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { placeOfCustomer } from '@/features/customer/place-of-customer'

export const loyaltyApi = api.injectEndpoints({
  endpoints: (build) => ({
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
  }),
})

export const { useGetCharitiesQuery } = loyaltyApi

export const useGetCharities = () => {
  const { data, isLoading, isError } = useGetCharitiesQuery()
  return {
    isLoadingCharities: isLoading,
    charities: data?.charities,
    charityDonationTotal: data?.charityDonationTotal,
    isError,
  }
}
