import { FormProvider, type UseFormReturn } from 'react-hook-form'

import { ExpandableRadio, PaymentProviders, Stack, Text, View, colours } from '@/components/design-system'
import type { CustomerPaymentCard } from '@/features/customer/payment-cards-api'
import { useTranslation } from '@/i18n/use-translation'
import { config, isOn } from '@/platform/config'

import type { CardValues } from '../credit-card-form/use-credit-card-form'
import { PaymentOptions } from '../payment-options/payment-options'

export type PaymentMethod = 'Card' | 'Paypal'
export type SavedCardValues = Pick<CardValues, 'securityCode'>
/** The form of a new card or that of a saved one, whichever is shown. */
export type CardFormMethods = UseFormReturn<CardValues> | UseFormReturn<SavedCardValues>

type PaymentSelectorProps = {
  alwaysSaveForFutureUse?: boolean
  cardPaymentModeMethods: CardFormMethods
  isSignedIn: boolean
  hasSubscriptionItem?: boolean
  hideCvvField?: boolean
  hidePaypal?: boolean
  handleCardFormTabChange: (tab: string) => void
  handleCardPress: (card: CustomerPaymentCard) => void
  handleSaveCardPress: () => void
  selectCard: () => void
  selectPaypal: () => void
  selectedPaymentMethod: PaymentMethod
}

const CardSchemes = () => (
  <View paddingRight="md">
    <PaymentProviders width={120} iconNames={['Visa', 'MasterCard', 'AmericanExpress']} />
  </View>
)
const PayPalMark = () => (
  <View paddingRight="md">
    <PaymentProviders width={40} iconNames={['PayPal']} />
  </View>
)

/** The ways to pay. */
export function PaymentSelector({
  cardPaymentModeMethods,
  hidePaypal = false,
  handleCardFormTabChange,
  handleCardPress,
  handleSaveCardPress,
  selectCard,
  selectPaypal,
  selectedPaymentMethod,
  ...options
}: PaymentSelectorProps) {
  const { t } = useTranslation()
  return (
    <Stack spacing="lg" testID="payment-payment-methods-container">
      <ExpandableRadio
        label={t('Payment.creditOrDebit')}
        selected={selectedPaymentMethod === 'Card'}
        onPress={selectCard}
        HeaderRightComponent={CardSchemes}
      >
        {/* Both forms have the field for the security code; the fields of a new card are drawn in its own only. */}
        <FormProvider {...(cardPaymentModeMethods as UseFormReturn<SavedCardValues>)}>
          <PaymentOptions
            {...options}
            onCardSelection={handleCardPress}
            onSavedForFuturePress={handleSaveCardPress}
            onTabChange={handleCardFormTabChange}
          />
        </FormProvider>
      </ExpandableRadio>
      {hidePaypal ? null : (
        <>
          <View fullWidth height={1} bgColor={colours.neutral.smoke.value} />
          <ExpandableRadio
            label={t('Payment.paypal')}
            selected={selectedPaymentMethod === 'Paypal'}
            onPress={selectPaypal}
            disabled={isOn(config.DISABLE_PAYPAL)}
            HeaderRightComponent={PayPalMark}
          >
            <Text variant="caption" numberOfLines={3}>
              {t('Payment.paypalDisclaimerText')}
            </Text>
          </ExpandableRadio>
        </>
      )}
    </Stack>
  )
}
