import { StyleSheet } from 'react-native'

import { Alert, Button, colours, spacing, Stack, View } from '@/components/design-system'
import { ProductQuantitySelector } from '@/features/product/components/product-quantity-selector/product-quantity-selector'
import { ProductVariantSelector } from '@/features/product/components/product-variant-selector/product-variant-selector'
import { useTranslation } from '@/i18n/use-translation'

import { useIsSideBySide } from '../hooks/use-is-side-by-side'
import type { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { staysInSight } from './product-scroll'
import { PurchaseFrequency } from './purchase-frequency'

type PurchaseBlockProps = { page: ReturnType<typeof useProductDetailsContainer> }

/** Everything that is chosen before a product goes into the basket, and the way there. */
export function PurchaseBlock({ page }: PurchaseBlockProps) {
  const { t } = useTranslation()
  const { unavailableToBuy, displayName } = page
  const isSideBySide = useIsSideBySide()
  return (
    <>
      <Stack ref={page.purchaseBlockRef} spacing="xxl" padding="md">
        <ProductVariantSelector
          productData={page.productData}
          selectedVariantId={page.selectedVariantId}
          setSelectedVariantId={page.handleSelectedVariantChange}
          unavailableToBuy={unavailableToBuy}
          productInStock={page.productStockStatus !== 'OutOfStock'}
          promotionSelectorColor={page.isTidewellTheme ? colours.subscription.base.value : undefined}
        />
        {page.isOutOfStock ? (
          <Alert
            theme="warning"
            iconName="InfoOutline"
            label={t('ProductDetails.alerts.outOfStock')}
            testID="product-details-oos-alert"
          />
        ) : null}
        {page.showPurchaseFrequency ? (
          <PurchaseFrequency
            purchaseFrequency={page.purchaseFrequency}
            onFrequencyChange={page.handleFrequencyChange}
            subscriptionOptions={page.selectedVariant?.subscriptionOptions}
            frequency={page.selectedFrequency}
            frequencyPickerError={page.frequencyPickerError}
            onFrequencyPickerChange={page.handleFrequencyPickerChange}
            ref={page.frequencySectionRef}
          />
        ) : null}
      </Stack>
      {page.isOutOfStock ? null : (
        <View
          bgColor={colours.neutral.snow.value}
          padding="md"
          style={isSideBySide ? [styles.row, staysInSight] : styles.column}
        >
          <ProductQuantitySelector {...page.quantitySelectorProps} />
          <View flex={isSideBySide}>
            <Button
              testID="product-details-add-to-basket"
              label={t(unavailableToBuy ? 'ProductDetails.unavailableToBuy' : 'ProductDetails.addToBasket')}
              accessibilityLabel={t('Accessibility.addProductToBasket', { product: displayName })}
              disabled={unavailableToBuy}
              loading={page.basketIsLoading}
              onPress={() => void page.onAddToBasketPress()}
            />
          </View>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.xxl },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.lg },
})
