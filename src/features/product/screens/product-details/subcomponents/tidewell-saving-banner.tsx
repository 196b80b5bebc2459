import type { ProductVariant } from '@/api/contract/product'
import { Alert, colours, spacing, Text } from '@/components/design-system'
import { getPriceValue } from '@/features/product/components/product-prices/get-price-value'
import { locale } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'

/** Says which size would cost less on repeat. */
export function TidewellSavingBanner({ variant }: { variant: ProductVariant }) {
  const { t } = useTranslation()
  const { base, uom } = variant.pricePerUom ?? {}
  const price = getPriceValue(locale, { base })
  const values = { saving: '5%', productVariantLabel: variant.label }
  return (
    <Alert theme="subscription" iconName="TidewellOutline">
      <Text
        variant="caption"
        color={colours.subscription.base.value}
        style={{ flex: 1, marginLeft: spacing.lg }}
      >
        {t('HealthPlan.ProductDetails.SavingBanner.bannerContent', values)}
      </Text>
      {price && uom ? <Text variant="legal">{`(${price}/${uom})`}</Text> : null}
    </Alert>
  )
}
