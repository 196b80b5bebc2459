/*
 * Draws a titled radio group for each item selector of a product, with a card for each choice. The
 * choices come joined to their variants and sorted from productVariantOptions, and
 * disableRadioCard says which can't be pressed. The selection lives in the parent, which gets the
 * variant id through setSelectedVariantId.
 */
import type { BaseProduct } from '@/api/contract/product'
import { colours, RadioCard, spacing, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { disableRadioCard, productVariantOptions } from './use-product-variant-selector'

type ProductVariantSelectorProps = {
  productData: BaseProduct
  /**
   * Null means nothing is chosen, and it also brings up the error text under each group.
   */
  selectedVariantId: string | null
  setSelectedVariantId: (id: string | null) => void
  productInStock: boolean
  unavailableToBuy: boolean
  promotionSelectorColor?: string | undefined
}

/** The choice of a size, weight or the like: a grid of cards for each group. */
export function ProductVariantSelector({
  productData,
  selectedVariantId,
  setSelectedVariantId,
  productInStock,
  unavailableToBuy,
  promotionSelectorColor,
}: ProductVariantSelectorProps) {
  const { t } = useTranslation()
  // Silver marks a selection that can't be bought. It is a fallback: promotionSelectorColor, when
  // given, wins in both cases.
  const ownColour =
    productInStock && !unavailableToBuy ? colours.brand.base.value : colours.neutral.silver.value

  // A choice may have a null productId, which would equal a null selection; checking the id first
  // keeps such a card from looking selected. The card key joins id and label, so choices without
  // an id still differ by their labels.
  return productVariantOptions(productData).map(({ key, selectorValues }) => (
    <Stack key={key} spacing="md">
      <Text variant="subheading" medium>
        {key}
      </Text>
      <View
        row
        wrap
        justifyContent="space-between"
        role="radiogroup"
        accessibilityLabel={key}
        testID="product-variants-container"
        style={{ rowGap: spacing.md }}
      >
        {selectorValues.map((option) => (
          <View key={`${option.productId} ${option.label}`} width="48.5%">
            <RadioCard
              disabled={disableRadioCard(option)}
              useStrikethrough
              selected={Boolean(option.productId) && option.productId === selectedVariantId}
              selectionColor={promotionSelectorColor ?? ownColour}
              accessibilityLabel={option.label}
              onPress={() => setSelectedVariantId(option.productId ?? null)}
            >
              <Text>{option.label}</Text>
            </RadioCard>
          </View>
        ))}
      </View>
      {selectedVariantId === null ? (
        <Text variant="legal" color={colours.error.base.value}>
          {t('ProductDetails.errors.pleaseSelectVariant', { label: productData.label })}
        </Text>
      ) : null}
    </Stack>
  ))
}
