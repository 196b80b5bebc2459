import { ProgressCarousel, Text, View } from '@/components/design-system'

import { ProductCard } from '../product-card/product-card'
import { ProductCardSkeleton } from '../product-card/product-card-skeleton'
import { useBestSellers } from './use-best-sellers'

export type BestSellersProps = {
  /** A category or brand, encoded as an address. */
  encodedEntity: string
  encodedType: string
  /** Shows what is on offer in place of what sells best. */
  useSearchResults: boolean
  /** Else the content brings its own. */
  title?: string
  showCta?: boolean
}

const cardWidth = 240

/** Products of a category or brand to swipe through. */
export function BestSellers(props: BestSellersProps) {
  const { header, items, isLoading, ctaText, onCtaPress } = useBestSellers(props)
  return (
    <View>
      <View
        row
        centerV
        column="shop"
        justifyContent="space-between"
        paddingHorizontal="lg"
        paddingBottom="lg"
        gap="lg"
      >
        <Text
          type="brand"
          variant="heading_3"
          accessibilityRole="header"
          testID="best-sellers-header"
          style={{ flexShrink: 1 }}
        >
          {header}
        </Text>
        {props.showCta && ctaText ? (
          <Text bold underline onPress={onCtaPress} style={{ flexShrink: 0, paddingVertical: 10 }}>
            Explore all
          </Text>
        ) : null}
      </View>
      {isLoading ? (
        <ProductCardSkeleton width={cardWidth} />
      ) : (
        <ProgressCarousel
          items={items}
          fixedWidth={cardWidth}
          renderItem={({ item }) => <ProductCard item={item} width={cardWidth} />}
        />
      )}
    </View>
  )
}
