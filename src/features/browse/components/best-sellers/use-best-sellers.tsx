import { skipToken } from '@reduxjs/toolkit/query'

import { useAuth } from '@/features/auth/use-auth'
import { useGetTopProductsContentQuery } from '@/features/content/content-api'
import { useGetSearchItemsQuery } from '@/features/search/search-api'
import { useDestinations } from '@/navigation/headers/use-destinations'

import { useCategoryAndBrandNavigation } from '../../use-category-and-brand-navigation'
import { byRank, toCard } from '../product-card/product-card'
import type { BestSellersProps } from './best-sellers'

export const useBestSellers = ({ encodedEntity, encodedType, useSearchResults, title }: BestSellersProps) => {
  const { isSignedIn } = useAuth()
  const { openProduct } = useDestinations()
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
    items: (products ?? []).map((product) => toCard(product, openProduct)),
    isLoading: !products && (isContentFetching || isSearchFetching),
    ctaText: content?.ctaText,
    onCtaPress: () => handleDestinationWithOptions(content?.ctaPath),
  }
}
