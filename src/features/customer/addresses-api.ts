import { expectStatus, localFailure, success, type Success } from '@/api/answers'
import type { CustomerAddress } from '@/api/contract/customers'
import { appInsightsApiLogger } from '@/api/logger'
import type { RootState } from '@/app/store'

import { customerApi } from './customer-api'
import { selectCustomerId } from './customer-slice'

type AddressBody = Partial<Omit<CustomerAddress, 'id'>> & { isReusable?: boolean }
type AddressOfCustomer = { addressId: string; customerId: string }

export const noCustomer = localFailure('No customer id was found')

export const addressesApi = customerApi.injectEndpoints({
  endpoints: (build) => ({
    addDeliveryAddress: build.mutation<Success & { id: string }, AddressBody>({
      queryFn: async (body, { getState }, _options, send) => {
        if (!selectCustomerId(getState() as RootState)) return noCustomer
        const answer = await send({ url: 'api/v1/customers/me/delivery-addresses', method: 'PUT', body })
        return expectStatus(200, answer, (saved) => ({ ...success(), id: (saved as CustomerAddress).id }))
      },
      invalidatesTags: ['Customer'],
    }),
    editDeliveryAddress: build.mutation<Success, { addressId: string; updatedAddress: AddressBody }>({
      queryFn: async ({ addressId, updatedAddress }, { getState }, _options, send) => {
        if (!selectCustomerId(getState() as RootState)) return noCustomer
        const url = `api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}`
        return expectStatus(204, await send({ url, method: 'PATCH', body: updatedAddress }), success)
      },
      invalidatesTags: ['Customer'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_EDIT_ADDRESS_QUERY_STARTED', queryFulfilled),
    }),
    removeDeliveryAddress: build.mutation<unknown, AddressOfCustomer>({
      query: ({ addressId }) => ({
        url: `/api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}`,
        method: 'DELETE',
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: (request, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_REMOVE_DELIVERY_ADDRESS', queryFulfilled, request),
    }),
    postPrimaryAddress: build.mutation<unknown, AddressOfCustomer>({
      query: ({ addressId }) => ({
        url: `api/v1/customers/me/delivery-addresses/${encodeURIComponent(addressId)}/primary`,
        method: 'POST',
      }),
      invalidatesTags: ['Customer'],
      onQueryStarted: async ({ addressId, customerId }, { dispatch, queryFulfilled }) => {
        const change = dispatch(
          customerApi.util.updateQueryData('getCustomer', customerId, ({ deliveryAddresses }) => {
            const former = deliveryAddresses?.find(({ isPrimary }) => isPrimary)
            const chosen = deliveryAddresses?.find(({ id }) => id === addressId)
            if (!former || !chosen) return
            former.isPrimary = false
            chosen.isPrimary = true
          }),
        )
        await queryFulfilled.catch(change.undo)
      },
    }),
    addBillingAddress: build.mutation<CustomerAddress, AddressBody>({
      queryFn: async (body, { getState }, _options, send) => {
        if (!selectCustomerId(getState() as RootState)) return noCustomer
        const url = 'api/v1/customers/me/billing-addresses'
        const { data, error, meta } = await send({ url, method: 'PUT', body })
        if (data) return { data: data as CustomerAddress }
        return { error: error ?? { status: meta?.response?.status ?? 0, data } }
      },
      invalidatesTags: ['PaymentCards', 'Customer'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CUSTOMER_API_SAVE_BILLING_ADDRESS', queryFulfilled),
    }),
  }),
})

export const {
  useAddDeliveryAddressMutation,
  useEditDeliveryAddressMutation,
  useRemoveDeliveryAddressMutation,
  usePostPrimaryAddressMutation,
  useAddBillingAddressMutation,
} = addressesApi
