import { formatPrice } from '@/components/design-system'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'

import { PriceRow } from './price-row'

export type BasketSubtotalProps = { totalPrice: number; subtotalPrice?: number; isFetching?: boolean }

export function BasketSubtotal({ totalPrice, subtotalPrice, isFetching = false }: BasketSubtotalProps) {
  const { t } = useTranslation()
  const spoken = formatPrice(locale, subtotalPrice ?? totalPrice)
  return (
    <PriceRow
      label={t('PricingBreakdown.subtotalLabel')}
      value={t('PricingBreakdown.subtotalPrice', {
        subtotalPrice: formatPrice(locale, subtotalPrice || totalPrice),
      })}
      accessibilityLabel={t('Accessibility.yourSubtotalIs', { subtotal: spoken })}
      isFetching={isFetching}
      testID="basket-subtotal-container"
    />
  )
}
