import { asks, createdId, needed, success, type Success } from '@/api/answers'
import type {
  CardPaymentRequest,
  OrderConfirmationSummary,
  PaymentResult,
  PaymentStatusResponse,
  PayPalCaptureBody,
  PayPalOrder,
  SavedCardPaymentBody,
} from '@/api/contract/checkout'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'

import { checkoutApi, currentCheckout, noCheckout } from './checkout-api'
import { selectCheckoutId, setOrderId } from './checkout-slice'

export type SavedCardPaymentRequest = SavedCardPaymentBody & {
  /** Only tells what to fetch again; it isn't sent. */
  addedNewBillingAddressToCard: boolean
}

type PayPalCapture = Omit<PayPalCaptureBody, 'checkoutId'> & { checkoutId: string | null }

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
      queryFn: asks({
        needs: currentCheckout,
        request: ({ signifydSessionId }, checkoutId) => ({
          url: 'api/v1/paypal/orders/create',
          method: 'POST',
          body: {
            checkoutId,
            returnUrl: PAYPAL_RETURN_URL,
            cancelUrl: PAYPAL_CANCEL_URL,
            signifydSessionId,
          },
        }),
        status: 200,
        // Without an order there is no page to approve it on.
        read: (order) => (order as PayPalOrder | null) ?? undefined,
      }),
      invalidatesTags: ['Basket'],
      onQueryStarted: records('CHECKOUT_API_PAYPAL_CREATE_ORDER'),
    }),
    postPaypalCapturePayment: build.mutation<null, PayPalCapture>({
      queryFn: asks({
        needs: needed((_, { checkoutId }: PayPalCapture) => checkoutId, noCheckout),
        request: (body) => ({ url: 'api/v1/paypal/orders/capture-payment', method: 'POST', body }),
        status: 204,
        read: () => null,
      }),
      onQueryStarted: records('CHECKOUT_API_PAYPAL_CAPTURE_PAYMENT', (capture) => capture),
    }),
    /** Of the current checkout, unless another one is named. */
    postCreateOrder: build.mutation<Success & { orderId: string | undefined }, string | void>({
      queryFn: asks({
        needs: needed((state, named: string | void) => named ?? selectCheckoutId(state), noCheckout),
        request: (_, checkoutId) => ({ url: 'api/v1/orders', method: 'POST', body: { checkoutId } }),
        onAnswer: (answer, { id, dispatch, getState }) => {
          const orderId = createdId(answer)
          if (orderId && selectCheckoutId(getState()) === id) dispatch(setOrderId(orderId))
        },
        status: 201,
        read: (_, answer) => ({ ...success(), orderId: createdId(answer) }),
      }),
      invalidatesTags: ['Orders', 'PetPlans', 'Pets', 'Customer'],
    }),
    getOrderSummary: build.query<WithLists<OrderConfirmationSummary>, string>({
      extraOptions: { knowsById: true },
      queryFn: asks({
        request: (orderId, _id, { auth }) =>
          `api/v1/${auth.authResult ? 'customers/me' : 'guests'}/orders/${encodeURIComponent(orderId)}/summary`,
        status: 200,
        read: (summary) => withLists(summary as OrderConfirmationSummary, 'items', 'discounts'),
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
