import { useEffect, useRef, useState } from 'react'
import {
  Keyboard,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native'

import { useToast } from '@/components/design-system'
import { useLegalDocWebView } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/auth/use-auth'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { type CustomerPaymentCard, usePostPrimaryCardMutation } from '@/features/customer/payment-cards-api'
import { profileDevice } from '@/platform/device-profiling'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { trackPageView } from '@/telemetry/telemetry'

import {
  forgetSavedPaymentChoices,
  selectSavedPaymentDetails,
  setSignifydSessionId,
} from '../../../../checkout-slice'
import {
  useCreditCardForm,
  useSavedCreditCardForm,
} from '../../../../components/credit-card-form/use-credit-card-form'
import type { PaymentMethod } from '../../../../components/payment-selector/payment-selector'
import { checkedValues } from './checked-values'
import { useBillingAddress } from './use-billing-address'
import { useCardPayment } from './use-card-payment'
import { usePaypalPayment } from './use-paypal-payment'
import { useSelectedCardType } from './use-selected-card-type'

/** What the step leaves behind is only for the payment that it was opened for. */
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
  const toast = useToast()
  const { isSignedIn } = useAuth()
  const { openLegalDocWebView } = useLegalDocWebView()
  const { data: basket } = useGetBasketQuery()
  const customerId = useAppSelector(selectCustomerId)
  const { cardId, isFuturePrimary } = useAppSelector(selectSavedPaymentDetails)
  const [selectedPaymentMethod, setSelectedPaymentMethod] = useState<PaymentMethod>('Card')
  const [cardTab, setCardTab] = useState('saved')
  const [saveCardDetails, setSaveCardDetails] = useState(false)
  const [billingAddressIdOfSelectedCard, setBillingAddressIdOfSelectedCard] = useState('')
  const [isFormSubmitting, setIsFormSubmitting] = useState(false)
  const [postPrimaryCard] = usePostPrimaryCardMutation()

  const newCardForm = useCreditCardForm()
  const savedCardForm = useSavedCreditCardForm(useSelectedCardType(cardId))
  const isSavedCard = isSignedIn && cardTab === 'saved'

  const { storeBillingAddress, isNewAddress, ...billing } = useBillingAddress(isSignedIn)
  const { takePayment, settleFormer, inTurn, ...deviceData } = useCardPayment({
    saveCardDetails,
    addedNewBillingAddressToCard: isNewAddress,
    clearNewCard: () => newCardForm.reset(),
  })

  const scrollViewRef = useRef<ScrollViewInstance>(null)
  const scrollOffset = useRef(0)

  const paySavedCard = async () => {
    const values = cardId ? await checkedValues(savedCardForm) : undefined
    if (!cardId || !values) return
    if (isFuturePrimary && customerId) void postPrimaryCard({ cardId, customerId })
    await takePayment({ paymentMethodId: cardId, cvv: values.securityCode })
  }

  const payNewCard = async () => {
    const card = await checkedValues(newCardForm)
    if (card) await takePayment(card)
  }

  const pay = async () => {
    const former = await settleFormer()
    if (former === 'open') throw new Error('Api error, please try again')
    if (former === 'placed' || !(await storeBillingAddress())) return
    await (isSavedCard ? paySavedCard() : payNewCard())
  }

  // A second press can come before the button is drawn busy.
  const isPaying = useRef(false)
  const handlePayNowPress = async () => {
    if (isPaying.current) return
    isPaying.current = true
    setIsFormSubmitting(true)
    Keyboard.dismiss()
    try {
      await inTurn(pay)
    } catch (error) {
      if (error instanceof Error) toast.show({ message: error.message, variant: 'error' })
    }
    isPaying.current = false
    setIsFormSubmitting(false)
  }

  return {
    ...billing,
    ...deviceData,
    ...usePaypalPayment(),
    isSignedIn,
    hasSubscriptionItem: getBasketItemProperties(basket?.items ?? []).containsSubscription,
    selectedPaymentMethod,
    setSelectedPaymentMethod,
    cardPaymentModeMethods: isSavedCard ? savedCardForm : newCardForm,
    handleCardFormTabChange: setCardTab,
    handleCardPress: (card: CustomerPaymentCard) => {
      setBillingAddressIdOfSelectedCard(card.billingAddressId)
      if (card.cardId !== cardId) savedCardForm.reset()
    },
    handleSaveCardPress: () => setSaveCardDetails((isSaved) => !isSaved),
    billingAddressIdOfSelectedCard,
    isFormSubmitting,
    handlePayNowPress,
    handleTermsAndConditionsPress: () => void openLegalDocWebView('Terms and Conditions'),
    scrollViewRef,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrollOffset.current = nativeEvent.contentOffset.y
    },
    handleOptionsShow: ({ nativeEvent }: LayoutChangeEvent) =>
      scrollViewRef.current?.scrollTo({ y: scrollOffset.current + nativeEvent.layout.height }),
  }
}
