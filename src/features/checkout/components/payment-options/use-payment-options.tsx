import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Controller, useFormContext } from 'react-hook-form'

import { SavedPaymentCard } from '@/components/design-system'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { type CustomerPaymentCard, useGetPaymentCardsQuery } from '@/features/customer/payment-cards-api'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { selectSavedPaymentDetails, setIsFuturePrimary, setSavedPaymentCardId } from '../../checkout-slice'
import type { CardValues } from '../credit-card-form/use-credit-card-form'

export type PaymentOptionsProps = {
  /** A plan is paid by a card entered for it. */
  hasSubscriptionItem?: boolean
  hideCvvField?: boolean
  onTabChange?: (tab: string) => void
  onCardSelection: (card: CustomerPaymentCard) => void
  onSavedForFuturePress: (isSaved: boolean) => void
  isSignedIn: boolean
  alwaysSaveForFutureUse?: boolean
}

export const usePaymentOptions = ({
  hasSubscriptionItem = false,
  hideCvvField = false,
  onTabChange,
  onCardSelection,
  onSavedForFuturePress,
  isSignedIn,
  alwaysSaveForFutureUse = false,
}: PaymentOptionsProps) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { control } = useFormContext<Pick<CardValues, 'securityCode'>>()
  const customerId = useAppSelector(selectCustomerId)
  const savedPaymentDetails = useAppSelector(selectSavedPaymentDetails)
  const { currentData, isLoading } = useGetPaymentCardsQuery(
    isSignedIn && customerId ? customerId : skipToken,
  )
  const [selectedTab, setSelectedTab] = useState('saved')
  const [isSavedForFuture, setIsSavedForFuture] = useState(alwaysSaveForFutureUse)

  const handleTabPress = (tab: string) => {
    setSelectedTab(tab)
    onTabChange?.(tab)
  }
  const selectCard = (card: CustomerPaymentCard) => {
    dispatch(setSavedPaymentCardId(card.cardId))
    onCardSelection(card)
  }

  const isStarted = useRef(false)
  const start = useEffectEvent((cards: CustomerPaymentCard[]) => {
    const primary = cards.find(({ isPrimary }) => isPrimary)
    if (hasSubscriptionItem || !primary) handleTabPress('new')
    else selectCard(primary)
  })
  useEffect(() => {
    if (!currentData || isStarted.current) return
    isStarted.current = true
    start(currentData)
  }, [currentData])

  const renderItem = (card: CustomerPaymentCard, index: number) => {
    const { cardId, isFuturePrimary } = savedPaymentDetails
    return (
      <Controller
        control={control}
        name="securityCode"
        render={({ field, fieldState }) => (
          <SavedPaymentCard
            cardDetails={card}
            selected={cardId ? card.cardId === cardId : card.isPrimary}
            onSelect={selectCard}
            hideRightIcon
            hideCvvField={hideCvvField}
            securityCodeValue={field.value ?? ''}
            onSecurityCodeChange={field.onChange}
            onBlur={field.onBlur}
            error={fieldState.error?.message}
            saveAsPrimary={isFuturePrimary}
            onSaveAsPrimaryToggle={() => dispatch(setIsFuturePrimary(!isFuturePrimary))}
            testID={`payment-card-${index}`}
          />
        )}
      />
    )
  }

  return {
    t,
    alwaysSaveForFutureUse,
    isSignedIn,
    isPaymentCardsLoading: isLoading,
    paymentCards: currentData ?? [],
    selectedTab,
    handleTabPress,
    tabOptions: [
      {
        id: 'saved',
        label: t('PaymentOptions.savedCards'),
        disabled: currentData?.length === 0 || hasSubscriptionItem,
      },
      { id: 'new', label: t('PaymentOptions.addNewCard') },
    ],
    isSavedForFuture,
    handleSaveCardCheckboxPress: () => {
      setIsSavedForFuture(!isSavedForFuture)
      onSavedForFuturePress(!isSavedForFuture)
    },
    openSheet: () => void SheetManager.show('payment-options-sheet'),
    renderItem,
  }
}
