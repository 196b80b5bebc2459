import { asks, createdId, expectStatus, success, type Success } from '@/api/answers'
import type {
  CardPaymentRequest,
  OrderConfirmationSummary,
  PaymentResult,
  PaymentStatusResponse,
  PayPalCaptureBody,
  PayPalOrder,
  SavedCardPaymentBody,
} from '@/api/contract/checkout'
import { records } from '@/api/logger'
import { storeOf } from '@/features/basket/current-basket'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'

import { checkoutApi, noCheckout } from './checkout-api'
import { selectCheckoutId, setOrderId } from './checkout-slice'

export type SavedCardPaymentRequest = SavedCardPaymentBody & {
  /** Only tells what to fetch again; it isn't sent. */
  addedNewBillingAddressToCard: boolean
}

export const paymentApi = checkoutApi.injectEndpoints({
  endpoints: (build) => ({
    postPayment: build.mutation<PaymentResult, CardPaymentRequest>({
      query: (body) => ({ url: 'api/v1/payment/submit-payment', method: 'POST', body }),
      invalidatesTags: (_result, _error, { saveCardDetails }) =>
        saveCardDetails ? ['PaymentCards', 'Customer', 'Basket'] : ['Basket', 'Customer'],
    }),
    postSavedPayment: build.mutation<PaymentResult, SavedCardPaymentRequest>({
      query: ({ addedNewBillingAddressToCard: _, ...body }) => ({
        url: 'api/v1/payment/submit-saved-payment',
        method: 'POST',
        body,
      }),
      invalidatesTags: (_result, _error, { addedNewBillingAddressToCard }) =>
        addedNewBillingAddressToCard ? ['PaymentCards', 'Customer', 'Basket'] : ['Basket'],
    }),
    getPaymentStatus: build.query<PaymentStatusResponse, string>({
      query: (paymentId) => `api/v1/payments/${encodeURIComponent(paymentId)}/status`,
      onQueryStarted: records('CHECKOUT_API_GET_PAYMENT_STATUS', (paymentId) => paymentId),
    }),
    postPaypalOrder: build.mutation<PayPalOrder, { signifydSessionId?: string }>({
      queryFn: async ({ signifydSessionId }, queryApi, _options, send) => {
        const checkoutId = selectCheckoutId(storeOf(queryApi).getState())
        if (!checkoutId) return noCheckout
        const body = {
          checkoutId,
          returnUrl: PAYPAL_RETURN_URL,
          cancelUrl: PAYPAL_CANCEL_URL,
          signifydSessionId,
        }
        const answer = await send({ url: 'api/v1/paypal/orders/create', method: 'POST', body })
        const result = expectStatus(200, answer, (order) => order as PayPalOrder | null)
        if (result.error) return { error: result.error }
        // Without an order there is no page to approve it on.
        return result.data ? { data: result.data } : { error: { status: 200, data: null } }
      },
      invalidatesTags: ['Basket'],
      onQueryStarted: records('CHECKOUT_API_PAYPAL_CREATE_ORDER'),
    }),
    postPaypalCapturePayment: build.mutation<
      null,
      Omit<PayPalCaptureBody, 'checkoutId'> & { checkoutId: string | null }
    >({
      queryFn: async (body, _api, _options, send) => {
        if (!body.checkoutId) return noCheckout
        const url = 'api/v1/paypal/orders/capture-payment'
        return expectStatus(204, await send({ url, method: 'POST', body }), () => null)
      },
      onQueryStarted: records('CHECKOUT_API_PAYPAL_CAPTURE_PAYMENT', (capture) => capture),
    }),
    /** Of the current checkout, unless another one is named. */
    postCreateOrder: build.mutation<Success & { orderId: string | undefined }, string | void>({
      queryFn: async (named, queryApi, _options, send) => {
        const { dispatch, getState } = storeOf(queryApi)
        const checkoutId = named ?? selectCheckoutId(getState())
        if (!checkoutId) return noCheckout
        const answer = await send({ url: 'api/v1/orders', method: 'POST', body: { checkoutId } })
        const orderId = createdId(answer)
        if (orderId && selectCheckoutId(getState()) === checkoutId) dispatch(setOrderId(orderId))
        return expectStatus(201, answer, () => ({ ...success(), orderId }))
      },
      invalidatesTags: ['Orders', 'PetPlans', 'Customer', 'Stock'],
    }),
    getOrderSummary: build.query<OrderConfirmationSummary, string>({
      queryFn: asks({
        request: (orderId, _id, { auth }) =>
          `api/v1/${auth.authResult ? 'customers/me' : 'guests'}/orders/${encodeURIComponent(orderId)}/summary`,
        status: 200,
        read: (summary) => summary as OrderConfirmationSummary,
      }),
      onQueryStarted: records('CHECKOUT_API_GET_ORDER_CONFIRMATION_SUMMARY', (orderId) => orderId),
    }),
  }),
})

export const {
  usePostPaymentMutation,
  usePostSavedPaymentMutation,
  useGetPaymentStatusQuery,
  usePostPaypalOrderMutation,
  usePostPaypalCapturePaymentMutation,
  usePostCreateOrderMutation,
  useGetOrderSummaryQuery,
} = paymentApi
