import type { PlansOfPets } from './subscriptions-api'

/** The health plan that a pet has now, if any. */
export const activePlanOf = (plans: PlansOfPets | undefined, globalPetId: string) =>
  plans?.petSubscriptions
    .filter((entry) => entry.globalPetId === globalPetId)
    .flatMap(({ subscriptions }) => subscriptions)
    .find(({ active }) => active)
