/*
 * Lays out the screen for saving a payment card. There are two separate forms, one for the card
 * and one for the billing address, each with its own FormProvider, so that the fields inside find
 * the right form in context. A single button saves through useAddPayment. The tick for the default
 * card belongs to neither form: it is plain state in the hook.
 */
import { FormProvider } from 'react-hook-form'

import { CheckBox, colours, PaymentProviders, Text, TextLink, View } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { BillingAddressSelector } from '@/features/checkout/components/billing-address-selector/billing-address-selector'
import { CreditCardForm } from '@/features/checkout/components/credit-card-form/credit-card-form'

import { useAddPayment } from './use-add-payment'

/** A further payment card for the customer's record. */
export function AddPayment() {
  // addressForm, billingAddressSelector and deviceDataPage pass through from useStoreCard. The
  // cardForm drawn here is the same one that hook was given; with another form, what the customer
  // types wouldn't reach it.
  const { t, cardForm, addressForm, billingAddressSelector, ...payment } = useAddPayment()
  // The address selector reports its options and FormScreen takes the scrolling, so both have to
  // come from the same call.
  const { scrolling, onOptionsShow } = useOptionsInView()
  return (
    <FormScreen
      title={t('Account.addPayment.addPaymentDetails')}
      button={{
        label: t('Account.addPayment.save'),
        onPress: payment.save,
        loading: payment.isSaving,
        testID: 'add-payment-save-cta',
      }}
      footer={
        <Text variant="caption" textAlign="center">
          {t('Account.MyDetails.bySavingYouAgreeToOur')}
          <TextLink variant="caption" bold onPress={payment.openTermsAndConditions}>
            {t('Common.termsAndConditions')}
          </TextLink>
        </Text>
      }
      scrolling={scrolling}
      testID="add-payment-scroll-container"
    >
      <View row centerV justifyContent="space-between">
        <Text variant="caption">{t('Account.addPayment.providerText')}</Text>
        <PaymentProviders width={120} iconNames={['Visa', 'MasterCard', 'AmericanExpress']} />
      </View>
      <FormProvider {...cardForm}>
        <CreditCardForm hideCvvField />
      </FormProvider>
      <CheckBox
        variant="caption"
        label={t('Account.addPayment.setAsDefault')}
        accessibilityLabel={t('Account.addPayment.setAsDefault')}
        checked={payment.saveAsDefault}
        onPress={payment.handleSaveAsDefaultPress}
      />
      <View height={1} bgColor={colours.neutral.smoke.value} />
      <Text variant="subheading" accessibilityRole="header">
        {t('Account.addPayment.billingAddress')}
      </Text>
      <FormProvider {...addressForm}>
        <BillingAddressSelector
          {...billingAddressSelector}
          showMoreThreshold={2}
          onOptionsShow={onOptionsShow}
        />
      </FormProvider>
      {payment.deviceDataPage}
    </FormScreen>
  )
}
