import { colours, ExpandableRadio, PaymentProviders, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config, isOn } from '@/platform/config'

import { PaymentOptions } from '../payment-options/payment-options'
import type { PaymentOptionsState } from '../payment-options/use-payment-options'

export type PaymentMethod = 'Card' | 'Paypal'

type PaymentSelectorProps = {
  /** What the screen's `usePaymentOptions` returns. */
  options: PaymentOptionsState
  hideCvvField?: boolean
  hidePaypal?: boolean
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
  options,
  hideCvvField = false,
  hidePaypal = false,
  selectCard,
  selectPaypal,
  selectedPaymentMethod,
}: PaymentSelectorProps) {
  const { t } = useTranslation()
  return (
    <Stack
      spacing="lg"
      role="radiogroup"
      accessibilityLabel={t('Payment.chooseAPaymentMethod')}
      testID="payment-payment-methods-container"
    >
      <ExpandableRadio
        label={t('Payment.creditOrDebit')}
        selected={selectedPaymentMethod === 'Card'}
        onPress={selectCard}
        HeaderRightComponent={CardSchemes}
      >
        <PaymentOptions options={options} hideCvvField={hideCvvField} />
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
