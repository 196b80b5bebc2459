import { FormProvider } from 'react-hook-form'

import { addressFormatter, colours, ExpandableRadio, Stack, Text, View } from '@/components/design-system'
import { BillingAddressSelector } from '@/features/checkout/components/billing-address-selector/billing-address-selector'
import { AddressFormWithLookup } from '@/features/customer/components/address-form/address-form-with-lookup'
import { useTranslation } from '@/i18n/use-translation'

import type { usePayment } from '../hooks/use-payment'

type BillingAddressProps = Pick<
  ReturnType<typeof usePayment>,
  | 'addressFormMethods'
  | 'billingAddressSelector'
  | 'deliveryAddress'
  | 'deliveryMethod'
  | 'onOptionsShow'
  | 'isSignedIn'
  | 'selectedAddressOption'
  | 'setSelectedAddressOption'
>

/** The address that the card is registered at. */
export function BillingAddress({ addressFormMethods, isSignedIn, ...billing }: BillingAddressProps) {
  return (
    <FormProvider {...addressFormMethods}>
      {isSignedIn ? (
        <BillingAddressSelector {...billing.billingAddressSelector} onOptionsShow={billing.onOptionsShow} />
      ) : (
        <GuestBillingAddress {...billing} />
      )}
    </FormProvider>
  )
}

function GuestBillingAddress({
  deliveryAddress,
  deliveryMethod,
  selectedAddressOption,
  setSelectedAddressOption,
  onOptionsShow,
}: Omit<BillingAddressProps, 'addressFormMethods' | 'billingAddressSelector' | 'isSignedIn'>) {
  const { t } = useTranslation()
  const isDelivered = deliveryMethod === 'HomeDelivery'
  return (
    <Stack
      spacing="lg"
      role="radiogroup"
      accessibilityLabel={t('Payment.billingAddress')}
      testID="payment-billing-address-container"
    >
      {isDelivered ? (
        <>
          <ExpandableRadio
            testID="payment-use-same-as-delivery-container"
            label={t('Payment.sameAsDeliveryAddress')}
            selected={selectedAddressOption === 'Delivery'}
            onPress={() => setSelectedAddressOption('Delivery')}
          >
            <Text variant="caption">{addressFormatter(deliveryAddress)}</Text>
          </ExpandableRadio>
          <View fullWidth height={1} bgColor={colours.neutral.smoke.value} />
        </>
      ) : null}
      <ExpandableRadio
        testID="payment-use-different-billing-radio-container"
        label={t(isDelivered ? 'Payment.useADifferentBillingAddress' : 'Payment.enterBillingAddress')}
        selected={selectedAddressOption === 'Billing'}
        onPress={() => setSelectedAddressOption('Billing')}
      >
        <AddressFormWithLookup checkboxMode="save for future use" onOptionsShow={onOptionsShow} />
      </ExpandableRadio>
    </Stack>
  )
}
