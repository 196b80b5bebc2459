import { Platform } from 'react-native'

import { expectStatus, success, type Success } from '@/api/answers'
import type { MarketingConsent } from '@/api/contract/customers'
import { appInsightsApiLogger } from '@/api/logger'
import type { RootState } from '@/app/store'

import { noCustomer } from './addresses-api'
import { customerApi } from './customer-api'
import { selectCustomerId } from './customer-slice'

const wallet = Platform.OS === 'ios' ? 'apple' : 'google'

/** Joining the loyalty club, what its members hear from it, and their card for the phone's wallet. */
export const clubApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    registerForVip: build.mutation<Success, void>({
      queryFn: async (_, _api, _options, send) =>
        expectStatus(
          200,
          await send({ url: 'api/v1/customers/me/register-for-vip', method: 'POST' }),
          success,
        ),
      invalidatesTags: ['Customer'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_REGISTER_FOR_VIP_MUTATION_STARTED', queryFulfilled),
    }),
    updateMarketingConsents: build.mutation<Success, MarketingConsent>({
      queryFn: async (body, { getState }, _options, send) => {
        const state = getState() as RootState
        const isSignedIn = Boolean(state.auth.authResult?.accessToken)
        if (isSignedIn && !selectCustomerId(state)) return noCustomer
        const url = `api/v1/${isSignedIn ? 'customers/me' : 'registrations'}/marketing-consents`
        return expectStatus(204, await send({ url, method: 'PATCH', body }), success)
      },
      invalidatesTags: ['Customer'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_UPDATE_MARKETING_CONSENTS_QUERY_STARTED', queryFulfilled),
    }),
    /** The customer slice keeps the pass. */
    getVipWalletPass: build.query<{ pass: string }, { vipNumber: string }>({
      query: ({ vipNumber }) => `api/v1/${wallet}/${wallet}-wallet/${encodeURIComponent(vipNumber)}`,
      onQueryStarted: (request, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_GET_VIP_WALLETPASS', queryFulfilled, request),
    }),
  }),
})

export const { useRegisterForVipMutation, useUpdateMarketingConsentsMutation, useLazyGetVipWalletPassQuery } =
  clubApi
