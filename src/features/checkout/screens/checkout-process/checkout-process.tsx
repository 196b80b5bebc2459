import { AnimatedView, animationStyles, colours, Skeleton, View } from '@/components/design-system'

import { DeliveryStep } from './delivery-step/delivery-step'
import { OrderConfirmation } from './order-confirmation/order-confirmation'
import { PaymentStep } from './payment-step/payment-step'
import { SettlingOrder } from './settling-order/settling-order'
import { useCheckoutProcess } from './use-checkout-process'

const checkoutProcessSkeleton = [{ width: '100%', height: '100%' }] as const satisfies object[]
const fill = { flex: 1 }

/** Leads from the delivery over the payment to the finished order. */
export function CheckoutProcess() {
  const { isReady, isSettling, checkoutProcessStep, animationJson } = useCheckoutProcess()
  if (isSettling) return <SettlingOrder />
  return (
    <Skeleton isLoading={!isReady} layout={checkoutProcessSkeleton} containerStyle={fill}>
      <View flex bgColor={colours.neutral.white.value} testID="checkout-process">
        {checkoutProcessStep === 1 ? (
          <View flex testID="checkout-process-delivery-container">
            <DeliveryStep />
          </View>
        ) : null}
        {checkoutProcessStep === 2 ? (
          <View flex>
            <PaymentStep />
          </View>
        ) : null}
        {checkoutProcessStep === 3 ? (
          <AnimatedView style={fill} {...animationStyles.fromLeft}>
            <OrderConfirmation animationJson={animationJson} />
          </AnimatedView>
        ) : null}
      </View>
    </Skeleton>
  )
}
