import { StyleSheet } from 'react-native'

import type { TopProduct } from '@/api/contract/content'
import { colours, ProductTile, View, type ProductTileProps } from '@/components/design-system'
import type { SearchItem } from '@/features/search/search-api'
import { useAddress, useOpen } from '@/navigation/open'

type ProductCardItem = Pick<ProductTileProps, 'title' | 'imageUrl' | 'minPrice' | 'maxPrice' | 'variant'> & {
  baseProductId: string
}

/** The best sellers first. */
export const byRank = (products: TopProduct[] = []) =>
  [...products].sort((one, other) => one.productRank - other.productRank)

export const toCard = (product: TopProduct | SearchItem): ProductCardItem => ({
  baseProductId: product.baseProductId,
  title: product.name,
  imageUrl: 'imageUrl' in product ? product.imageUrl : (product as TopProduct).imageUrls?.[0],
  minPrice: product.price?.min,
  maxPrice: product.price?.max,
  variant: product.onOffer === 'Yes' ? 'promotion' : undefined,
})

/** A product in a carousel. */
export function ProductCard({ item, width }: { item: ProductCardItem; width: number }) {
  const { baseProductId, ...tile } = item
  const open = useOpen()
  const addressOf = useAddress()
  return (
    <View style={[styles.card, { width }]}>
      <ProductTile
        {...tile}
        direction="column"
        href={addressOf({ name: 'ProductDetails', params: { baseProductId } })}
        onPress={() => open('ProductDetails', { baseProductId })}
        testID="product-carousel-item"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colours.neutral.smoke.value,
  },
})
