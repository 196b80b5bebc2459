import { useEffect, useState } from 'react'

import type { CardPaymentRequest } from '@/api/contract/checkout'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useToast } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { forgetSavedPaymentChoices, setSignifydSessionId } from '@/features/checkout/checkout-slice'
import { cardDetailsOf } from '@/features/checkout/components/card-payment/card-details'
import type { CardValues } from '@/features/checkout/components/credit-card-form/use-credit-card-form'
import { usePaymentOptions } from '@/features/checkout/components/payment-options/use-payment-options'
import type { PaymentMethod } from '@/features/checkout/components/payment-selector/payment-selector'
import { usePostPrimaryCardMutation } from '@/features/checkout/payment-cards-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { profileDevice } from '@/platform/device-profiling'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { trackPageView } from '@/telemetry/telemetry'

import { useBillingAddress } from './use-billing-address'
import { usePay } from './use-pay'

/** A name with "ThreeD" in it asks for the card holder's authentication; the service knows only this spelling. */
const paidCardOf = (card: CardValues): CardPaymentRequest['cardDetails'] => ({
  ...cardDetailsOf(card),
  ...(/threed/i.test(card.nameOnCard) && { nameOnCard: 'ThreeD' }),
  cvv: card.securityCode,
})

/** Has the device profiled for this payment, and forgets the result and the card choices when the step closes. */
const usePaymentSession = () => {
  const dispatch = useAppDispatch()
  useEffect(() => {
    let isOpen = true
    void trackPageView('Payment')
    profileDevice('my device', (result) => {
      if (isOpen) dispatch(setSignifydSessionId(typeof result === 'string' ? result : result.sessionId))
    })
    return () => {
      isOpen = false
      dispatch(forgetSavedPaymentChoices())
      dispatch(setSignifydSessionId(undefined))
    }
  }, [dispatch])
}

export const usePayment = () => {
  usePaymentSession()
  const { t } = useTranslation()
  const toast = useToast()
  const isSignedIn = useIsSignedIn()
  const { openLegalDocWebView } = useLegalDocWebView()
  const { data: basket } = useGetBasketQuery()
  const customerId = useAppSelector(selectCustomerId)
  const [selectedPaymentMethod, setSelectedPaymentMethod] = useState<PaymentMethod>('Card')
  const [postPrimaryCard] = usePostPrimaryCardMutation()
  const { containsSubscription: hasSubscriptionItem } = getBasketItemProperties(basket?.items ?? [])
  const paymentOptions = usePaymentOptions({ isSignedIn, hasSubscriptionItem })
  const { chosenCard, newCardForm, savedCardForm, isFuturePrimary, isSavedForFuture } = paymentOptions
  const { readBillingAddress, ...billing } = useBillingAddress({
    isSignedIn,
    billingAddressIdOfSelectedCard: chosenCard?.billingAddressId,
  })
  const { payWith, ...payment } = usePay()

  const readSavedCard = async (cardId: string) => {
    const values = await checkedValues(savedCardForm)
    return values && { paymentMethodId: cardId, cvv: values.securityCode }
  }
  const readNewCard = async () => {
    const card = await checkedValues(newCardForm)
    return card && { cardDetails: paidCardOf(card), saveCardDetails: isSignedIn && isSavedForFuture }
  }
  const readCard = async () => {
    // Both, so that every fault shows at once; the card's come last and so get the focus.
    const billingAddress = await readBillingAddress()
    if (paymentOptions.selectedTab === 'saved' && !chosenCard) {
      toast.show({ message: t('Payment.Alert.chooseCard'), variant: 'error' })
      return undefined
    }
    const card = await (chosenCard ? readSavedCard(chosenCard.cardId) : readNewCard())
    if (!billingAddress || !card) return undefined
    if (chosenCard && isFuturePrimary && customerId)
      void postPrimaryCard({ cardId: chosenCard.cardId, customerId })
    return { ...card, billingAddress }
  }

  const handlePayNowPress = async () => {
    const outcome = await payWith(readCard)
    const isRefused = outcome?.type === 'declined' && outcome.reason === 'refused'
    if (isRefused || outcome?.type === 'itemsUnavailable') newCardForm.reset()
  }

  return {
    ...billing,
    ...payment,
    ...useOptionsInView(),
    isSignedIn,
    hasSubscriptionItem,
    paymentOptions,
    selectedPaymentMethod,
    setSelectedPaymentMethod,
    handlePayNowPress,
    handlePaypalButtonPress: () => payWith(() => Promise.resolve('payPal')),
    handleTermsAndConditionsPress: () => void openLegalDocWebView('Terms and Conditions'),
  }
}
