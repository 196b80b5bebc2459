import { Platform } from 'react-native'

import { asks, success, type Success } from '@/api/answers'
import type { MarketingConsent } from '@/api/contract/customers'
import { records } from '@/api/logger'
import { customerApi } from '@/features/customer/customer-api'
import { replaceClubCard } from '@/features/customer/customer-slice'
import { onceTaken } from '@/features/customer/once-taken'
import { knownCustomer, placeOfCustomer } from '@/features/customer/place-of-customer'

/** The name and the postcode are those that the retailer knows the card by. */
type ClubCardDetails = { vipNumber: string; lastName: string; postcode: string }

const wallet = Platform.OS === 'ios' ? 'apple' : 'google'

/** Joining the loyalty club, what its members hear from it, and their card for the phone's wallet. */
export const clubApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    registerForVip: build.mutation<Success, void>({
      queryFn: asks({
        request: () => ({ url: 'api/v1/customers/me/register-for-vip', method: 'POST' }),
        status: 200,
        read: success,
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: records('CUSTOMER_API_REGISTER_FOR_VIP_MUTATION_STARTED'),
    }),
    updateMarketingConsents: build.mutation<Success, MarketingConsent>({
      extraOptions: { knowsById: true },
      queryFn: asks({
        needs: placeOfCustomer,
        request: (body, place) => ({ url: `api/v1/${place}/marketing-consents`, method: 'PATCH', body }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: records('CUSTOMER_API_UPDATE_MARKETING_CONSENTS_QUERY_STARTED'),
    }),
    /** Links another club card. The phone's wallet then needs that one's pass. */
    updateVipAccount: build.mutation<Success, ClubCardDetails>({
      queryFn: asks({
        needs: knownCustomer,
        request: (body) => ({ url: 'api/v1/customers/me/vip-account', method: 'PATCH', body }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: onceTaken(({ vipNumber }, customerId, dispatch) => {
        // The record first: whoever shows the card asks for the pass of the number that stands there.
        dispatch(
          customerApi.util.updateQueryData('getCustomer', customerId, (customer) => {
            customer.vipNumber = vipNumber
          }),
        )
        dispatch(replaceClubCard(vipNumber))
      }, 'CUSTOMER_API_UPDATE_VIP_NUMBER'),
    }),
    /** The customer slice keeps the pass. */
    getVipWalletPass: build.query<{ pass: string }, { vipNumber: string }>({
      query: ({ vipNumber }) => `api/v1/${wallet}/${wallet}-wallet/${encodeURIComponent(vipNumber)}`,
      onQueryStarted: records('CUSTOMER_API_GET_VIP_WALLETPASS'),
    }),
  }),
})

export const {
  useRegisterForVipMutation,
  useUpdateMarketingConsentsMutation,
  useUpdateVipAccountMutation,
  useLazyGetVipWalletPassQuery,
} = clubApi
