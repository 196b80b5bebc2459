import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'

import type { BasketSummary } from '@/api/contract/basket'
import { useAuth } from '@/features/auth/use-auth'
import { selectCheckoutId } from '@/features/checkout/checkout-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { selectBasketId } from '../../../basket-slice'
import { readBasketNow } from '../../../basket-summary-api'
import { getWarnings } from './get-warnings'
import { inTurn } from './in-turn'

type Settings = {
  data: BasketSummary | undefined
  containsSubscription: boolean
  scrollToBasket: () => void
}

const processRoute = {
  screen: 'CheckoutStack',
  params: { screen: 'CheckoutProcessScreen' },
} as const

/** The way on to the checkout, closed while something in the basket can't be supplied. */
export const useContinueToCheckout = ({ data, containsSubscription, scrollToBasket }: Settings) => {
  const { navigate } = useNavigation()
  const { isSignedIn } = useAuth()
  const basketId = useAppSelector(selectBasketId)
  const checkoutId = useAppSelector(selectCheckoutId)
  const dispatch = useAppDispatch()
  const [isContinuing, setIsContinuing] = useState(false)
  const isBusy = useRef(false)

  const signInBeforeCheckout = () =>
    navigate('RootStack', {
      screen: 'AccountStack',
      params: {
        screen: 'LoginScreen',
        params: {
          flowName: 'StandardEcommRegistrationFlow',
          onSignInSuccessRoute: { name: 'RootStack', params: processRoute },
        },
      },
    })

  /** An answer that doesn't come stops nobody: the checkout looks again. */
  const isStillSupplied = async (id: string) => {
    const { data: now } = await inTurn(() => dispatch(readBasketNow(id)))
    return getWarnings(now).length === 0
  }

  const goOn = async (id: string) => {
    if (getWarnings(data).length || !(await isStillSupplied(id))) return scrollToBasket()
    // The process screen begins a checkout when there is none yet.
    if (checkoutId || isSignedIn) navigate('RootStack', processRoute)
    else navigate('RootStack', { screen: 'CheckoutStack', params: { screen: 'CheckoutScreen' } })
  }

  const continueToCheckout = async () => {
    if (containsSubscription && !isSignedIn) return signInBeforeCheckout()
    if (isBusy.current || !basketId) return
    isBusy.current = true
    setIsContinuing(true)
    await goOn(basketId)
    isBusy.current = false
    setIsContinuing(false)
  }

  return { continueToCheckout, isContinuing }
}
