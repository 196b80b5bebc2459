import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { hasData } from '@/api/guards'
import { useGetOrderConfirmationScreenJsonQuery } from '@/api/json-image-api'
import { useToast } from '@/components/design-system'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useIsBasketExpected } from '@/features/basket/use-is-basket-expected'
import { useCreateCheckoutMutation } from '@/features/checkout/checkout-api'
import {
  resetCheckoutState,
  returnToDelivery,
  selectOrderId,
  showOrder,
} from '@/features/checkout/checkout-slice'
import { selectIsDeliveryOutdated } from '@/features/checkout/delivered-goods'
import { lastOrder } from '@/features/checkout/last-order'
import { setIsCheckoutShown, setIsSettling } from '@/features/checkout/payment-slice'
import { unsettledPayments } from '@/features/checkout/unsettled-payment'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'

/** While the steps are in front they show how a payment ends; else a notice does. */
const useTellIsShown = (isFocused: boolean) => {
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(setIsCheckoutShown(isFocused))
    return () => {
      dispatch(setIsCheckoutShown(false))
    }
  }, [dispatch, isFocused])
}

/** Sees to it that there is a checkout of the current basket, or what became of the last one. */
const useBegunCheckout = (isFocused: boolean) => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const { checkoutId, checkoutBasketId } = useAppSelector((state) => state.checkout)
  const basketId = useAppSelector(selectBasketId)
  const customerId = useAppSelector(selectCustomerId)
  const orderId = useAppSelector(selectOrderId)
  const isBasketExpected = useIsBasketExpected()
  const [createCheckout, { isLoading }] = useCreateCheckoutMutation()

  const begin = useEffectEvent(async () => {
    if (await unsettledPayments.ofBasket(basketId)) return dispatch(setIsSettling(true))
    const isBegun = Boolean(checkoutId ?? orderId)
    const isOtherBasket = isBegun && basketId !== null && checkoutBasketId !== basketId
    if (isLoading || (isBegun && !isOtherBasket)) return undefined
    const last = lastOrder.read()
    if (last && last.customerId === customerId && (!basketId || basketId === last.basketId))
      return dispatch(showOrder(last))
    if (!basketId) return open('Basket')
    if (isOtherBasket) dispatch(resetCheckoutState())
    if (hasData(await createCheckout())) return undefined
    toast.show({ message: t('Checkout.Alert.createCheckoutFailure'), variant: 'error' })
    return open('Basket')
  })
  // A finished order is left in the same step that clears the id: nothing new begins behind the next screen.
  const isWanted = isFocused && !isBasketExpected
  useEffect(() => {
    if (!isWanted) return undefined
    // A customer's basket is asked for in the moment in which they are signed in, but after this.
    const timer = setTimeout(() => void begin())
    return () => clearTimeout(timer)
  }, [isWanted, basketId, checkoutId])

  return { isReady: Boolean(checkoutId ?? orderId) && !isLoading, orderId }
}

/** After a change of the basket the delivery is chosen anew. */
const useUpToDateDelivery = () => {
  const dispatch = useAppDispatch()
  const isOutdated = useAppSelector(selectIsDeliveryOutdated)
  useEffect(() => {
    if (isOutdated) dispatch(returnToDelivery())
  }, [dispatch, isOutdated])
}

/** The checkout's present step, of which analytics is told. */
export const useCheckoutProcess = () => {
  const isFocused = useIsFocused()
  useTellIsShown(isFocused)
  useUpToDateDelivery()
  const { isReady, orderId } = useBegunCheckout(isFocused)
  const isSettling = useAppSelector((state) => state.payment.isSettling)
  const { steps, currentStep } = useCheckoutStep()
  const { data: animationJson } = useGetOrderConfirmationScreenJsonQuery()
  // Nobody is thanked for an order that there isn't.
  const checkoutProcessStep = currentStep > 2 && !orderId ? 2 : currentStep

  const stepName = steps[checkoutProcessStep - 1]
  useEffect(() => {
    if (stepName) analytics.logScreenView({ screenName: stepName })
  }, [stepName])

  return { isReady, isSettling, checkoutProcessStep, animationJson }
}
