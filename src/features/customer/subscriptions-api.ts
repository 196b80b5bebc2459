import { asks, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type {
  HealthPlanSubscriptions,
  PlanDeliveryBody,
  PlanItemUpdate,
  Subscription,
  UpcomingOrderDetails,
} from '@/api/contract/subscriptions'
import { complete } from '@/api/guards'
import { records } from '@/api/logger'
import { PAYPAL_CANCEL_URL, PAYPAL_RETURN_URL } from '@/platform/config/links'

type OfPlan<More = object> = { subscriptionId: string } & More

/** The server knows some paths in the singular and some in the plural. */
const onePath = (id: string, step = '') => `api/v1/subscription/${encodeURIComponent(id)}${step}`
const manyPath = (id: string, step: string) => `api/v1/subscriptions/${encodeURIComponent(id)}${step}`

const stale = ['PetPlans', 'PetPlan'] as const

/** Without the lines that don't tell what comes, how often and for how much. */
const withWholeLines = <Plan extends Pick<Subscription, 'items'>>(plan: Plan): Plan => ({
  ...plan,
  items: complete(plan.items, 'productName', 'quantity', 'frequency', 'frequencyType', 'standardPrice').map(
    (line) => ({ ...line, subscriptionPrice: line.subscriptionPrice ?? line.standardPrice }),
  ),
})

const readPlan = (plan: Subscription): Subscription =>
  withWholeLines({ ...plan, subscriptionPlanId: plan.subscriptionPlanId ?? '' })

export const subscriptionsApi = api.injectEndpoints({
  endpoints: (build) => ({
    /** The customer's id isn't sent: it keeps the plans of different customers apart. */
    getSubscriptions: build.query<{ subscriptions?: Subscription[] }, string>({
      query: () => 'api/v1/subscription/me',
      transformResponse: ({ subscriptions }: { subscriptions?: Subscription[] }) => ({
        subscriptions: subscriptions?.map(readPlan),
      }),
      providesTags: ['PetPlans'],
      onQueryStarted: records('GET_SUBSCRIPTIONS_API_QUERY_STARTED'),
    }),
    getSubscriptionById: build.query<Subscription, string>({
      query: (id) => onePath(id, '/details'),
      transformResponse: readPlan,
      providesTags: ['PetPlan'],
      onQueryStarted: records('GET_SUBSCRIPTION_BY_ID_API_QUERY_STARTED'),
    }),
    getUpcomingOrder: build.query<UpcomingOrderDetails, string>({
      query: (id) => onePath(id, '/upcoming-order'),
      transformResponse: (order: UpcomingOrderDetails) => withWholeLines(order),
      providesTags: ['PetPlan'],
      onQueryStarted: records('GET_UPCOMING_ORDER_API_QUERY_STARTED'),
    }),
    /** The health plans of the customer's pets. */
    getHealthPlanSubscriptions: build.query<HealthPlanSubscriptions, void>({
      query: () => 'api/v1/subscription/me/pets',
      providesTags: ['PetPlans'],
    }),
    updateSubscription: build.mutation<unknown, OfPlan<{ items: PlanItemUpdate[] }>>({
      query: ({ subscriptionId, items }) => ({
        url: onePath(subscriptionId),
        method: 'PATCH',
        body: { items },
      }),
      invalidatesTags: stale,
      onQueryStarted: records('UPDATE_SUBSCRIPTION_API_QUERY_STARTED'),
    }),
    removeSubscriptionItem: build.mutation<unknown, OfPlan<{ subscriptionItemId: string }>>({
      query: ({ subscriptionId, subscriptionItemId }) => ({
        url: manyPath(subscriptionId, '/remove-item'),
        method: 'POST',
        body: { subscriptionItemId },
      }),
      invalidatesTags: stale,
      onQueryStarted: records('REMOVE_SUBSCRIPTION_ITEM_API_QUERY_STARTED'),
    }),
    deactivateSubscription: build.mutation<unknown, OfPlan>({
      query: ({ subscriptionId }) => ({ url: manyPath(subscriptionId, '/deactivate'), method: 'PATCH' }),
      invalidatesTags: stale,
      onQueryStarted: records('DEACTIVATE_SUBSCRIPTION_API_QUERY_STARTED'),
    }),
    skipNextOrder: build.mutation<unknown, OfPlan>({
      query: ({ subscriptionId }) => ({ url: onePath(subscriptionId, '/skip-next-order'), method: 'POST' }),
      invalidatesTags: stale,
      onQueryStarted: records('SKIP_NEXT_ORDER_API_QUERY_STARTED'),
    }),
    updateDeliveryDetails: build.mutation<unknown, OfPlan<PlanDeliveryBody>>({
      query: ({ subscriptionId, ...body }) => ({
        url: onePath(subscriptionId, '/delivery-details'),
        method: 'PATCH',
        body,
      }),
      invalidatesTags: stale,
      onQueryStarted: records('UPDATE_SUBSCRIPTION_DELIVERY_DETAILS_API_QUERY_STARTED'),
    }),
    createSubscriptionBillingAgreement: build.mutation<{ approvalUrl: string; tokenId: string }, OfPlan>({
      query: ({ subscriptionId }) => ({
        url: onePath(subscriptionId, '/billing-agreement'),
        method: 'POST',
        body: { returnUrl: PAYPAL_RETURN_URL, cancelUrl: PAYPAL_CANCEL_URL },
      }),
      onQueryStarted: records('SUBSCRIPTION_API_CREATE_SUBSCRIPTION_BILLING_AGREEMENT'),
    }),
    /** From now on the plan is paid by the PayPal account that was approved. */
    captureSubscriptionBillingAgreement: build.mutation<unknown, OfPlan<{ tokenId: string }>>({
      query: ({ subscriptionId, tokenId }) => ({
        url: onePath(subscriptionId, '/capture-billing-agreement'),
        method: 'POST',
        body: { tokenId },
      }),
      invalidatesTags: stale,
      onQueryStarted: records('SUBSCRIPTION_API_CREATE_SUBSCRIPTION_BILLING_AGREEMENT'),
    }),
    createSubscription: build.mutation<Success, object>({
      queryFn: asks({
        request: (body: object) => ({ url: 'api/v1/subscriptions', method: 'POST', body }),
        status: 201,
        read: success,
      }),
      onQueryStarted: records('CREATE_SUBSCRIPTION_API_QUERY_STARTED'),
    }),
  }),
})

export const {
  useGetSubscriptionsQuery,
  useGetSubscriptionByIdQuery,
  useGetUpcomingOrderQuery,
  useGetHealthPlanSubscriptionsQuery,
  useUpdateSubscriptionMutation,
  useRemoveSubscriptionItemMutation,
  useDeactivateSubscriptionMutation,
  useSkipNextOrderMutation,
  useUpdateDeliveryDetailsMutation,
  useCreateSubscriptionBillingAgreementMutation,
  useCaptureSubscriptionBillingAgreementMutation,
} = subscriptionsApi
