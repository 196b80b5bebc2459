import type { BasketSummary } from '@/api/contract/basket'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { queueBasketChange } from '@/features/basket/basket-queue'
import { selectBasketId } from '@/features/basket/basket-slice'
import { readBasketNow } from '@/features/basket/basket-summary-api'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { asSupplied, getWarnings } from './supply'

type Settings = {
  data: BasketSummary | undefined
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

  const signInBeforeCheckout = () =>
    open('LoginScreen', {
      flowName: 'StandardEcommRegistrationFlow',
      onSignInSuccessRoute: { name: 'CheckoutProcessScreen' },
    })

  /** An answer that doesn't come stops nobody: the checkout looks again. */
  const isStillSupplied = async (id: string) => {
    const { data: now } = await queueBasketChange(() => dispatch(readBasketNow(id)))
    return !now || getWarnings(asSupplied(now)).length === 0
  }

  const [goOn, isContinuing] = useOneAtATime(async () => {
    if (!basketId) return
    if (getWarnings(data).length || !(await isStillSupplied(basketId))) scrollToBasket()
    // The process screen begins a checkout when there is none yet.
    else open(checkoutId || isSignedIn ? 'CheckoutProcessScreen' : 'CheckoutScreen')
  })

  return {
    continueToCheckout: () => (containsSubscription && !isSignedIn ? signInBeforeCheckout() : void goOn()),
    isContinuing,
  }
}
