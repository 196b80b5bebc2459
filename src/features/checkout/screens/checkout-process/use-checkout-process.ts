import { useIsFocused } from '@react-navigation/native'
import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useEffectEvent, useRef } from 'react'

import { hasData, isOver } from '@/api/guards'
import { useGetOrderConfirmationScreenJsonQuery } from '@/api/json-image-api'
import type { AppDispatch, RootState } from '@/app/store'
import { useToast } from '@/components/design-system'
import { selectBasketId } from '@/features/basket/basket-slice'
import { readBasketNow } from '@/features/basket/basket-summary-api'
import { findBasket, leaveIfOver } from '@/features/basket/current-basket'
import { lastOrder } from '@/features/basket/last-order'
import { useCreateCheckoutMutation, useGetCheckoutQuery } from '@/features/checkout/checkout-api'
import {
  forgetCheckout,
  resetCheckoutState,
  returnToDelivery,
  selectOrderId,
  showOrder,
} from '@/features/checkout/checkout-slice'
import { getProducts, selectIsDeliveryOutdated } from '@/features/checkout/delivered-goods'
import { whenCheckoutIsResumed } from '@/features/checkout/keep-checkout'
import { setIsCheckoutShown } from '@/features/checkout/payment-slice'
import { presentOutcome } from '@/features/checkout/present-outcome'
import { isObstacle, settleBasket } from '@/features/checkout/settle-payments'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'
import { useFilledBasket } from '@/features/checkout/use-filled-basket'
import { getCustomerId } from '@/features/customer/customer-slice'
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

/** A link may lead past the page that asks a guest for an e-mail address. */
const isGuestUnasked =
  () =>
  (_dispatch: AppDispatch, getState: () => RootState): boolean => {
    const { customerEmail, isMember } = getState().customer
    return !isMember && !customerEmail
  }

/** Sees to it that there is a checkout of the current basket, or what became of the last one. */
const useBegunCheckout = (isFocused: boolean) => {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const { checkoutId, checkoutBasketId } = useAppSelector((state) => state.checkout)
  const basketId = useAppSelector(selectBasketId)
  const orderId = useAppSelector(selectOrderId)
  const isSettling = useAppSelector((state) => state.payment.isSettling)
  const [createCheckout, { isLoading }] = useCreateCheckoutMutation()

  const begin = async (current: string, isOtherBasket: boolean) => {
    if (isOtherBasket) dispatch(resetCheckoutState())
    // The basket knows the way on: with a plan in it, it is the sign-in.
    if (dispatch(isGuestUnasked())) return open.backTo('Basket')
    if (hasData(await createCheckout())) return
    if (!(await dispatch(leaveIfOver(current))))
      toast.show({ message: t('Checkout.Alert.createCheckoutFailure'), variant: 'error' })
    open.backTo('Basket')
  }

  /** What is to be done now, if anything. */
  const findWay = useEffectEvent(async () => {
    const isBegun = Boolean(checkoutId ?? orderId)
    const isOtherBasket = isBegun && basketId !== null && checkoutBasketId !== basketId
    if (isLoading || (isBegun && !isOtherBasket)) return undefined
    await whenCheckoutIsResumed()
    const known = basketId ?? (await dispatch(findBasket())).data
    const last = lastOrder.read()
    if (last && last.customerId === dispatch(getCustomerId()) && (!known || known === last.basketId)) {
      // The same basket may hold the next goods by now. One that can't be read is as it was last seen.
      const { error } = known ? await dispatch(readBasketNow(known)) : {}
      if (!known || isOver(error) || !dispatch(getProducts(known))?.length)
        return () => void dispatch(showOrder(last))
    }
    if (!known) return () => open.backTo('Basket')
    const former = await dispatch(settleBasket(known))
    return isObstacle(former)
      ? () => void dispatch(presentOutcome(known, former))
      : () => void begin(known, isOtherBasket)
  })
  const isWanted = isFocused && !isSettling
  useEffect(() => {
    if (!isWanted) return undefined
    let isCurrent = true
    // A finished order is left in the same step that clears the id: nothing new begins behind the next screen.
    const timer = setTimeout(() => {
      void findWay().then((go) => {
        if (isCurrent) go?.()
      })
    })
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [isWanted, basketId, checkoutId, orderId])

  return { isReady: Boolean(checkoutId ?? orderId) && !isLoading, orderId }
}

/** The server doesn't keep a checkout for ever. The same basket gets another one. */
const useExpiredCheckout = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { checkoutId, orderId } = useAppSelector((state) => state.checkout)
  const { error, currentData } = useGetCheckoutQuery(checkoutId ?? skipToken)
  const isPaying = useAppSelector((state) => state.payment.isPaying)
  const isExpired = !orderId && !isPaying && isOver(error)
  /** Where the next one can't be read either, the first hadn't expired. */
  const wasRenewed = useRef(false)
  useEffect(() => {
    if (currentData) wasRenewed.current = false
  }, [currentData])
  const renew = useEffectEvent(() => {
    if (wasRenewed.current) return
    wasRenewed.current = true
    dispatch(forgetCheckout())
    toast.show({ message: t('Checkout.Alert.expired'), variant: 'error' })
  })
  useEffect(() => {
    if (isExpired) renew()
  }, [isExpired])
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
  useExpiredCheckout()
  useFilledBasket(isFocused)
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
