import { CheckBox, ShowMoreList, Skeleton, Stack, Tabs, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'

import { CreditCardForm } from '../credit-card-form/credit-card-form'
import { type PaymentOptionsProps, usePaymentOptions } from './use-payment-options'

const cardsSkeletonLayout = [{ width: '100%', height: 50 }] as const

/** The card to pay with: one that the customer has saved, or a new one. */
export function PaymentOptions(props: PaymentOptionsProps) {
  const { t, selectedTab, ...options } = usePaymentOptions(props)
  if (!options.isSignedIn) return <CreditCardForm />
  return (
    <Stack spacing="xl">
      <Tabs
        accessibilityLabel={t('PaymentOptions.A11y.tabsLabel')}
        options={options.tabOptions}
        selectedTab={selectedTab}
        onTabPress={options.handleTabPress}
      />
      {selectedTab === 'saved' ? (
        <View testID="payment-options-saved-cards">
          <Skeleton isLoading={options.isPaymentCardsLoading} layout={[...cardsSkeletonLayout]}>
            <ShowMoreList data={options.paymentCards} renderItem={options.renderItem} />
          </Skeleton>
        </View>
      ) : (
        <>
          <CreditCardForm />
          {props.hasSubscriptionItem ? null : (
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
                Link: <Text variant="legal" underline accessibilityRole="link" onPress={options.openSheet} />,
              }}
            />
          </Text>
        </>
      )}
    </Stack>
  )
}
