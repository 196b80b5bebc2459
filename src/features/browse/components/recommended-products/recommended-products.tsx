import { memo } from 'react'

import { colours, ProgressCarousel, Text, View } from '@/components/design-system'

import { ProductCard } from '../product-card/product-card'
import { ProductCardSkeleton } from '../product-card/product-card-skeleton'
import { useRecommendedProducts } from './use-recommended-products'

/** The products that sell best in the whole shop. */
export const RecommendedProducts = memo(function RecommendedProducts() {
  const { t, isLoading, dataAsProductTiles, isSignedIn, petName, itemWidth } = useRecommendedProducts()
  if (!isLoading && dataAsProductTiles.length === 0) return null
  const title = isSignedIn ? 'RecommendedProducts.signedInTitle' : 'RecommendedProducts.signedOutTitle'
  return (
    <View bgColor={colours.neutral.white.value}>
      <View column="shop" padding="lg">
        <Text type="brand" variant="heading_3" accessibilityRole="header">
          {t(title, { petName })}
        </Text>
      </View>
      {isLoading ? (
        <ProductCardSkeleton width={itemWidth} />
      ) : (
        <ProgressCarousel
          items={dataAsProductTiles}
          fixedWidth={itemWidth}
          renderItem={({ item }) => <ProductCard item={item} width={itemWidth} />}
        />
      )}
    </View>
  )
})
