import type { Subscription } from '@/api/contract/subscriptions'
import { subscriptionsApi } from '@/features/customer/subscriptions-api'
import { useAppDispatch } from '@/store/hooks'

type Outcome = { data?: unknown; error?: unknown }

const fresh = { subscribe: false, forceRefetch: true }

/** Asks how a plan stands now, whatever is shown: an answer may have been lost, or another tab been quicker. */
export const usePlanNow = (subscriptionId: string) => {
  const dispatch = useAppDispatch()
  const { getSubscriptionById, getUpcomingOrder } = subscriptionsApi.endpoints
  return {
    readNextOrder: () => dispatch(getUpcomingOrder.initiate(subscriptionId, fresh)),
    /** A change that failed by its answer counts as made when the plan shows it. */
    orFound: async (result: Outcome, isMade: (plan: Subscription) => boolean): Promise<Outcome> => {
      if (!result.error) return result
      const { data: plan } = await dispatch(getSubscriptionById.initiate(subscriptionId, fresh))
      return plan && isMade(plan) ? { data: null } : result
    },
  }
}
