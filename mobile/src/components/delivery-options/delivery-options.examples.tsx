import { Text } from '../text/text'
import { DeliveryOptions } from './delivery-options'

const words = {
  clickAndCollect: 'Click & Collect',
  delivery: 'Delivery',
  clickAndCollectCheckStock: 'Check availability',
  deliveryViewOptions: 'Delivery options',
  methodNotAvailable: 'Sorry! Not available for this item.',
  stockLevelError: 'Sorry! Stock check failed, please try again later.',
  availableForClickAndCollect: 'Available for click and collect',
  notAvailableForClickAndCollect: 'Not available for click and collect',
  availableForDelivery: 'Available for delivery',
  notAvailableForDelivery: 'Not available for delivery',
}

const free = (
  <Text variant="caption">
    It’s always{' '}
    <Text variant="caption" bold>
      free
    </Text>{' '}
    to collect in-store
  </Text>
)
const spend = <Text variant="caption">Spend £12.50 to get free standard delivery</Text>
const texts = { collectionComponent: free, homeDeliveryComponent: spend, translationStrings: words }

export default [
  { name: 'a product', element: <DeliveryOptions {...texts} onCheckStockPress={() => undefined} /> },
  {
    name: 'not available, stock check failed',
    element: (
      <DeliveryOptions
        {...texts}
        availableForClickAndCollect={false}
        availableForHomeDelivery={false}
        homeDeliveryError
      />
    ),
  },
  { name: 'a basket', element: <DeliveryOptions {...texts} basket /> },
]
