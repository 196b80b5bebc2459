import { isOver } from '@/api/guards'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import type { Basket } from '@/features/basket/basket-mappers'
import { queueBasketChange } from '@/features/basket/basket-queue'
import { addHealthPlanItemsToAlert, selectBasketId } from '@/features/basket/basket-slice'
import { readBasketNow } from '@/features/basket/basket-summary-api'
import { removeMatchedPlans } from '@/features/basket/remove-matched-plans'
import { finishSwitch } from '@/features/basket/switch-purchase'
import { useTellPetMatch } from '@/features/my-pets/components/pet-match-modal'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { asSupplied, getWarnings } from './supply'

type Settings = {
  data: Basket | undefined
  containsSubscription: boolean
  scrollToBasket: () => void
}

/** The way on to the checkout, closed while something in the basket can't be supplied. */
export const useContinueToCheckout = ({ data, containsSubscription, scrollToBasket }: Settings) => {
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const basketId = useAppSelector(selectBasketId)
  const checkoutId = useAppSelector((state) => state.checkout.checkoutId)
  const dispatch = useAppDispatch()
  const tellPetMatch = useTellPetMatch()

  const signInBeforeCheckout = () =>
    open('LoginScreen', {
      flowName: 'StandardEcommRegistrationFlow',
      onSignInSuccessRoute: { name: 'CheckoutProcessScreen' },
    })

  /** An answer that doesn't come stops nobody: the checkout looks again. That the basket is gone, this page tells. */
  const isStillSupplied = async (id: string) => {
    const { data: now, error } = await queueBasketChange(async () => {
      await dispatch(finishSwitch())
      return dispatch(readBasketNow(id))
    })
    if (isOver(error)) return false
    return !now || getWarnings(asSupplied(now)).length === 0
  }

  /** Plans of pets that turned out to be the customer's own leave the basket, which has to be told. */
  const hasKnownPets = async () => {
    if (!isSignedIn) return false
    const { lines } = await queueBasketChange(() => dispatch(removeMatchedPlans()))
    if (!lines.length) return false
    dispatch(addHealthPlanItemsToAlert(lines))
    scrollToBasket()
    tellPetMatch('multiplePetsBody')
    return true
  }

  const [goOn, isContinuing] = useOneAtATime(async () => {
    if (!basketId || (await hasKnownPets())) return
    if (getWarnings(data).length || !(await isStillSupplied(basketId))) scrollToBasket()
    // The process screen begins a checkout when there is none yet.
    else open(checkoutId || isSignedIn ? 'CheckoutProcessScreen' : 'CheckoutScreen')
  })

  return {
    continueToCheckout: () => (containsSubscription && !isSignedIn ? signInBeforeCheckout() : void goOn()),
    isContinuing,
  }
}
