import { skipToken } from '@reduxjs/toolkit/query'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'
import { useGetTopProductsContentQuery } from '@/features/content/content-api'
import { useGetSearchItemsQuery } from '@/features/search/search-api'

import { byRank, toCard } from '../product-card/product-card'
import type { BestSellersProps } from './best-sellers'

export const useBestSellers = ({ encodedEntity, encodedType, useSearchResults, title }: BestSellersProps) => {
  const isSignedIn = useIsSignedIn()
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  // As a parameter of a request it is encoded again.
  const entity = decodeURI(encodedEntity)

  const { currentData: content, isFetching: isContentFetching } = useGetTopProductsContentQuery(
    useSearchResults ? skipToken : { encodedEntity: entity, encodedType, isSignedIn },
  )
  const { currentData: found, isFetching: isSearchFetching } = useGetSearchItemsQuery(
    useSearchResults
      ? { searchTerm: entity, facets: { on_offer: ['Yes'] }, sortBy: 'best-match', limit: 10 }
      : skipToken,
  )

  const products = useSearchResults ? found?.products : content && byRank(content.products)
  return {
    header: title ?? content?.header,
    items: (products ?? []).map(toCard),
    isLoading: !products && (isContentFetching || isSearchFetching),
    ctaText: content?.ctaText,
    onCtaPress: () => handleDestinationWithOptions(content?.ctaPath),
  }
}
