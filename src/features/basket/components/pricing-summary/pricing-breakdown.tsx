import { formatPrice, Stack } from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'

import { PriceRow } from './price-row'

export type PricingBreakdownProps = {
  totalPrice: number
  /** Without a date nothing is said about the delivery. */
  deliveryDate?: string
  deliveryPrice?: number
  isClickAndCollect?: boolean
  isFetching?: boolean
  paid?: boolean
}

/** What the delivery and the whole order cost. */
export function PricingBreakdown({
  totalPrice,
  deliveryDate,
  deliveryPrice,
  isClickAndCollect = false,
  isFetching = false,
  paid = false,
}: PricingBreakdownProps) {
  const { t } = useTranslation()
  const total = formatPrice(locale, totalPrice)
  const isFree = isClickAndCollect || deliveryPrice === 0
  const delivery = isFree ? t('PricingBreakdown.free') : formatPrice(locale, deliveryPrice ?? 0)
  return (
    <Stack spacing="md">
      {deliveryDate || isClickAndCollect ? (
        <PriceRow
          label={t(isClickAndCollect ? 'PricingBreakdown.click&Collect' : 'PricingBreakdown.deliveryLabel')}
          value={t('PricingBreakdown.deliveryPrice', { deliveryPrice: delivery })}
          accessibilityLabel={t('PricingBreakdown.deliveryPrice', { deliveryPrice: deliveryPrice ?? 0 })}
          isFetching={isFetching}
          testID="pricing-breakdown-delivery-container"
        />
      ) : null}
      <PriceRow
        label={t(paid ? 'PricingBreakdown.orderTotalPaid' : 'PricingBreakdown.orderTotalToPay')}
        value={t('PricingBreakdown.totalPrice', { totalPrice: total })}
        accessibilityLabel={t('Accessibility.yourTotalIs', { totalPrice: total })}
        isFetching={isFetching}
        testID="pricing-breakdown-total-container"
        valueTestID="pricing-breakdown-total"
        look={{ bold: true, ...(!paid && { variant: 'subheading' }) }}
      />
    </Stack>
  )
}
