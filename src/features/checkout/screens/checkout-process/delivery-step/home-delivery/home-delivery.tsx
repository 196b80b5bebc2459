import { FormProvider } from 'react-hook-form'

import {
  AnimatedView,
  animationStyles,
  PaymentProviders,
  Skeleton,
  Button,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import { DeliveryDetailsForm } from '@/features/account/components/delivery-details-form/delivery-details-form'
import type { AddressFormWithLookupProps } from '@/features/checkout/components/address-form/address-form-with-lookup'
import { DeliveryAddressSelector } from '@/features/checkout/components/delivery-address-selector/delivery-address-selector'
import { PersonalDetailsForm } from '@/features/registration/components/personal-details-form/personal-details-form'

import { DeliveryDate } from './delivery-date'
import { useHomeDelivery } from './use-home-delivery'

const optionsSkeleton = [
  { width: '100%', height: 86 },
  { width: '100%', height: 86, marginTop: 12 },
] as const satisfies object[]

/** Where an order goes and when it gets there. */
export function HomeDelivery({ onOptionsShow }: Pick<AddressFormWithLookupProps, 'onOptionsShow'>) {
  const { t, customerData, homeDeliveryOptions, ...delivery } = useHomeDelivery()
  const addressForm = { onOptionsShow, checkboxProps: { disabled: delivery.hasSubscriptionItem } }

  const dates = () => {
    if (delivery.hasPromiseFailed)
      return (
        <Button variant="outlined" label={t('Common.errorMessage.tryAgain')} onPress={delivery.tryAgain} />
      )
    return (
      <Skeleton
        isLoading={!homeDeliveryOptions}
        layout={optionsSkeleton}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        {homeDeliveryOptions ? (
          <DeliveryDate
            homeDeliveryOptions={homeDeliveryOptions}
            setDeliveryDateSelected={delivery.setDeliveryDateSelected}
          />
        ) : null}
      </Skeleton>
    )
  }

  return (
    <Stack spacing="xl" testID="home-delivery-container">
      <Text variant="subheading" medium role="heading">
        {t('Delivery.deliveryDetails')}
      </Text>
      <FormProvider {...delivery.deliveryDetailsFormMethods}>
        {delivery.isSignedIn ? (
          customerData && (
            <DeliveryAddressSelector
              {...addressForm}
              onTabPress={delivery.handleTabPress}
              onSavedAddressSelection={delivery.handleSavedAddressSelection}
              onSaveAsPrimaryAddress={delivery.handleSaveAsPrimaryPress}
            />
          )
        ) : (
          <DeliveryDetailsForm
            {...addressForm}
            mobileSupportText={t('AddressSelector.contactYouAboutYourOrder')}
          />
        )}
      </FormProvider>
      {delivery.isFormExpanded ? (
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack spacing="xl" testID="delivery-date-container">
            <Stack spacing="lg">
              <Text variant="subheading" medium role="heading" testID="delivery-dates">
                {t('Delivery.deliveryDate.subheading')}
              </Text>
              {dates()}
            </Stack>
            {delivery.isMigratedUserWithNoPhoneNumber ? (
              <PersonalDetailsForm
                control={delivery.control}
                showFirstNameField={false}
                showLastNameField={false}
              />
            ) : null}
            <Button
              label={t('Delivery.continueToPayment')}
              testID="home-delivery-submit"
              disabled={!delivery.deliveryDateSelected || !delivery.isComplete}
              loading={delivery.isLoading || delivery.isLoadingPromise}
              onPress={() => void delivery.handleFormSubmission()}
            />
            <View alignItems="center">
              <PaymentProviders width={180} iconNames={['Visa', 'MasterCard', 'AmericanExpress', 'PayPal']} />
            </View>
          </Stack>
        </AnimatedView>
      ) : null}
    </Stack>
  )
}
