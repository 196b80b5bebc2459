import { FormProvider } from 'react-hook-form'

import {
  AnimatedView,
  animationStyles,
  Button,
  PaymentProviders,
  Skeleton,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import { Locked } from '@/components/locked/locked'
import { DeliveryAddressSelector } from '@/features/checkout/components/delivery-address-selector/delivery-address-selector'
import type { AddressFormWithLookupProps } from '@/features/customer/components/address-form/address-form-with-lookup'
import { DeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/delivery-details-form'
import { PersonalDetailsForm } from '@/features/customer/components/personal-details-form/personal-details-form'

import type { DeliverySending } from '../use-send-delivery'
import { DeliveryDate } from './delivery-date'
import type { AddressChoice } from './use-address-choice'
import { useHomeDelivery } from './use-home-delivery'

const optionsSkeleton = [
  { width: '100%', height: 86 },
  { width: '100%', height: 86, marginTop: 12 },
] as const satisfies object[]

type HomeDeliveryProps = Pick<AddressFormWithLookupProps, 'onOptionsShow'> & {
  choice: AddressChoice
  sending: DeliverySending
}

/** Where an order goes and when it gets there. */
export function HomeDelivery({ onOptionsShow, choice, sending }: HomeDeliveryProps) {
  const { t, customerData, homeDeliveryOptions, isSending, ...delivery } = useHomeDelivery(choice, sending)
  const addressForm = { onOptionsShow, checkboxProps: { disabled: choice.isReusedByPlan } }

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
      <Locked isLocked={isSending}>
        <FormProvider {...choice.form}>
          {delivery.isSignedIn ? (
            customerData && (
              <DeliveryAddressSelector
                {...addressForm}
                {...delivery.start}
                onTabPress={choice.setTab}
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
      </Locked>
      {delivery.isFormExpanded ? (
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack spacing="xl" testID="delivery-date-container">
            <Locked isLocked={isSending}>
              <Stack spacing="xl">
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
              </Stack>
            </Locked>
            <Button
              label={t('Delivery.continueToPayment')}
              testID="home-delivery-submit"
              disabled={!delivery.deliveryDateSelected || !delivery.isComplete}
              loading={isSending || delivery.isLoadingPromise}
              onPress={delivery.handleFormSubmission}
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
