import { Alert, AlertWithButton, Button, Stack, Text, View } from '@/components/design-system'
import { ProductQuantitySelector } from '@/features/product/components/product-quantity-selector/product-quantity-selector'
import { useTranslation } from '@/i18n/use-translation'

import { useHealthPlanContainer } from '../hooks/use-health-plan-container'
import type { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { HealthPlanFrequency } from './health-plan-frequency'
import { MultiLevelProductVariantSelector } from './multi-level-product-variant-selector'

/** What is chosen before the sign-up of a plan begins. */
export function HealthPlanPurchaseBlock({ page }: { page: ReturnType<typeof useProductDetailsContainer> }) {
  const { t } = useTranslation()
  const { onSetUpNowPress, ...choice } = useHealthPlanContainer({
    product: page.productData,
    selectedVariant: page.selectedVariant,
    selectVariant: page.handleSelectedVariantChange,
  })
  return (
    <Stack ref={page.purchaseBlockRef} spacing="xxl" padding="md">
      <MultiLevelProductVariantSelector
        productData={page.productData}
        selectedVariantId={page.selectedVariantId}
        {...choice}
      />
      {page.selectedVariant?.isInStock === false ? (
        <Alert theme="warning" iconName="InfoOutline" label={t('ProductDetails.alerts.outOfStock')} />
      ) : null}
      <Stack spacing="md">
        <Text variant="subheading" medium>
          {t('ProductDetails.purchaseFrequency.title')}
        </Text>
        <HealthPlanFrequency frequencyTitle="Monthly" />
      </Stack>
      <Alert theme="warning" iconName="InfoOutline" label={t('HealthPlan.Safety.safeDosage')} />
      {choice.petTypeError || choice.petWeightError ? (
        <AlertWithButton
          theme="error"
          iconName="WarningFill"
          testID="health-plan-error-container"
          label={t('HealthPlan.ProductDetails.generalError')}
          buttonLabel={t('HealthPlan.ProductDetails.generalErrorButton')}
          onPress={page.scrollToPurchaseBlock}
        />
      ) : null}
      <View row alignItems="flex-end" gap="lg">
        <ProductQuantitySelector {...page.quantitySelectorProps} isFixed />
        <View flex>
          <Button label={t('HealthPlan.ProductDetails.setUpNowCTA')} onPress={onSetUpNowPress} />
        </View>
      </View>
    </Stack>
  )
}
