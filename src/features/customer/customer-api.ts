import { createdId, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type { Customer } from '@/api/contract/customers'
import { stripUndefinedFromObject } from '@/api/guards'
import { appInsightsApiLogger } from '@/api/logger'

import { setCustomerEmail, setCustomerId, type VipBarcode } from './customer-slice'

/** The customer's id isn't sent: it keeps the results of different customers apart. */
type BarcodeRequest = { globalCustomerId?: string; width?: number; height?: number }

export const customerApi = api.injectEndpoints({
  endpoints: (build) => ({
    createCustomer: build.mutation<Success, { emailAddress: string }>({
      queryFn: async ({ emailAddress }, { dispatch }, _options, send) => {
        const answer = await send({ url: 'api/v1/customers', method: 'POST', body: { email: emailAddress } })
        if (answer.error) return { error: answer.error }
        const id = createdId(answer)
        if (id) {
          dispatch(setCustomerId(id))
          dispatch(setCustomerEmail(emailAddress))
        }
        return { data: success() }
      },
      onQueryStarted: ({ emailAddress }, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_CREATE_CUSTOMER', queryFulfilled, emailAddress),
    }),
    getCustomer: build.query<Customer, string>({
      query: () => '/api/v1/customers/me',
      providesTags: ['Customer'],
      onQueryStarted: (customerId, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_GET_CUSTOMER', queryFulfilled, customerId),
    }),
    /** The id of the customer's latest basket as plain text; empty when there is none. */
    getLatestBasket: build.query<string, void>({
      query: () => ({ url: 'api/v1/customers/me/basket/latest', responseHandler: 'text' }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_GET_LATEST_BASKET_QUERY_STARTED', queryFulfilled),
    }),
    getVipBarcode: build.query<VipBarcode, BarcodeRequest>({
      query: ({ width, height }) => ({
        url: 'api/v1/customers/me/vip-account/barcode',
        params: stripUndefinedFromObject({ width, height }),
      }),
      onQueryStarted: (request, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_GET_VIP_BARCODE', queryFulfilled, request),
    }),
    updateLastLoggedIn: build.mutation<{ isSuccess: true }, void>({
      queryFn: async (_, _api, _options, baseQuery) => {
        const { error, meta } = await baseQuery({
          url: 'api/v1/customers/me/last-logged-in',
          method: 'PATCH',
        })
        if (meta?.response?.status === 204) return { data: { isSuccess: true } }
        return { error: error ?? { status: 'CUSTOM_ERROR', error: 'Unexpected answer' } }
      },
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_UPDATE_LAST_LOGGED_IN', queryFulfilled),
    }),
  }),
})

export const {
  useCreateCustomerMutation,
  useGetCustomerQuery: useGetCustomerQueryBase,
  useLazyGetCustomerQuery,
  useGetLatestBasketQuery,
  useLazyGetLatestBasketQuery,
  useGetVipBarcodeQuery,
  useLazyGetVipBarcodeQuery,
  useUpdateLastLoggedInMutation,
} = customerApi
