import { Alert, Text } from '@/components/design-system'
import { DeliveryOptions } from '@/features/checkout/components/delivery-options/delivery-options'

import { StepFrame } from '../step-frame'
import { Collection } from './collection/collection'
import { HomeDelivery } from './home-delivery/home-delivery'
import { useDelivery } from './use-delivery'

/** The checkout's first step: how the order gets to the shopper. */
export function DeliveryStep() {
  const { t, ...delivery } = useDelivery()
  const { deliveryMethod, availableForClickAndCollect } = delivery
  return (
    <StepFrame
      ref={delivery.scrollViewRef}
      verticalOffset={90}
      onScroll={delivery.handleScroll}
      testID="delivery-scroll-container"
    >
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
        isDisabled={!delivery.availabilityReady}
        disableClickAndCollect={!availableForClickAndCollect}
        disableHomeDelivery={!delivery.availableForHomeDelivery}
        deliveryMethod={deliveryMethod}
        handleDeliveryMethodChange={delivery.handleDeliveryMethodChange}
      />
      {delivery.containsSubscription ? (
        <Alert theme="warning" iconName="InfoOutline" label={t('Delivery.subscriptionDeliveryInfoText')} />
      ) : null}
      {deliveryMethod === 'ClickAndCollect' && availableForClickAndCollect ? (
        <Collection products={delivery.products} basketTotal={delivery.basketTotal} />
      ) : null}
      {deliveryMethod === 'HomeDelivery' ? (
        <HomeDelivery onOptionsShow={delivery.scrollToShowOptions} />
      ) : null}
    </StepFrame>
  )
}
