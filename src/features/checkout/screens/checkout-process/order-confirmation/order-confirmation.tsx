import { ScrollView, useWindowDimensions } from 'react-native'

import {
  Alert,
  AnimatedView,
  AnimationPlayer,
  animationStyles,
  Button,
  colours,
  columnOf,
  Skeleton,
  spacing,
  Stack,
  StepIndicator,
  Text,
  View,
  type AnimationPlayerProps,
} from '@/components/design-system'
import { PricingSummary } from '@/features/basket/components/pricing-summary/pricing-summary'
import { Trans } from '@/i18n/trans'

import { SummaryLines } from '../order-summary/summary-lines'
import { useLogPurchaseEvent } from './hooks/use-log-purchase-event'
import { useOrderConfirmation } from './hooks/use-order-confirmation'
import { orderConfirmationSkeletonLayout } from './skeleton-layout'
import { CreateAnAccountBenefits } from './subcomponents/create-an-account-benefits'
import { OrderConfirmationDeliveryDate } from './subcomponents/order-confirmation-delivery-date'
import { OrderDetails } from './subcomponents/order-details'
import { HealthPlanUsps, TidewellUsps } from './subcomponents/plan-benefits'
import { SubscriptionFurtherInformation } from './subcomponents/subscription-further-information'

const { neutral, brand } = colours
const column = columnOf('form')

/** The checkout's last step: thanks, and everything about the order that was made. */
export function OrderConfirmation({
  animationJson,
}: {
  animationJson?: AnimationPlayerProps['source'] | undefined
}) {
  useLogPurchaseEvent()
  const { width } = useWindowDimensions()
  const { t, orderSummaryData: order, isClickAndCollect, ...confirmation } = useOrderConfirmation()
  const items = order?.items ?? []
  const side = Math.min(width * 0.7, 320)
  return (
    <ScrollView testID="order-confirmation-screen" style={{ backgroundColor: neutral.snow.value }}>
      <View bgColor={neutral.white.value}>
        <StepIndicator arrow steps={confirmation.steps} currentStep={confirmation.currentStep} />
      </View>
      <View
        center
        accessible
        role="img"
        accessibilityLabel={t('OrderConfirmation.A11y.animatedImage')}
        minHeight={side}
      >
        {animationJson ? (
          <AnimationPlayer source={animationJson} style={{ width: side, height: side }} />
        ) : null}
      </View>
      <Skeleton
        isLoading={confirmation.isLoading}
        layout={orderConfirmationSkeletonLayout}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack spacing="xxl" paddingHorizontal="lg" paddingBottom="xxl" style={column}>
            <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
              {t('OrderConfirmation.thankYouForYourOrder')}
            </Text>
            {order ? (
              <View
                center
                accessible
                accessibilityLabel={t('Accessibility.yourOrderNumberIs', { orderNumber: order.orderNumber })}
              >
                <Text>{t('OrderConfirmation.orderNumberLabel')}</Text>
                <Text variant="heading_3" color={brand.base.value} testID="order-confirmation-order-number">
                  {order.orderNumber}
                </Text>
              </View>
            ) : null}
            {order ? (
              <Text textAlign="center">
                <Trans
                  i18nKey="OrderConfirmation.wellSendAConfirmationEmail"
                  values={{ emailAddress: order.emailAddress }}
                  components={{ BoldText: <Text bold /> }}
                />
              </Text>
            ) : (
              <Text textAlign="center">{t('OrderConfirmation.detailsAreLate')}</Text>
            )}
            {confirmation.hasHealthPlanItem ? (
              <Alert
                theme="healthPlan"
                iconName="HealthPlanOutline"
                label={t('OrderConfirmation.healthPlanDeliveryStatement')}
              />
            ) : null}
            {order ? (
              <OrderConfirmationDeliveryDate orderSummaryData={order} isClickAndCollect={isClickAndCollect} />
            ) : null}
            {confirmation.hasHealthPlanItem ? <HealthPlanUsps /> : null}
            {confirmation.hasSubscriptionItem ? <TidewellUsps /> : null}
            {confirmation.isGuest ? <CreateAnAccountBenefits /> : null}
          </Stack>
          <View bgColor={neutral.white.value}>
            <Stack spacing="xl" paddingHorizontal="lg" paddingVertical="xxl" style={column}>
              {order ? (
                <>
                  <Text variant="subheading" bold accessibilityRole="header">
                    {t('OrderConfirmation.orderSummary')}
                  </Text>
                  <OrderDetails
                    {...confirmation}
                    t={t}
                    orderSummaryData={order}
                    isClickAndCollect={isClickAndCollect}
                  />
                  <View testID="order-items" style={{ gap: spacing.md }}>
                    {confirmation.containsSubscription ? null : (
                      <Text medium>{t('OrderConfirmation.itemsLabel', { quantity: items.length })}</Text>
                    )}
                    <SummaryLines
                      lines={items}
                      testID="order-confirmation-summary-container"
                      footerOf={(itemType) => <SubscriptionFurtherInformation sectionType={itemType} />}
                    />
                  </View>
                  <PricingSummary
                    paid
                    totalPrice={order.totalPrice}
                    subtotalPrice={order.totalItemPrice}
                    discounts={order.discounts}
                    discountedItems={items}
                    deliveryDate={order.deliveredByDate}
                    deliveryPrice={order.deliveryPrice}
                    isClickAndCollect={isClickAndCollect}
                  />
                </>
              ) : null}
              <Button label={t('OrderConfirmation.continueShopping')} onPress={confirmation.navigateToHome} />
            </Stack>
          </View>
        </AnimatedView>
      </Skeleton>
    </ScrollView>
  )
}
