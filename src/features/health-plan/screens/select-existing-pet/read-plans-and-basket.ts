import { fresh } from '@/api/api'
import type { BasketSummary } from '@/api/contract/basket'
import { isOver } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { readBasketNow } from '@/features/basket/basket-summary-api'
import { subscriptionsApi } from '@/features/subscriptions/subscriptions-api'

const readPlans = subscriptionsApi.endpoints.getHealthPlanSubscriptions.initiate(undefined, fresh)

/** Both as they are now; nothing when one of them can't be read. */
export const readPlansAndBasket = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const basketId = selectBasketId(getState())
  const [plans, basket] = await Promise.all([
    getState().auth.authResult ? dispatch(readPlans) : undefined,
    basketId ? dispatch(readBasketNow(basketId)) : undefined,
  ])
  if (plans?.error || (basket?.error && !isOver(basket.error))) return undefined
  return { plans: plans?.data, basket: basket?.data }
}

/** Whether the basket holds a plan for the pet against the same fleas or worms. */
export const hasSameTreatment = (
  basket: BasketSummary | undefined,
  globalPetId: string,
  treatments: string[],
) =>
  Boolean(
    basket?.items.some(({ productSubscriptionResponse: plan }) => {
      const isForPet = plan?.subscriptionMetadata?.globalPetId === globalPetId
      return isForPet && plan.petTreatmentTypes?.some((type) => treatments.includes(type))
    }),
  )
