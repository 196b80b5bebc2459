import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { addressFormatter, Text, View } from '@/components/design-system'
import { PricingSummary } from '@/features/basket/components/pricing-summary/pricing-summary'
import { useTranslation } from '@/i18n/use-translation'

import { isClickAndCollectOrder } from './order-status'
import { SeparatorView } from './separator-view'

type AdditionalDetailsProps = Pick<
  WithLists<CustomerOrder>,
  'delivery' | 'totalItemPrice' | 'totalPrice' | 'discounts' | 'orderItems'
>

/** Where an order goes and what was paid for it. */
export function AdditionalDetails({
  delivery,
  totalItemPrice,
  totalPrice,
  discounts,
  orderItems,
}: AdditionalDetailsProps) {
  const { t } = useTranslation()
  const isCollected = isClickAndCollectOrder(delivery.method)
  const address = delivery.address && addressFormatter(delivery.address)
  return (
    <View testID="additional-details">
      {address ? (
        <>
          <SeparatorView />
          <Text
            variant="caption"
            style={{ padding: 16 }}
            testID={isCollected ? undefined : 'additional-details-delivery-address'}
          >
            {t(`Orders.orderHistoryTile.${isCollected ? 'collectionStore' : 'deliveryAddress'}`)}{' '}
            <Text variant="caption" bold>
              {address}
            </Text>
          </Text>
        </>
      ) : null}
      <SeparatorView />
      <View padding="lg">
        <PricingSummary
          paid
          subtotalPrice={totalItemPrice}
          totalPrice={totalPrice}
          discounts={discounts}
          discountedItems={orderItems}
          isClickAndCollect={isCollected}
          deliveryPrice={delivery.price}
          deliveryDate={delivery.deliveryDate}
        />
      </View>
    </View>
  )
}
