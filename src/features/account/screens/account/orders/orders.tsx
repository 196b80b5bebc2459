import { useDeferredValue } from 'react'

import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { Alert, Button, Skeleton, spacing, Text, View, type SkeletonBox } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { OrderHistoryTile } from '@/features/orders/components/order-history-tile/order-history-tile'
import { Trans } from '@/i18n/trans'

import { useOrders } from './use-orders'

const ordersSkeleton: SkeletonBox[] = [
  { width: '100%', height: 40, borderRadius: 20 },
  ...Array.from({ length: 6 }, (): SkeletonBox => ({ width: '100%', height: 200, marginTop: spacing.sm })),
]

/** A long history never holds up the press that opened it: the first orders are there at once. */
function OrderList({ orders }: { orders: WithLists<CustomerOrder>[] }) {
  const drawn = useDeferredValue(orders, orders.slice(0, 5))
  return (
    <View gap="jumbo">
      {drawn.map((order) => (
        <OrderHistoryTile key={order.orderId} {...order} enableExpansion />
      ))}
    </View>
  )
}

/** Every order of the customer, the newest first. */
export function Orders() {
  const { t, orders, isLoading, refetchOrders, navigateToShop } = useOrders()
  const content = () => {
    if (!orders)
      return (
        <ErrorMessage
          description={t('Common.somethingWentWrong')}
          button={{ label: t('Common.errorMessage.tryAgain'), onPress: refetchOrders }}
        />
      )
    return (
      <>
        <Alert theme="warning" iconName="InfoOutline" label={t('Orders.delayNotification')} />
        <Text variant="legal" style={{ marginVertical: spacing.lg }}>
          <Trans
            i18nKey="Orders.results"
            count={orders.length}
            components={{ Bold: <Text variant="legal" bold /> }}
          />
        </Text>
        {orders.length ? (
          <OrderList orders={orders} />
        ) : (
          <View centerH paddingTop="mega" gap="lg">
            <Text variant="caption" medium>
              {t('Orders.zeroStateTitle')}
            </Text>
            <Button fullWidth={false} label={t('Orders.shopButton')} onPress={navigateToShop} />
          </View>
        )}
      </>
    )
  }
  return (
    <View testID="orders-screen">
      <Skeleton
        isLoading={isLoading}
        layout={ordersSkeleton}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        {content()}
      </Skeleton>
    </View>
  )
}
