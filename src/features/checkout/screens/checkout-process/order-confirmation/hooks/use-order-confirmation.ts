import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect } from 'react'

import type { OrderConfirmationSummary } from '@/api/contract/checkout'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { selectOrderId } from '@/features/checkout/checkout-slice'
import { useGetOrderSummaryQuery } from '@/features/checkout/payment-api'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'
import { selectIsGuest } from '@/features/customer/who-is-here'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { trackPageView } from '@/telemetry/telemetry'

import { useFinishOrder } from './use-finish-order'

type Payment = Pick<OrderConfirmationSummary, 'paymentMethod' | 'cardType' | 'lastFourDigitsOfCardNumber'>

/** What the order was paid with, as an icon's name and the text beside it. */
const paymentLineOf = (payment: Payment | undefined) => {
  if (!payment) return { icon: undefined, text: '' }
  const { paymentMethod, cardType = 'Unknown', lastFourDigitsOfCardNumber = '' } = payment
  if (paymentMethod === 'PayPal') return { icon: 'PayPal', text: 'PayPal' }
  return {
    icon: cardType.includes('Visa') ? 'Visa' : cardType,
    text: `**** **** **** ${lastFourDigitsOfCardNumber}`,
    card: lastFourDigitsOfCardNumber,
  }
}

/** Before details that couldn't be read are asked for again. */
const pause = 4000

export const useOrderConfirmation = () => {
  const { t } = useTranslation()
  const { steps, currentStep } = useCheckoutStep()
  const { finishAndReset } = useFinishOrder()
  const orderId = useAppSelector(selectOrderId)
  const { currentData: orderSummaryData, isLoading } = useGetOrderSummaryQuery(orderId ?? skipToken)
  useGetOrderSummaryQuery(orderSummaryData ? skipToken : (orderId ?? skipToken), { pollingInterval: pause })
  useEffect(() => {
    void trackPageView('OrderConfirmation')
  }, [])

  const payment = paymentLineOf(orderSummaryData)
  const { hasSubscriptionItem, hasHealthPlanItem, containsSubscription } = getBasketItemProperties(
    orderSummaryData?.items ?? [],
  )
  return {
    t,
    steps,
    currentStep,
    isGuest: useAppSelector(selectIsGuest),
    orderSummaryData,
    isLoading,
    hasSubscriptionItem,
    hasHealthPlanItem,
    containsSubscription,
    isClickAndCollect: orderSummaryData?.deliveryMethod === 'Click & Collect',
    paymentIcon: payment.icon,
    paymentText: payment.text,
    paymentAccessibilityLabel: payment.card
      ? t('OrderConfirmation.A11y.cardEndingIn', { card: payment.card })
      : payment.text,
    navigateToHome: () => finishAndReset('HomeScreen'),
  }
}
