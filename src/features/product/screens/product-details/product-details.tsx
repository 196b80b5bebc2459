import { ScrollView } from 'react-native'

import { colours, ErrorDisplay, Skeleton } from '@/components/design-system'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'
import type { RouteOf } from '@/navigation/routes'

import { useIsSideBySide } from './hooks/use-is-side-by-side'
import { useProductDetails } from './hooks/use-product-details'
import { productDetailsSkeletonLayout } from './product-details-skeleton-layout'
import { HealthPlanContainer } from './subcomponents/health-plan-container'
import { ProductDetailsContainer } from './subcomponents/product-details-container'

type ProductDetailsProps = { route: RouteOf<'ProductDetails'> }

export function ProductDetails({ route }: ProductDetailsProps) {
  const { isFocused, productData, productError, productIsLoading, isHealthPlanItem } =
    useProductDetails(route)
  const layout = productDetailsSkeletonLayout(useIsSideBySide())
  // Choices last as long as the page is looked at.
  if (!isFocused) return null
  if (productError) {
    return (
      <ScrollView style={{ backgroundColor: colours.flavours['off-white'].value }}>
        <ErrorDisplay />
      </ScrollView>
    )
  }
  const Body = isHealthPlanItem ? HealthPlanContainer : ProductDetailsContainer
  return (
    <SearchOverlay>
      <Skeleton isLoading={productIsLoading} layout={layout} containerStyle={{ flex: 1 }}>
        {/* Another product starts from fresh choices. */}
        {productData ? <Body key={productData.baseProductId} product={productData} /> : null}
      </Skeleton>
    </SearchOverlay>
  )
}
