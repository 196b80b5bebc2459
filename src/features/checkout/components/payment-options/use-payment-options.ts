import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

import {
  selectSavedPaymentDetails,
  setIsFuturePrimary,
  setSavedPaymentCardId,
} from '@/features/checkout/checkout-slice'
import { useGetPaymentCardsQuery, type CustomerPaymentCard } from '@/features/checkout/payment-cards-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useCreditCardForm, useSavedCreditCardForm } from '../credit-card-form/use-credit-card-form'

type Settings = {
  isSignedIn: boolean
  /** A plan is paid by a card entered for it. */
  hasSubscriptionItem?: boolean
  alwaysSaveForFutureUse?: boolean
}

/**
 * Which card is to pay: the screen calls this and hands the whole result to its `PaymentSelector`, so that the card
 * charged is the card shown.
 */
export const usePaymentOptions = ({
  isSignedIn,
  hasSubscriptionItem = false,
  alwaysSaveForFutureUse = false,
}: Settings) => {
  const dispatch = useAppDispatch()
  const customerId = useAppSelector(selectCustomerId)
  const { cardId, isFuturePrimary } = useAppSelector(selectSavedPaymentDetails)
  const { currentData, isLoading } = useGetPaymentCardsQuery(
    isSignedIn && customerId ? customerId : skipToken,
  )
  const [pressedTab, handleTabPress] = useState<string>()
  const [isSavedForFuture, setIsSavedForFuture] = useState(alwaysSaveForFutureUse)

  const primary = currentData?.find(({ isPrimary }) => isPrimary)
  const chosenCard = currentData?.find((card) => card.cardId === cardId) ?? primary
  const firstTab = currentData && !primary ? 'new' : 'saved'
  const selectedTab = isSignedIn && !hasSubscriptionItem ? (pressedTab ?? firstTab) : 'new'
  const newCardForm = useCreditCardForm()
  const savedCardForm = useSavedCreditCardForm(chosenCard?.cardType === 'AmericanExpress')

  return {
    isSignedIn,
    hasSubscriptionItem,
    alwaysSaveForFutureUse,
    isPaymentCardsLoading: isLoading,
    paymentCards: currentData ?? [],
    selectedTab,
    handleTabPress,
    /** The saved card that pays; nothing while a new one is entered. */
    chosenCard: selectedTab === 'saved' ? chosenCard : undefined,
    selectCard: (card: CustomerPaymentCard) => {
      // The security code typed belongs to the card before.
      if (card.cardId !== chosenCard?.cardId) savedCardForm.reset()
      dispatch(setSavedPaymentCardId(card.cardId))
    },
    newCardForm,
    savedCardForm,
    isFuturePrimary,
    toggleFuturePrimary: () => {
      if (chosenCard) dispatch(setSavedPaymentCardId(chosenCard.cardId))
      dispatch(setIsFuturePrimary(!isFuturePrimary))
    },
    isSavedForFuture,
    handleSaveCardCheckboxPress: () => setIsSavedForFuture(!isSavedForFuture),
  }
}

export type PaymentOptionsState = ReturnType<typeof usePaymentOptions>
