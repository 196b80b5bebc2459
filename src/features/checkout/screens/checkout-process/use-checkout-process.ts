import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useIsBasketExpected } from '@/features/basket/use-is-basket-expected'
import { useCreateCheckoutMutation } from '@/features/checkout/checkout-api'
import { selectCheckoutId } from '@/features/checkout/checkout-slice'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'
import { useGetOrderConfirmationScreenJsonQuery } from '@/features/home/json-image-api'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'

/** Sees to it that there is a checkout, and tells analytics of each of its steps. */
export const useCheckoutProcess = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const isFocused = useIsFocused()
  const checkoutId = useAppSelector(selectCheckoutId)
  const basketId = useAppSelector(selectBasketId)
  const isBasketExpected = useIsBasketExpected()
  const { steps, currentStep } = useCheckoutStep()
  const [createCheckout, { isLoading }] = useCreateCheckoutMutation()
  const { data: animationJson } = useGetOrderConfirmationScreenJsonQuery()

  const begin = useEffectEvent(async () => {
    if (isLoading || hasData(await createCheckout())) return
    toast.show({ message: t('Checkout.Alert.createCheckoutFailure'), variant: 'error' })
  })
  // A finished order is left in the same step that clears the id: nothing new begins behind the next screen.
  const isWanted = !checkoutId && isFocused && !isBasketExpected
  useEffect(() => {
    if (!isWanted) return undefined
    // A customer's basket is asked for in the moment in which they are signed in, but after this.
    const timer = setTimeout(() => void begin())
    return () => clearTimeout(timer)
  }, [isWanted, basketId])

  const stepName = steps[currentStep - 1]
  useEffect(() => {
    if (stepName) analytics.logScreenView({ screenName: stepName })
  }, [stepName])

  return { checkoutId, checkoutProcessStep: currentStep, isLoading, animationJson }
}
