import type { ReactElement } from 'react'

import {
  AnimatedView,
  animationStyles,
  Button,
  spacing,
  Stack,
  Text,
  TextLink,
  View,
} from '@/components/design-system'
import { PaymentSelector } from '@/features/checkout/components/payment-selector/payment-selector'
import { PayPalButton } from '@/features/checkout/components/paypal/paypal-button'
import { useTranslation } from '@/i18n/use-translation'

import { StepFrame } from '../step-frame'
import { usePayment } from './hooks/use-payment'
import { BillingAddress } from './subcomponents/billing-address'
import { SubscriptionPaymentWarning } from './subcomponents/subscription-payment-warning'

/** What the chosen way to pay asks for, and its button. */
function WayToPay(payment: ReturnType<typeof usePayment>): ReactElement {
  const { t } = useTranslation()
  const { hasSubscriptionItem } = payment
  switch (payment.selectedPaymentMethod) {
    case 'Paypal':
      return (
        <Stack spacing="xl">
          <SubscriptionPaymentWarning
            ctaText={t('Payment.paypal')}
            hasSubscriptionItem={hasSubscriptionItem}
          />
          <PayPalButton
            handleOnPress={() => void payment.handlePaypalButtonPress()}
            isLoading={payment.isPaying}
          />
        </Stack>
      )
    case 'Card':
      return (
        <AnimatedView {...animationStyles.fadeInFadeOut} style={{ gap: spacing.xl }}>
          <Text variant="subheading" medium role="heading">
            {t('Payment.billingAddress')}
          </Text>
          <BillingAddress {...payment} />
          <SubscriptionPaymentWarning
            ctaText={t('Payment.payNow')}
            hasSubscriptionItem={hasSubscriptionItem}
          />
          <Button
            label={t('Payment.payNow')}
            iconName="LockOutline"
            iconOnRight
            loading={payment.isPaying}
            onPress={() => void payment.handlePayNowPress()}
            testID="payment-pay-now-button"
          />
        </AnimatedView>
      )
  }
}

/** The checkout's second step: how the order is paid. */
export function PaymentStep() {
  const { t } = useTranslation()
  const payment = usePayment()
  const { hasSubscriptionItem } = payment
  return (
    <StepFrame {...payment.scrolling} verticalOffset={80} testID="payment-scroll-container">
      <Text variant="subheading" medium role="heading">
        {t('Payment.chooseAPaymentMethod')}
      </Text>
      <PaymentSelector
        options={payment.paymentOptions}
        selectCard={() => payment.setSelectedPaymentMethod('Card')}
        selectPaypal={() => payment.setSelectedPaymentMethod('Paypal')}
        selectedPaymentMethod={payment.selectedPaymentMethod}
      />
      <WayToPay {...payment} />
      {payment.deviceDataPage}
      {hasSubscriptionItem ? null : (
        <View row wrap center columnGap="xxs">
          <Text variant="caption" maxFontSizeMultiplier={1.2}>
            {t('Payment.agreementText')}
          </Text>
          <TextLink
            variant="caption"
            maxFontSizeMultiplier={1.2}
            onPress={payment.handleTermsAndConditionsPress}
          >
            {t('Payment.termsAndConditions')}
          </TextLink>
        </View>
      )}
    </StepFrame>
  )
}
