import { colours, Stack } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { PriceChoice } from './price-choice'
import { TidewellPromotion, TidewellPromotionDescription } from './tidewell-promotion'
import { TidewellSavingBanner } from './tidewell-saving-banner'

type ProductPricingProps = { page: ReturnType<typeof useProductDetailsContainer> }

/** What the product costs once and on repeat. */
export function ProductPricing({ page }: ProductPricingProps) {
  const { t } = useTranslation()
  const { selectedVariant, tidewellPricing, isTidewellPromotion, isTidewellTheme, purchaseFrequency } = page
  const { savingTidewellProduct, shouldShowTidewellBanner, handleFrequencyChange } = page
  const subscription = colours.subscription
  return (
    <Stack spacing="sm" role="radiogroup" accessibilityLabel={t('ProductDetails.purchaseFrequency.title')}>
      <PriceChoice
        selected={purchaseFrequency === 'one-time'}
        accessibilityLabel={t('ProductDetails.a11y.oneTimePurchase')}
        onPress={() => handleFrequencyChange('one-time')}
        prices={page.prices}
        pricesPerUom={page.pricesPerUom}
        promotionLabel={selectedVariant?.prices[0]?.purchaseTypeText}
        bgColor={isTidewellTheme ? undefined : colours.brand.light.value}
      />
      {tidewellPricing ? (
        <PriceChoice
          testID="tidewell-price-container"
          selected={purchaseFrequency === 'tidewell'}
          accessibilityLabel={t('ProductDetails.a11y.tidewell')}
          onPress={() => handleFrequencyChange('tidewell')}
          prices={tidewellPricing.price}
          pricesPerUom={tidewellPricing.pricePerUom}
          promotionLabel={tidewellPricing.purchaseTypeText}
          promotionDescription={
            isTidewellPromotion ? t('ProductDetails.promotionalPrice') : tidewellPricing.discount
          }
          textColor={subscription.base.value}
          bgColor={isTidewellTheme ? subscription.light.value : undefined}
        />
      ) : null}
      {shouldShowTidewellBanner && savingTidewellProduct ? (
        <TidewellSavingBanner variant={savingTidewellProduct} />
      ) : null}
      {isTidewellPromotion && tidewellPricing ? (
        <>
          <TidewellPromotionDescription {...tidewellPricing.price} />
          <TidewellPromotion {...tidewellPricing.price} />
        </>
      ) : null}
    </Stack>
  )
}
