/*
 * Lets the customer choose between a card and PayPal for a plan and draws the form and the button
 * that go with the choice. `usePaymentDetails` holds the chosen method and does the work;
 * `buttonFor` turns its state into the one button of the form screen. The billing address belongs
 * to the card alone and leaves the screen when PayPal is chosen.
 */
import type { ComponentProps } from 'react'
import { FormProvider } from 'react-hook-form'

import { Icon, Text } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { BillingAddressSelector } from '@/features/checkout/components/billing-address-selector/billing-address-selector'
import { PaymentSelector } from '@/features/checkout/components/payment-selector/payment-selector'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { usePaymentDetails } from './use-payment-details'

type PaymentDetailsProps = { route: RouteOf<'SubscriptionPaymentDetailsScreen'> }

/**
 * A method without a case falls through and gives undefined, so the form screen then gets no
 * button. A new method needs a case here as well as an action in the hook.
 */
const buttonFor = (
  payment: ReturnType<typeof usePaymentDetails>,
  t: ReturnType<typeof useTranslation>['t'],
): ComponentProps<typeof FormScreen>['button'] => {
  switch (payment.method) {
    case 'Card':
      return {
        label: t('Account.PaymentDetails.buttonLabel'),
        iconName: 'LockOutline',
        iconOnRight: true,
        loading: payment.isBusy,
        onPress: payment.saveCard,
      }
    case 'Paypal':
      // While busy, the logo and its yellow background are left out, so the button shows its plain
      // loading state. The accessibility label stays, since the logo carries no text.
      return {
        accessibilityLabel: t('Payment.A11y.payWithPaypal'),
        loading: payment.isBusy,
        onPress: payment.agreeWithPayPal,
        children: payment.isBusy ? undefined : <Icon name="PayPalButton" width={60} />,
        style: payment.isBusy ? undefined : { backgroundColor: '#ffc439' },
      }
  }
}

/** Gives a plan another card, or PayPal. */
export function PaymentDetails({ route: { params } }: PaymentDetailsProps) {
  const { t } = useTranslation()
  const { scrolling, onOptionsShow } = useOptionsInView()
  // Only the id is taken from the route; the hook looks up the plan by itself.
  const payment = usePaymentDetails(params.subscriptionId)
  const isCard = payment.method === 'Card'
  // The form's error is shown for the card only. A failed card save therefore doesn't stand above
  // the PayPal choice, whose own failure is told in a toast.
  return (
    <FormScreen
      testID="plan-payment-details"
      title={t('Account.PaymentDetails.title')}
      scrolling={scrolling}
      error={isCard ? payment.error : undefined}
      button={buttonFor(payment, t)}
    >
      <PaymentSelector
        options={payment.options}
        hideCvvField
        selectedPaymentMethod={payment.method}
        selectCard={() => payment.setMethod('Card')}
        selectPaypal={() => payment.setMethod('Paypal')}
      />
      {isCard ? (
        <>
          <Text variant="subheading" accessibilityRole="header">
            {t('Payment.billingAddress')}
          </Text>
          <FormProvider {...payment.addressForm}>
            <BillingAddressSelector {...payment.billingAddressSelector} onOptionsShow={onOptionsShow} />
          </FormProvider>
          {payment.deviceDataPage}
        </>
      ) : null}
    </FormScreen>
  )
}
