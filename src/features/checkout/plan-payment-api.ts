import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { Subscription } from '@/api/contract/subscriptions'
import { records } from '@/api/logger'
import { proved } from '@/api/lost-answers'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'

type OfPlan<More = object> = { subscriptionId: string } & More

const pathOf = ({ subscriptionId }: OfPlan, step: string) =>
  `api/v1/subscription/${encodeURIComponent(subscriptionId)}/${step}`

/** What pays a plan at this moment: it proves a change of that. */
export const readPlanPayment = asks({
  request: (plan: OfPlan) => pathOf(plan, 'details'),
  read: (plan) => (plan as Pick<Subscription, 'paymentProvider' | 'paymentCardDetails'> | null) ?? undefined,
})

/** A plan's PayPal account. Its card is stored as any other is. */
export const planPaymentApi = api.injectEndpoints({
  endpoints: (build) => ({
    createSubscriptionBillingAgreement: build.mutation<{ approvalUrl: string; tokenId: string }, OfPlan>({
      query: (plan) => ({
        url: pathOf(plan, 'billing-agreement'),
        method: 'POST',
        body: { returnUrl: PAYPAL_RETURN_URL, cancelUrl: PAYPAL_CANCEL_URL },
      }),
      onQueryStarted: records('SUBSCRIPTION_API_CREATE_SUBSCRIPTION_BILLING_AGREEMENT'),
    }),
    /** From now on the plan is paid by the PayPal account that was approved. */
    captureSubscriptionBillingAgreement: build.mutation<unknown, OfPlan<{ tokenId: string }>>({
      queryFn: proved(
        asks({
          request: ({ tokenId, ...plan }: OfPlan<{ tokenId: string }>) => ({
            url: pathOf(plan, 'capture-billing-agreement'),
            method: 'POST',
            body: { tokenId },
          }),
          read: () => null,
        }),
        {
          truth: readPlanPayment,
          adds: ({ subscriptionId, tokenId }) => [subscriptionId, tokenId],
          // Of a plan that was paid by PayPal before, nothing tells which account pays it now.
          find: (now, _, before) =>
            now.paymentProvider === 'PayPal' && before.paymentProvider !== 'PayPal' ? null : undefined,
        },
      ),
      invalidatesTags: ['PetPlans', 'PetPlan', 'Customer'],
      onQueryStarted: records('SUBSCRIPTION_API_CREATE_SUBSCRIPTION_BILLING_AGREEMENT'),
    }),
  }),
})

export const {
  useCreateSubscriptionBillingAgreementMutation,
  useCaptureSubscriptionBillingAgreementMutation,
} = planPaymentApi
