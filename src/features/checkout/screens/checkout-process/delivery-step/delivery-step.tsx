import { Alert, Text } from '@/components/design-system'
import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { DeliveryOptions } from '@/features/checkout/components/delivery-options/delivery-options'

import { StepFrame } from '../step-frame'
import { Collection } from './collection/collection'
import { useCollector } from './collection/use-collector'
import { GuestEmail } from './guest-email'
import { HomeDelivery } from './home-delivery/home-delivery'
import { useAddressChoice } from './home-delivery/use-address-choice'
import { useDelivery } from './use-delivery'
import { useNoteTyped } from './use-note-typed'

/** The checkout's first step: how the order gets to the shopper. */
export function DeliveryStep() {
  const { t, sending, ...delivery } = useDelivery()
  const { deliveryMethod, availableForClickAndCollect } = delivery
  const addressChoice = useAddressChoice()
  const collector = useCollector()
  useNoteTyped(addressChoice, collector)
  const { scrolling, onOptionsShow } = useOptionsInView()
  return (
    <StepFrame {...scrolling} verticalOffset={90} testID="delivery-scroll-container">
      <GuestEmail />
      {delivery.isCollectionRefused ? (
        <Alert
          theme="warning"
          iconName="InfoOutline"
          label={t('Delivery.disabledClickAndCollect')}
          testID="click-and-collect-disabled-alert"
        />
      ) : null}
      <Text variant="subheading" medium role="heading">
        {t('Delivery.deliveryMethod')}
      </Text>
      <DeliveryOptions
        isDisabled={!delivery.availabilityReady || sending.isSending}
        disableClickAndCollect={!availableForClickAndCollect}
        disableHomeDelivery={!delivery.availableForHomeDelivery}
        deliveryMethod={deliveryMethod}
        handleDeliveryMethodChange={delivery.handleDeliveryMethodChange}
      />
      {delivery.containsSubscription ? (
        <Alert theme="warning" iconName="InfoOutline" label={t('Delivery.subscriptionDeliveryInfoText')} />
      ) : null}
      {deliveryMethod === 'ClickAndCollect' && availableForClickAndCollect ? (
        <Collection
          products={delivery.products}
          basketTotal={delivery.basketTotal}
          collector={collector}
          sending={sending}
        />
      ) : null}
      {deliveryMethod === 'HomeDelivery' ? (
        <HomeDelivery onOptionsShow={onOptionsShow} choice={addressChoice} sending={sending} />
      ) : null}
    </StepFrame>
  )
}
