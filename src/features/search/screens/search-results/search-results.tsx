import { CategoryFooter, CategoryHero, colours, View } from '@/components/design-system'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { useSearchResults } from './hooks/use-search-results'
import { ProductList } from './subcomponents/product-list'
import { ResultsFor } from './subcomponents/results-for'

type SearchResultsProps = { route: RouteOf<'SearchResults'> }

/**
 * The products of a search, a listing or a filter. It stays as it is while other screens lie over it, so that
 * the shopper comes back to the same place.
 */
export function SearchResults({ route }: SearchResultsProps) {
  const { t } = useTranslation()
  const { request, isListing, title, subcategories, ...results } = useSearchResults(route)
  return (
    <View flex bgColor={colours.neutral.white.value} testID="search-results-screen">
      <SearchOverlay>
        {request ? (
          <ProductList
            {...results}
            request={request}
            ListHeader={
              isListing ? (
                <CategoryHero title={title} buttonList={subcategories} />
              ) : (
                <ResultsFor term={request.searchTerm} title={title} count={results.data?.count} />
              )
            }
            ListFooter={
              isListing ? (
                <CategoryFooter title={t('ProductLister.footerTitle')} buttonList={subcategories} />
              ) : undefined
            }
          />
        ) : null}
      </SearchOverlay>
    </View>
  )
}
