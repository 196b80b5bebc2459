import { activePlanOf } from './active-plan-of'
import { useGetHealthPlanSubscriptionsQuery } from './subscriptions-api'

/** Tells whether a pet has a health plan, once that is known; nothing when it can't be read. */
export const useReadPetPlan = (globalPetId: string) => {
  const plans = useGetHealthPlanSubscriptionsQuery()
  return async () => {
    const known = plans.data ?? (await plans.refetch()).data
    return known && { hasPlan: activePlanOf(known, globalPetId) !== undefined }
  }
}
