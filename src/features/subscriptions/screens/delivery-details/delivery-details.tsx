import { FormProvider } from 'react-hook-form'

import { Text, TextButton } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { ClickAndCollect } from '@/features/checkout/components/click-and-collect/click-and-collect'
import { DeliveryAddressSelector } from '@/features/checkout/components/delivery-address-selector/delivery-address-selector'
import { DeliveryOptions } from '@/features/checkout/components/delivery-options/delivery-options'
import { PlanDestination } from '@/features/subscriptions/components/plan-details/plan-destination'
import { isHealth } from '@/features/subscriptions/components/plan-kind'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { useDeliveryDetails } from './use-delivery-details'

type DeliveryDetailsProps = { route: RouteOf<'DeliveryDetailsScreen'> }

/** Sends a plan's orders to another address, or to a store. */
export function DeliveryDetails({ route: { params } }: DeliveryDetailsProps) {
  const { t, under } = useTranslation()
  const say = under('Account.updateSubscriptionAddress')
  const { scrolling, onOptionsShow } = useOptionsInView()
  const delivery = useDeliveryDetails(params)
  const { method, initialStore, isSearching, form } = delivery

  const stores = () =>
    isSearching ? (
      <ClickAndCollect
        displayFindAStoreTitle
        products={[]}
        basketTotal={0}
        hideAvailability
        preselectedStore={delivery.chosenStore}
        onSelectStore={delivery.selectStore}
      />
    ) : (
      <>
        <Text variant="subheading" bold accessibilityRole="header">
          {say('defaultCentreTitle')}
        </Text>
        <PlanDestination plan={{ deliveryMethod: 'ClickAndCollect', storeDetails: initialStore }} />
        <TextButton
          label={say('changeCentreButtonLabel')}
          theme="brandDark"
          fullWidth={false}
          style={{ alignSelf: 'flex-start' }}
          onPress={delivery.search}
        />
      </>
    )

  return (
    <FormScreen
      testID="plan-delivery-details"
      title={t('Delivery.deliveryMethod')}
      scrolling={scrolling}
      error={delivery.error}
      button={{
        label: say('buttonLabel'),
        accessibilityLabel: say('confirmAccessibility'),
        loading: delivery.isSaving,
        disabled: !delivery.canSave,
        onPress: delivery.save,
      }}
    >
      <DeliveryOptions
        deliveryMethod={method}
        handleDeliveryMethodChange={delivery.setMethod}
        disableClickAndCollect={isHealth(params.subscriptionType)}
      />
      {method === 'ClickAndCollect' ? (
        stores()
      ) : (
        <FormProvider {...form}>
          <DeliveryAddressSelector
            startingAddressId={delivery.addressId}
            startsWithPrimary={!params.addressId}
            startsWithNewAddress={delivery.tab === 'new'}
            onSavedAddressSelection={({ id }) => delivery.setAddressId(id)}
            onSaveAsPrimaryAddress={delivery.toggleNewDefault}
            onTabPress={delivery.setTab}
            onOptionsShow={onOptionsShow}
          />
        </FormProvider>
      )}
    </FormScreen>
  )
}
