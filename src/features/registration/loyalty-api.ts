import { expectStatus } from '@/api/answers'
import { api } from '@/api/api'
import type { CharityList } from '@/api/contract/customers'
import { appInsightsApiLogger } from '@/api/logger'
import { noGlobalCustomer, requestArea } from '@/features/customer/request-area'

export const loyaltyApi = api.injectEndpoints({
  endpoints: (build) => ({
    getCharities: build.query<CharityList, void>({
      queryFn: async (_, { getState }, _options, send) => {
        const area = requestArea(getState())
        if (!area) return noGlobalCustomer
        const url =
          area === 'registrations' ? 'api/v1/registrations/charities' : 'api/v1/loyalty/charities/me'
        return expectStatus(200, await send(url), (body) => body as CharityList)
      },
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('LOYALTY_API_GET_CHARITIES', queryFulfilled),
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
