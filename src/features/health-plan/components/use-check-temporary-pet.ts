import { useToast } from '@/components/design-system'
import { addHealthPlanItemsToAlert } from '@/features/basket/basket-slice'
import { removeMatchedPlans } from '@/features/basket/remove-matched-plans'
import { useTellPetMatch } from '@/features/my-pets/components/pet-match-modal'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { Destination } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

import { planChoiceFor } from '../plan-choice-for'

/**
 * Where a customer goes once they are signed in. Plans that they chose as a guest, for a pet that they have saved
 * already, leave the basket; they are asked to choose that pet instead.
 */
export const useCheckTemporaryPet = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const toast = useToast()
  const tellPetMatch = useTellPetMatch()
  const dispatch = useAppDispatch()

  const follow = (route: Destination) =>
    // A way back from there would lead to the sign-in again.
    route.name === 'SelectExistingPet' ? open.instead(route.name, route.params) : open.to(route)

  const checkTemporaryPetMatches = async (onSignInSuccessRoute: Destination) => {
    const { lines, petCount } = await dispatch(removeMatchedPlans())
    const [line] = lines
    if (!line) return follow(onSignInSuccessRoute)
    const isOnlyOne = petCount === 1 && lines.length === 1
    const choice = isOnlyOne ? await dispatch(planChoiceFor(line)) : undefined
    if (choice) {
      open.instead('SelectExistingPet', choice)
      return tellPetMatch()
    }
    dispatch(addHealthPlanItemsToAlert(lines))
    open('Basket')
    if (!isOnlyOne) return tellPetMatch('multiplePetsBody')
    return toast.show({ message: t('Hooks.UseCheckTemporaryPet.productFailureAlert'), variant: 'error' })
  }
  return { checkTemporaryPetMatches }
}
