import { fresh } from '@/api/api'
import type { BasketLine } from '@/api/contract/basket'
import type { AppDispatch, RootState } from '@/app/store'
import { removeFromTemporaryPetIdArray } from '@/features/my-pets/guest-pets-slice'
import { petsApi } from '@/features/my-pets/pets-api'

import { basketApi } from './basket-api'
import { selectBasketId } from './basket-slice'
import { petsWithPlan, readBasketNow } from './basket-summary-api'

const { checkMultipleTemporaryPetMatches, getPets } = petsApi.endpoints
const { getBasket, removeItemFromBasket } = basketApi.endpoints

type Removed = { lines: BasketLine[]; /** How many pets were known already. */ petCount: number }
const nothing: Removed = { lines: [], petCount: 0 }

/** Pets with a plan in the basket that aren't among the customer's: a guest described them, before a reload perhaps. */
const findGuestsPets = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const basketId = selectBasketId(getState())
  const { customerId } = getState().customer
  if (!basketId || !customerId) return []
  const basket = await dispatch(getBasket.initiate(basketId, { subscribe: false }))
  const ids = petsWithPlan(basket.data)
  const own = ids.length ? await dispatch(getPets.initiate(customerId, fresh)) : undefined
  // Without an answer, any of them may be the customer's own.
  return own?.isSuccess ? ids.filter((id) => !own.data.some(({ globalPetId }) => globalPetId === id)) : []
}

/**
 * Takes the plans of a guest's pets that the customer has saved already out of the basket, and gives the lines that
 * did leave it. A pet is forgotten once there is nothing left to do for it.
 */
export const removeMatchedPlans =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Removed> => {
    const guestsPets = await dispatch(findGuestsPets())
    const ids = [...new Set([...getState().registration.temporaryPetIdArray, ...guestsPets])]
    if (!ids.length) return nothing
    const check = await dispatch(checkMultipleTemporaryPetMatches.initiate(ids, { track: false }))
    if (!check.data) return nothing
    const isMatch = (id: string) => Object.hasOwn(check.data.matchingTemporaryPets, id)

    const basketId = selectBasketId(getState())
    const basket = basketId && ids.some(isMatch) ? await dispatch(readBasketNow(basketId)) : undefined
    const removed: BasketLine[] = []
    for (const id of ids) {
      const lines = (basket?.data?.items ?? []).filter(
        ({ productSubscriptionResponse: plan }) =>
          isMatch(id) && plan?.subscriptionMetadata?.globalPetId === id,
      )
      let isDone = !isMatch(id) || !basket?.error
      for (const line of lines) {
        const { basketItemId } = line
        const removal = await dispatch(removeItemFromBasket.initiate({ basketItemId }, { track: false }))
        if (removal.data) removed.push(line)
        else isDone = false
      }
      if (isDone) dispatch(removeFromTemporaryPetIdArray(id))
    }
    return { lines: removed, petCount: ids.filter(isMatch).length }
  }
