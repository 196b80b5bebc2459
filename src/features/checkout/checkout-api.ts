import { asks, createdId, needed, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type {
  BillingAddressBody,
  CheckoutDeliveryMethod,
  DeliveryAddressBody,
  DeliveryDateBody,
  HomeDeliveryOptionsResponse,
  PersonalDetailsBody,
} from '@/api/contract/checkout'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { selectBasketId } from '@/features/basket/basket-slice'
import { setClickAndCollectSelectedStore, setDeliveryMethod } from '@/store/choose-delivery'
import { storeOf } from '@/store/store-of'

import { getCheckoutMapper, type CheckoutSummary } from './checkout-mappers'
import { selectCheckoutId, setCheckoutBasketId, setCheckoutId, type SelectedStore } from './checkout-slice'
import { whenCheckoutIsResumed } from './keep-checkout'

type WithCheckout<Body> = Body & { checkoutId: string }
type AddressChoice = { checkoutId: string; addressId: string }

const pathOf = (checkoutId: string, rest = '') =>
  `api/v1/checkout/${encodeURIComponent(checkoutId)}${rest && `/${rest}`}`

export const noCheckout = 'No checkoutId was found'
export const currentCheckout = needed(selectCheckoutId, noCheckout)

export const checkoutApi = api.injectEndpoints({
  endpoints: (build) => ({
    createCheckout: build.mutation<Success, void>({
      extraOptions: { changes: 'basket' },
      queryFn: async (_, queryApi, _options, send) => {
        const { dispatch, getState } = storeOf(queryApi)
        await whenCheckoutIsResumed()
        const body = {
          basketId: selectBasketId(getState()),
          globalCustomerId: getState().customer.customerId,
        }
        const answer = await send({ url: 'api/v1/checkout', method: 'POST', body })
        if (answer.error) return { error: answer.error }
        const id = createdId(answer)
        if (id) {
          dispatch(setCheckoutId(id))
          dispatch(setCheckoutBasketId(body.basketId))
        }
        return { data: success() }
      },
    }),
    getCheckout: build.query<CheckoutSummary, string>({
      query: (checkoutId) => pathOf(checkoutId),
      transformResponse: getCheckoutMapper,
      providesTags: ['Checkout'],
      onQueryStarted: records('CHECKOUT_API_GET_CHECKOUT'),
    }),
    getHomeDeliveryOptions: build.mutation<
      WithLists<HomeDeliveryOptionsResponse>,
      WithCheckout<{ postcode: string }>
    >({
      queryFn: asks({
        request: ({ checkoutId, postcode }) => ({
          url: pathOf(checkoutId, 'home-delivery-options'),
          params: { postcode },
        }),
        status: 200,
        read: (body) => withLists(body as HomeDeliveryOptionsResponse, 'homeDeliveryOptionDetails'),
      }),
      onQueryStarted: records('DELIVERY_PROMISE_API_QUERY_STARTED'),
    }),
    saveCollectionPersonalDetails: build.mutation<Success, PersonalDetailsBody>({
      extraOptions: { changes: 'checkout' },
      queryFn: asks({
        needs: needed(selectCheckoutId, 'No checkoutId found'),
        request: (body, checkoutId) => ({
          url: pathOf(checkoutId, 'click-and-collect-personal-details'),
          method: 'PATCH',
          body,
        }),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Checkout'],
    }),
    saveAddressDetails: build.mutation<unknown, WithCheckout<DeliveryAddressBody>>({
      extraOptions: { changes: 'checkout' },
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
      extraOptions: { changes: 'checkout' },
      queryFn: asks({
        needs: currentCheckout,
        request: (deliveryMethod, checkoutId) => ({
          url: pathOf(checkoutId, 'delivery-method'),
          method: 'PATCH',
          body: { deliveryMethod },
        }),
        // The step shows the chosen method even when it couldn't be saved.
        onAnswer: (_, { argument, dispatch }) => dispatch(setDeliveryMethod(argument)),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Checkout', 'Basket'],
    }),
    saveDeliveryDate: build.mutation<Success, DeliveryDateBody>({
      extraOptions: { changes: 'checkout' },
      queryFn: asks({
        needs: currentCheckout,
        request: (body, checkoutId) => ({ url: pathOf(checkoutId, 'delivery-date'), method: 'PATCH', body }),
        // Has the server work out the checkout's prices anew.
        onAnswer: (_, { id, send }) => send(pathOf(id)),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Checkout'],
    }),
    patchSelectedStore: build.mutation<Success, SelectedStore>({
      extraOptions: { changes: 'checkout' },
      queryFn: asks({
        needs: currentCheckout,
        request: ({ locationId }, checkoutId) => ({
          url: pathOf(checkoutId, 'selected-store'),
          method: 'PATCH',
          body: { storeId: locationId },
        }),
        onAnswer: (_, { argument, dispatch }) => dispatch(setClickAndCollectSelectedStore(argument)),
        status: 204,
        read: success,
      }),
      invalidatesTags: ['Basket'],
    }),
    patchSelectedAddress: build.mutation<unknown, AddressChoice>({
      extraOptions: { changes: 'checkout' },
      query: ({ checkoutId, addressId }) => ({
        url: pathOf(checkoutId, `delivery-address/${encodeURIComponent(addressId)}`),
        method: 'PATCH',
      }),
      invalidatesTags: ['Checkout'],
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
  useGetHomeDeliveryOptionsMutation,
  useSaveCollectionPersonalDetailsMutation,
  useSaveAddressDetailsMutation,
  useSaveBillingAddressDetailsMutation,
  useSaveDeliveryMethodMutation,
  useSaveDeliveryDateMutation,
  usePatchSelectedStoreMutation,
  usePatchSelectedAddressMutation,
  usePatchSelectedBillingAddressMutation,
} = checkoutApi
