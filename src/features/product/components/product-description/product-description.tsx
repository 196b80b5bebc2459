import { Platform } from 'react-native'

import type { BaseProduct } from '@/api/contract/product'
import { colours, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { ProductDetailsAccordion } from '../product-details-accordion/product-details-accordion'
import { ProductHighlights } from './parts/product-highlights'
import { ProductShowMoreSection } from './parts/product-show-more-section'

type ProductDescriptionProps = { productData: BaseProduct; selectedVariantId: string | null }

const ground = colours.flavours['off-white'].value

/** The lower half of a product page. */
export function ProductDescription({ productData, selectedVariantId }: ProductDescriptionProps) {
  const { t } = useTranslation()
  return (
    <View bgColor={ground}>
      <View column="page">
        <Stack spacing="lg" padding="lg">
          <Text type="brand" variant="heading_3" medium testID="product-details-short-description">
            {productData.shortDescription ?? t('ProductDetails.alternateShortDescription')}
          </Text>
          <ProductHighlights highlights={productData.highlights} />
          <ProductShowMoreSection {...productData} id={selectedVariantId ?? productData.baseProductId} />
        </Stack>
        <ProductDetailsAccordion productData={productData} containerStyle={{ backgroundColor: ground }} />
      </View>
      {/* Seen when the page is pulled beyond its end. A browser would scroll on to it. */}
      {Platform.OS === 'web' ? null : (
        <View
          absolute
          left={0}
          right={0}
          bottom={-1000}
          height={1000}
          bgColor={ground}
          style={{ pointerEvents: 'none' }}
        />
      )}
    </View>
  )
}
