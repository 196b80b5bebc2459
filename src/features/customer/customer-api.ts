import { asks, createdId, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type { Customer } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { stripUndefinedFromObject, withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { shopperChanged } from '@/api/sign-in/auth-slice'

import { selectCustomerEmail, setCustomerEmail, setCustomerId, type VipBarcode } from './customer-slice'
import { knownCustomer } from './place-of-customer'

/** Neither the customer's id nor the card's number is sent: they keep the results apart. */
type BarcodeRequest = { globalCustomerId?: string; vipNumber?: string; width?: number; height?: number }

const readRecord = (customer: Customer): WithLists<Customer> =>
  withLists(customer, 'phones', 'deliveryAddresses', 'billingAddresses', 'pets')

export const customerApi = api.injectEndpoints({
  endpoints: (build) => ({
    createCustomer: build.mutation<Success, { emailAddress: string; isCorrection?: boolean }>({
      queryFn: asks({
        request: ({ emailAddress }) => ({
          url: 'api/v1/customers',
          method: 'POST',
          body: { email: emailAddress },
        }),
        onAnswer: (answer, { argument: { emailAddress, isCorrection }, dispatch, getState }) => {
          const id = createdId(answer)
          if (answer.error || !id) return
          const former = selectCustomerEmail(getState())
          if (former && former !== emailAddress && !isCorrection) dispatch(shopperChanged())
          dispatch(setCustomerId(id))
          dispatch(setCustomerEmail(emailAddress))
        },
        read: success,
      }),
      onQueryStarted: records('CUSTOMER_API_CREATE_CUSTOMER'),
    }),
    getCustomer: build.query<WithLists<Customer>, string>({
      extraOptions: { knowsById: true },
      query: () => '/api/v1/customers/me',
      transformResponse: readRecord,
      providesTags: ['Customer'],
      onQueryStarted: records('CUSTOMER_API_GET_CUSTOMER'),
    }),
    /** The record at this moment, whatever is shown or being read: it completes a change to a part of it. */
    readCustomer: build.mutation<WithLists<Customer>, void>({
      queryFn: asks({
        needs: knownCustomer,
        // A browser has requests for one address wait for each other, unless nothing is to be stored.
        request: () => ({ url: 'api/v1/customers/me', cache: 'no-store' }),
        read: (customer) => readRecord(customer as Customer),
      }),
    }),
    deleteAccount: build.mutation<Success, void>({
      queryFn: asks({
        needs: knownCustomer,
        request: () => ({ url: 'api/v1/customers/me/request-account-deletion', method: 'POST' }),
        status: 201,
        read: success,
      }),
      onQueryStarted: records('CUSTOMER_API_DELETE_ACCOUNT'),
    }),
    /** The id of the customer's latest basket as plain text; empty when there is none. */
    getLatestBasket: build.query<string, void>({
      queryFn: asks({
        request: () => ({ url: 'api/v1/customers/me/basket/latest', responseHandler: 'text' }),
        none: '',
        read: (id) => id as string,
      }),
      onQueryStarted: records('CUSTOMER_API_GET_LATEST_BASKET_QUERY_STARTED'),
    }),
    getVipBarcode: build.query<VipBarcode, BarcodeRequest>({
      query: ({ width, height }) => ({
        url: 'api/v1/customers/me/vip-account/barcode',
        params: stripUndefinedFromObject({ width, height }),
      }),
      onQueryStarted: records('CUSTOMER_API_GET_VIP_BARCODE', ({ width, height }) => ({ width, height })),
    }),
    updateLastLoggedIn: build.mutation<Success, void>({
      queryFn: asks({
        request: () => ({ url: 'api/v1/customers/me/last-logged-in', method: 'PATCH' }),
        status: 204,
        read: success,
      }),
      onQueryStarted: records('CUSTOMER_API_UPDATE_LAST_LOGGED_IN'),
    }),
  }),
})

export const {
  useCreateCustomerMutation,
  useGetCustomerQuery: useGetCustomerQueryBase,
  useLazyGetCustomerQuery,
  useReadCustomerMutation,
  useDeleteAccountMutation,
  useGetLatestBasketQuery,
  useLazyGetLatestBasketQuery,
  useGetVipBarcodeQuery,
  useLazyGetVipBarcodeQuery,
  useUpdateLastLoggedInMutation,
} = customerApi
