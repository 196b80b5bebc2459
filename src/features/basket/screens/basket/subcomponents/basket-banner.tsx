import { Alert, Stack } from '@/components/design-system'
import { useDeliveryAvailability } from '@/features/availability/use-delivery-availability'
import type { Basket } from '@/features/basket/basket-mappers'
import { useTranslation } from '@/i18n/use-translation'

import { BasketDeliveryOptions } from './basket-delivery-options'

/** How the basket can reach the shopper. */
export function BasketBanner({ basket }: { basket: Basket }) {
  const { t } = useTranslation()
  const availability = useDeliveryAvailability(basket.items)
  return (
    <Stack spacing="lg" paddingHorizontal="lg" testID="basket-banner">
      {availability.availableForClickAndCollect === false ? (
        <Alert theme="warning" iconName="InfoOutline" label={t('BasketBanner.clickAndCollectUnavailable')} />
      ) : null}
      <BasketDeliveryOptions
        {...availability}
        totalRemainingForFreeDelivery={basket.totalRemainingForFreeDelivery}
      />
    </Stack>
  )
}
