import { useSafeAreaInsets } from 'react-native-safe-area-context'

import {
  Alert,
  colours,
  KeyboardScrollView,
  spacing,
  Stack,
  StepIndicator,
  Text,
  View,
} from '@/components/design-system'
import { DeliveryOptions } from '@/features/checkout/components/delivery-options/delivery-options'
import { useCheckoutStep } from '@/features/checkout/use-checkout-step'

import { OrderSummary } from '../order-summary/order-summary'
import { Collection } from './collection/collection'
import { HomeDelivery } from './home-delivery/home-delivery'
import { useDelivery } from './use-delivery'

/** The checkout's first step: how the order gets to the shopper. */
export function DeliveryStep() {
  const { t, ...delivery } = useDelivery()
  const { steps, currentStep } = useCheckoutStep()
  const { bottom } = useSafeAreaInsets()
  const { deliveryMethod, availableForClickAndCollect } = delivery
  return (
    <View flex bgColor={colours.neutral.snow.value}>
      <KeyboardScrollView
        ref={delivery.scrollViewRef}
        verticalOffset={90}
        scrollEventThrottle={200}
        onScroll={delivery.handleScroll}
        contentContainerStyle={{ paddingBottom: bottom || spacing.xxl }}
        testID="delivery-scroll-container"
      >
        <View bgColor={colours.neutral.white.value}>
          <StepIndicator arrow steps={steps} currentStep={currentStep} />
        </View>
        <OrderSummary />
        <View fullWidth maxWidth={640} alignSelf="center" paddingHorizontal="lg" paddingTop="xxl">
          <Stack spacing="xl">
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
              <Alert
                theme="warning"
                iconName="InfoOutline"
                label={t('Delivery.subscriptionDeliveryInfoText')}
              />
            ) : null}
            {deliveryMethod === 'ClickAndCollect' && availableForClickAndCollect ? (
              <Collection products={delivery.products} basketTotal={delivery.basketTotal} />
            ) : null}
            {deliveryMethod === 'HomeDelivery' ? (
              <HomeDelivery onOptionsShow={delivery.scrollToShowOptions} />
            ) : null}
          </Stack>
        </View>
      </KeyboardScrollView>
    </View>
  )
}
