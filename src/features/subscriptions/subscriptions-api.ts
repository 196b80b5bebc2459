import { api } from '@/api/api'

type BillingAgreement = { subscriptionId: string; tokenId: string }

export const subscriptionsApi = api.injectEndpoints({
  endpoints: (build) => ({
    /** From now on the plan is paid by the PayPal account that was approved. */
    captureSubscriptionBillingAgreement: build.mutation<unknown, BillingAgreement>({
      query: ({ subscriptionId, tokenId }) => ({
        url: `api/v1/subscription/${encodeURIComponent(subscriptionId)}/capture-billing-agreement`,
        method: 'POST',
        body: { tokenId },
      }),
      invalidatesTags: ['PetPlans', 'PetPlan'],
    }),
  }),
})

export const { useCaptureSubscriptionBillingAgreementMutation } = subscriptionsApi
