import type { FetchArgs } from '@reduxjs/toolkit/query'

import { asks, success, type Success } from '@/api/answers'
import { api } from '@/api/api'
import type {
  HealthPlanSubscriptions,
  PetSubscriptions,
  PlanDeliveryBody,
  PlanItemUpdate,
  Subscription,
  UpcomingOrderDetails,
} from '@/api/contract/subscriptions'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, withLists } from '@/api/guards'
import { records } from '@/api/logger'
import { proved } from '@/api/lost-answers'

/** The health plans, by pet. */
export type PlansOfPets = { petSubscriptions: WithLists<PetSubscriptions>[] }

type OfPlan<More = object> = { subscriptionId: string } & More

/** The server knows some paths in the singular and some in the plural. */
const onePath = (id: string, step = '') => `api/v1/subscription/${encodeURIComponent(id)}${step}`
const manyPath = (id: string, step: string) => `api/v1/subscriptions/${encodeURIComponent(id)}${step}`

/** The customer's record says which addresses plans deliver to. */
const stale = ['PetPlans', 'PetPlan', 'Customer'] as const

/** Without the lines that don't tell what comes. */
const withWholeLines = <Plan extends Pick<Subscription, 'items'>>(plan: Plan) => ({
  ...plan,
  items: complete(plan.items, 'productName', 'quantity').map((line) => ({
    ...line,
    subscriptionPrice: line.subscriptionPrice ?? line.standardPrice,
  })),
})

const readPlan = (plan: Subscription): WithLists<Subscription> =>
  withWholeLines({ ...plan, subscriptionPlanId: plan.subscriptionPlanId ?? '' })

/** A plan as the retailer holds it at this moment: it proves what was changed in it. */
const readPlanNow = asks({
  request: ({ subscriptionId }: OfPlan) => onePath(subscriptionId, '/details'),
  read: (plan) => readPlan(plan as Subscription),
})

const done = () => null

/** A change of a plan counts as made once the plan shows it. */
const provedByPlan = <Argument extends OfPlan>(
  request: (argument: Argument) => FetchArgs,
  isMade: (plan: WithLists<Subscription>, argument: Argument) => boolean,
) =>
  proved<Argument, null, WithLists<Subscription>>(asks({ request, read: done }), {
    truth: readPlanNow,
    find: (plan, argument) => (isMade(plan, argument) ? done() : undefined),
  })

export const subscriptionsApi = api.injectEndpoints({
  endpoints: (build) => ({
    /** The customer's id isn't sent: it keeps the plans of different customers apart. */
    getSubscriptions: build.query<{ subscriptions: WithLists<Subscription>[] }, string>({
      queryFn: asks({
        request: () => 'api/v1/subscription/me',
        none: {},
        read: (body) => ({
          subscriptions: ((body as { subscriptions?: Subscription[] }).subscriptions ?? []).map(readPlan),
        }),
      }),
      providesTags: ['PetPlans'],
      onQueryStarted: records('GET_SUBSCRIPTIONS_API_QUERY_STARTED'),
    }),
    getSubscriptionById: build.query<WithLists<Subscription>, string>({
      query: (id) => onePath(id, '/details'),
      transformResponse: readPlan,
      providesTags: ['PetPlan'],
      onQueryStarted: records('GET_SUBSCRIPTION_BY_ID_API_QUERY_STARTED'),
    }),
    getUpcomingOrder: build.query<WithLists<UpcomingOrderDetails>, string>({
      query: (id) => onePath(id, '/upcoming-order'),
      transformResponse: (order: UpcomingOrderDetails) => withWholeLines(withLists(order, 'discounts')),
      providesTags: ['PetPlan'],
      onQueryStarted: records('GET_UPCOMING_ORDER_API_QUERY_STARTED'),
    }),
    /** The health plans of the customer's pets. */
    getHealthPlanSubscriptions: build.query<PlansOfPets, void>({
      queryFn: asks({
        request: () => 'api/v1/subscription/me/pets',
        none: {},
        read: (body) => {
          const { petSubscriptions } = withLists(body as HealthPlanSubscriptions, 'petSubscriptions')
          return { petSubscriptions: petSubscriptions.map((pet) => withLists(pet, 'subscriptions')) }
        },
      }),
      providesTags: ['PetPlans'],
    }),
    updateSubscription: build.mutation<unknown, OfPlan<{ items: PlanItemUpdate[] }>>({
      queryFn: provedByPlan<OfPlan<{ items: PlanItemUpdate[] }>>(
        ({ subscriptionId, items }) => ({
          url: onePath(subscriptionId),
          method: 'PATCH',
          body: { items },
        }),
        (plan, { items }) =>
          items.every(({ subscriptionItemId, quantity, frequency }) =>
            plan.items.some(
              (line) =>
                line.subscriptionItemId === subscriptionItemId &&
                line.quantity === quantity &&
                line.frequency === frequency,
            ),
          ),
      ),
      invalidatesTags: stale,
      onQueryStarted: records('UPDATE_SUBSCRIPTION_API_QUERY_STARTED'),
    }),
    removeSubscriptionItem: build.mutation<unknown, OfPlan<{ subscriptionItemId: string }>>({
      queryFn: provedByPlan<OfPlan<{ subscriptionItemId: string }>>(
        ({ subscriptionId, subscriptionItemId }) => ({
          url: manyPath(subscriptionId, '/remove-item'),
          method: 'POST',
          body: { subscriptionItemId },
        }),
        ({ items }, { subscriptionItemId }) =>
          !items.some((line) => line.subscriptionItemId === subscriptionItemId),
      ),
      invalidatesTags: stale,
      onQueryStarted: records('REMOVE_SUBSCRIPTION_ITEM_API_QUERY_STARTED'),
    }),
    deactivateSubscription: build.mutation<unknown, OfPlan>({
      queryFn: provedByPlan(
        ({ subscriptionId }) => ({ url: manyPath(subscriptionId, '/deactivate'), method: 'PATCH' }),
        ({ active }) => !active,
      ),
      invalidatesTags: stale,
      onQueryStarted: records('DEACTIVATE_SUBSCRIPTION_API_QUERY_STARTED'),
    }),
    skipNextOrder: build.mutation<unknown, OfPlan>({
      query: ({ subscriptionId }) => ({ url: onePath(subscriptionId, '/skip-next-order'), method: 'POST' }),
      invalidatesTags: stale,
      onQueryStarted: records('SKIP_NEXT_ORDER_API_QUERY_STARTED'),
    }),
    updateDeliveryDetails: build.mutation<unknown, OfPlan<PlanDeliveryBody>>({
      queryFn: provedByPlan<OfPlan<PlanDeliveryBody>>(
        ({ subscriptionId, ...body }) => ({
          url: onePath(subscriptionId, '/delivery-details'),
          method: 'PATCH',
          body,
        }),
        ({ deliveryMethod, deliveryAddress, storeDetails }, asked) =>
          deliveryMethod === asked.deliveryMethod &&
          (deliveryMethod === 'ClickAndCollect'
            ? storeDetails?.locationId === asked.locationId
            : deliveryAddress?.deliveryAddressId === asked.deliveryAddressId),
      ),
      invalidatesTags: stale,
      onQueryStarted: records('UPDATE_SUBSCRIPTION_DELIVERY_DETAILS_API_QUERY_STARTED'),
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
} = subscriptionsApi
