import { DeliveryPicker, Stack, Text, View } from '@/components/design-system'

import {
  getDeliveryOptionDescription,
  getDeliveryOptionPrice,
  getDeliveryOptionPromise,
} from './delivery-texts'
import { useDeliveryDate, type DeliveryDateSettings } from './use-delivery-date'

/** How fast an order can be there, and what that costs. */
export function DeliveryDate(settings: DeliveryDateSettings) {
  const { t, validDeliveryPromiseOptions, selectedDelivery, onSelectDelivery } = useDeliveryDate(settings)
  if (!validDeliveryPromiseOptions.length)
    return <Text variant="caption">{t('Delivery.deliveryDisclaimer')}</Text>
  return (
    <Stack spacing="md" role="radiogroup" accessibilityLabel={t('Delivery.deliveryDate.subheading')}>
      {validDeliveryPromiseOptions.map((option, index) => {
        const { deliveryType } = option
        const price = getDeliveryOptionPrice(option)
        return (
          <View key={deliveryType} testID={`delivery-date-wrapper-${index}`}>
            <DeliveryPicker
              deliveryType={deliveryType}
              description={getDeliveryOptionDescription(option)}
              deliveryPromise={getDeliveryOptionPromise(option)}
              price={price}
              accessibilityLabel={t('Accessibility.deliveryDateSelect', { type: deliveryType, price })}
              selected={deliveryType === selectedDelivery}
              onSelect={() => void onSelectDelivery(option)}
            />
          </View>
        )
      })}
    </Stack>
  )
}
