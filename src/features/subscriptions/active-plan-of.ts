import type { HealthPlanSubscriptions } from '@/api/contract/subscriptions'

/** The health plan that a pet has now, if any. */
export const activePlanOf = (plans: HealthPlanSubscriptions | undefined, globalPetId: string) =>
  plans?.petSubscriptions
    .filter((entry) => entry.globalPetId === globalPetId)
    .flatMap(({ subscriptions }) => subscriptions)
    .find(({ active }) => active)
