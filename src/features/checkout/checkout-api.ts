import { createdId, expectStatus, localFailure, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type {
  BillingAddressBody,
  CheckoutDeliveryMethod,
  DeliveryAddressBody,
  DeliveryDateBody,
  HomeDeliveryOptionsResponse,
  LookupAddress,
  PersonalDetailsBody,
} from '@/api/contract/checkout'
import { appInsightsApiLogger } from '@/api/logger'
import { selectBasketId } from '@/features/basket/basket-slice'
import { storeOf } from '@/features/basket/current-basket'

import { getAddressesMapper, getAddressMapper, getCheckoutMapper } from './checkout-mappers'
import type { AddressLookupOption, CheckoutSummary } from './checkout-mappers'
import {
  selectCheckoutId,
  setCheckoutId,
  setClickAndCollectSelectedStore,
  setDeliveryMethod,
} from './checkout-slice'
import type { SelectedStore } from './checkout-slice'

type WithCheckout<Body> = Body & { checkoutId: string }
type AddressChoice = { checkoutId: string; addressId: string }

const pathOf = (checkoutId: string, rest = '') =>
  `api/v1/checkout/${encodeURIComponent(checkoutId)}${rest && `/${rest}`}`

export const noCheckout = localFailure('No checkoutId was found')

export const checkoutApi = api.injectEndpoints({
  endpoints: (build) => ({
    createCheckout: build.mutation<Success, void>({
      queryFn: async (_, queryApi, _options, send) => {
        const { dispatch, getState } = storeOf(queryApi)
        const body = {
          basketId: selectBasketId(getState()),
          globalCustomerId: getState().customer.customerId,
        }
        const answer = await send({ url: 'api/v1/checkout', method: 'POST', body })
        if (answer.error) return { error: answer.error }
        const id = createdId(answer)
        if (id) dispatch(setCheckoutId(id))
        return { data: success() }
      },
    }),
    getCheckout: build.query<CheckoutSummary, string>({
      query: (checkoutId) => pathOf(checkoutId),
      transformResponse: getCheckoutMapper,
      providesTags: ['Checkout'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('CHECKOUT_API_GET_CHECKOUT', queryFulfilled),
    }),
    getAddresses: build.query<AddressLookupOption[], string>({
      query: (postcode) => ({ url: 'api/v1/addresses', params: { postcode: postcode.toUpperCase() } }),
      transformResponse: getAddressesMapper,
      onQueryStarted: (postcode, { queryFulfilled }) =>
        appInsightsApiLogger('CHECKOUT_API_GET_ADDRESSES', queryFulfilled, postcode),
    }),
    getAddress: build.query<LookupAddress, string>({
      query: (addressId) => `api/v1/addresses/${encodeURIComponent(addressId)}`,
      transformResponse: getAddressMapper,
      onQueryStarted: (addressId, { queryFulfilled }) =>
        appInsightsApiLogger('CHECKOUT_API_GET_ADDRESS', queryFulfilled, addressId),
    }),
    getHomeDeliveryOptions: build.mutation<HomeDeliveryOptionsResponse, WithCheckout<{ postcode: string }>>({
      queryFn: async ({ checkoutId, postcode }, _api, _options, send) => {
        const url = pathOf(checkoutId, 'home-delivery-options')
        const answer = await send({ url, params: { postcode } })
        return expectStatus(200, answer, (body) => body as HomeDeliveryOptionsResponse)
      },
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('DELIVERY_PROMISE_API_QUERY_STARTED', queryFulfilled),
    }),
    savePersonalDetails: build.mutation<Success, PersonalDetailsBody>({
      queryFn: async (body, queryApi, _options, send) => {
        const { auth, customer } = storeOf(queryApi).getState()
        if (!customer.customerId && !auth.authResult?.account.claims.extension_GlobalCustomerId)
          return localFailure('No customerId found')
        const url = 'api/v1/customers/me/personal-details'
        return expectStatus(204, await send({ url, method: 'PUT', body }), success)
      },
      invalidatesTags: ['Customer'],
    }),
    saveCollectionPersonalDetails: build.mutation<Success, PersonalDetailsBody>({
      queryFn: async (body, queryApi, _options, send) => {
        const checkoutId = selectCheckoutId(storeOf(queryApi).getState())
        if (!checkoutId) return localFailure('No checkoutId found')
        const url = pathOf(checkoutId, 'click-and-collect-personal-details')
        return expectStatus(204, await send({ url, method: 'PATCH', body }), success)
      },
      invalidatesTags: ['Checkout'],
    }),
    saveAddressDetails: build.mutation<unknown, WithCheckout<DeliveryAddressBody>>({
      query: ({ checkoutId, ...body }) => ({
        url: pathOf(checkoutId, 'delivery-address'),
        method: 'PATCH',
        body,
      }),
      invalidatesTags: (_result, _error, { isReusable }) =>
        isReusable ? ['Checkout', 'Customer'] : ['Checkout'],
    }),
    saveBillingAddressDetails: build.mutation<unknown, WithCheckout<BillingAddressBody>>({
      query: ({ checkoutId, ...body }) => ({
        url: pathOf(checkoutId, 'billing-address'),
        method: 'PATCH',
        body,
      }),
    }),
    saveDeliveryMethod: build.mutation<Success, CheckoutDeliveryMethod>({
      queryFn: async (deliveryMethod, queryApi, _options, send) => {
        const { dispatch, getState } = storeOf(queryApi)
        const checkoutId = selectCheckoutId(getState())
        if (!checkoutId) return noCheckout
        const url = pathOf(checkoutId, 'delivery-method')
        const answer = await send({ url, method: 'PATCH', body: { deliveryMethod } })
        // The step shows the chosen method even when it couldn't be saved.
        dispatch(setDeliveryMethod(deliveryMethod))
        return expectStatus(204, answer, success)
      },
      invalidatesTags: ['Checkout', 'Basket'],
    }),
    saveDeliveryDate: build.mutation<Success, DeliveryDateBody>({
      queryFn: async (body, queryApi, _options, send) => {
        const checkoutId = selectCheckoutId(storeOf(queryApi).getState())
        if (!checkoutId) return noCheckout
        const answer = await send({ url: pathOf(checkoutId, 'delivery-date'), method: 'PATCH', body })
        // Has the server work out the checkout's prices anew.
        await send(pathOf(checkoutId))
        return expectStatus(204, answer, success)
      },
      invalidatesTags: ['Checkout'],
    }),
    patchSelectedStore: build.mutation<Success, SelectedStore>({
      queryFn: async (store, queryApi, _options, send) => {
        const { dispatch, getState } = storeOf(queryApi)
        const checkoutId = selectCheckoutId(getState())
        if (!checkoutId) return noCheckout
        const url = pathOf(checkoutId, 'selected-store')
        const answer = await send({ url, method: 'PATCH', body: { storeId: store.locationId } })
        dispatch(setClickAndCollectSelectedStore(store))
        return expectStatus(204, answer, success)
      },
      invalidatesTags: ['Basket'],
    }),
    patchSelectedAddress: build.mutation<unknown, AddressChoice>({
      query: ({ checkoutId, addressId }) => ({
        url: pathOf(checkoutId, `delivery-address/${encodeURIComponent(addressId)}`),
        method: 'PATCH',
      }),
    }),
    patchSelectedBillingAddress: build.mutation<unknown, AddressChoice>({
      query: ({ checkoutId, addressId }) => ({
        url: pathOf(checkoutId, `billing-address/${encodeURIComponent(addressId)}`),
        method: 'PATCH',
      }),
      invalidatesTags: ['Customer'],
    }),
  }),
})

export const {
  useCreateCheckoutMutation,
  useGetCheckoutQuery,
  useLazyGetCheckoutQuery,
  useLazyGetAddressesQuery,
  useLazyGetAddressQuery,
  useGetHomeDeliveryOptionsMutation,
  useSavePersonalDetailsMutation,
  useSaveCollectionPersonalDetailsMutation,
  useSaveAddressDetailsMutation,
  useSaveBillingAddressDetailsMutation,
  useSaveDeliveryMethodMutation,
  useSaveDeliveryDateMutation,
  usePatchSelectedStoreMutation,
  usePatchSelectedAddressMutation,
  usePatchSelectedBillingAddressMutation,
} = checkoutApi
