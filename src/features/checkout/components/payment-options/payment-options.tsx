import { FormProvider } from 'react-hook-form'

import { CheckBox, Skeleton, Stack, Tabs, Text, TextLink, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

import { CreditCardForm } from '../credit-card-form/credit-card-form'
import { SavedCards } from './saved-cards'
import type { PaymentOptionsState } from './use-payment-options'

const cardsSkeletonLayout = [{ width: '100%', height: 50 }] as const

type PaymentOptionsProps = {
  /** What the screen's `usePaymentOptions` returns. */
  options: PaymentOptionsState
  /** Asks no security code of a saved card. */
  hideCvvField?: boolean
}

/** The card to pay with: one that the customer has saved, or a new one. */
export function PaymentOptions({ options, hideCvvField = false }: PaymentOptionsProps) {
  const { t } = useTranslation()
  const { hasSubscriptionItem, paymentCards, isPaymentCardsLoading, selectedTab } = options
  const newCard = (
    <FormProvider {...options.newCardForm}>
      <CreditCardForm />
    </FormProvider>
  )
  if (!options.isSignedIn) return newCard
  const hasNoCards = !isPaymentCardsLoading && paymentCards.length === 0
  return (
    <Stack spacing="xl">
      <Tabs
        accessibilityLabel={t('PaymentOptions.A11y.tabsLabel')}
        options={[
          {
            id: 'saved',
            label: t('PaymentOptions.savedCards'),
            disabled: hasNoCards || hasSubscriptionItem,
          },
          { id: 'new', label: t('PaymentOptions.addNewCard') },
        ]}
        selectedTab={selectedTab}
        onTabPress={options.handleTabPress}
      />
      {selectedTab === 'saved' ? (
        <View
          role="radiogroup"
          accessibilityLabel={t('PaymentOptions.savedCards')}
          testID="payment-options-saved-cards"
        >
          {isPaymentCardsLoading ? (
            <Skeleton isLoading layout={[...cardsSkeletonLayout]} />
          ) : (
            <SavedCards options={options} hideCvvField={hideCvvField} />
          )}
        </View>
      ) : (
        <>
          {newCard}
          {hasSubscriptionItem ? null : (
            <CheckBox
              variant="caption"
              label={t('PaymentOptions.saveCardDetails')}
              accessibilityLabel={t('PaymentOptions.saveCardDetails')}
              checked={options.isSavedForFuture}
              disabled={options.alwaysSaveForFutureUse}
              onPress={options.handleSaveCardCheckboxPress}
            />
          )}
          <Text variant="legal">
            <Trans
              i18nKey="PaymentOptions.cardDetailsNote"
              components={{
                Link: <TextLink variant="legal" onPress={() => openSheet('payment-options-sheet')} />,
              }}
            />
          </Text>
        </>
      )}
    </Stack>
  )
}
