import type { BasketLine } from '@/api/contract/basket'
import type { AppDispatch, RootState } from '@/app/store'
import { petsApi } from '@/features/customer/pets-api'
import { removeFromTemporaryPetIdArray } from '@/features/customer/registration-slice'

import { basketApi } from './basket-api'
import { selectBasketId } from './basket-slice'
import { readBasketNow } from './basket-summary-api'

const { checkMultipleTemporaryPetMatches } = petsApi.endpoints
const { removeItemFromBasket } = basketApi.endpoints

type Removed = { lines: BasketLine[]; /** How many pets were known already. */ petCount: number }
const nothing: Removed = { lines: [], petCount: 0 }

/**
 * Takes the plans of a guest's pets that the customer has saved already out of the basket, and gives the lines that
 * did leave it. A pet is forgotten once there is nothing left to do for it.
 */
export const removeMatchedPlans =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Removed> => {
    const ids = getState().registration.temporaryPetIdArray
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
