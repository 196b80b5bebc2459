import {
  colours,
  columnOf,
  KeyboardScrollView,
  LoadingSpinner,
  Skeleton,
  View,
} from '@/components/design-system'

import { useBasket } from './hooks/use-basket'
import { basketSkeletonLayout } from './skeleton-layout'
import { BasketBanner } from './subcomponents/basket-banner'
import { BasketDelivery } from './subcomponents/basket-delivery/basket-delivery'
import { BasketHeader } from './subcomponents/basket-header'
import { BasketLines } from './subcomponents/basket-lines'
import { CheckoutBar } from './subcomponents/checkout-bar'
import { EmptyBasket } from './subcomponents/empty-basket'
import { FailedBasket } from './subcomponents/failed-basket'
import { GoneBasketAlert } from './subcomponents/gone-basket-alert'
import { RemovedHealthPlanItemsAlert } from './subcomponents/removed-health-plan-items-alert'
import { SavingsAndWarnings } from './subcomponents/savings-and-warnings'

const column = columnOf('form')

/** Everything the shopper is about to buy. */
export function Basket() {
  const { data, isFocused, isLoading, hasFailed, tryAgain, ...basket } = useBasket()
  // Each visit begins anew, with the stock and prices of that moment.
  if (!isFocused) return null
  const filled = data?.items.length ? data : undefined

  const content = () => {
    if (hasFailed || !filled)
      return (
        <View style={column}>{hasFailed ? <FailedBasket onTryAgain={tryAgain} /> : <EmptyBasket />}</View>
      )
    return (
      <>
        <View
          bgColor={colours.neutral.white.value}
          marginBottom={basket.containsSubscription ? 'zero' : 'lg'}
        >
          <View style={column}>
            <BasketHeader />
            {basket.shouldShowDeliveryBanner ? (
              <BasketDelivery basket={filled} warnings={basket.warnings} />
            ) : (
              <BasketBanner basket={filled} />
            )}
          </View>
        </View>
        <BasketLines {...basket} />
        <View style={column}>
          <SavingsAndWarnings {...basket} basket={filled} />
        </View>
      </>
    )
  }

  return (
    <View flex bgColor={colours.neutral.snow.value}>
      {basket.isSwitchingItem ? <LoadingSpinner /> : null}
      <KeyboardScrollView ref={basket.scrollRef} testID="basket-scroll-container">
        <View ref={basket.contentRef}>
          <View style={column}>
            {basket.isGone ? <GoneBasketAlert /> : null}
            <RemovedHealthPlanItemsAlert />
          </View>
          <Skeleton
            isLoading={isLoading}
            layout={basketSkeletonLayout}
            containerStyle={{ backgroundColor: 'transparent' }}
          >
            {content()}
          </Skeleton>
        </View>
      </KeyboardScrollView>
      {filled ? (
        <CheckoutBar
          totalPrice={filled.totalPrice}
          isContinuing={basket.isContinuing}
          onPress={basket.continueToCheckout}
        />
      ) : null}
    </View>
  )
}
