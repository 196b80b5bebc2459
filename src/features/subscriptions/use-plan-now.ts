import { fresh } from '@/api/api'
import { onlyNew } from '@/api/guards'
import { useAppDispatch } from '@/store/hooks'

import { subscriptionsApi } from './subscriptions-api'

/** Asks how a plan stands now, whatever is shown: another tab may have been quicker. */
export const usePlanNow = (subscriptionId: string) => {
  const dispatch = useAppDispatch()
  const { getSubscriptionById, getUpcomingOrder } = subscriptionsApi.endpoints
  return {
    readPlan: async () => onlyNew(await dispatch(getSubscriptionById.initiate(subscriptionId, fresh))),
    readNextOrder: async () => onlyNew(await dispatch(getUpcomingOrder.initiate(subscriptionId, fresh))),
  }
}
