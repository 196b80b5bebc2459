import { fresh } from '@/api/api'
import { subscriptionsApi } from '@/features/customer/subscriptions-api'
import { useAppDispatch } from '@/store/hooks'

/** Asks how a plan stands now, whatever is shown: another tab may have been quicker. */
export const usePlanNow = (subscriptionId: string) => {
  const dispatch = useAppDispatch()
  const { getSubscriptionById, getUpcomingOrder } = subscriptionsApi.endpoints
  return {
    readPlan: () => dispatch(getSubscriptionById.initiate(subscriptionId, fresh)),
    readNextOrder: () => dispatch(getUpcomingOrder.initiate(subscriptionId, fresh)),
  }
}
