import { original } from '@reduxjs/toolkit'

import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type {
  SearchFacet,
  SearchPrice,
  SearchProduct,
  SearchResponse,
  SearchSuggestionsResponse,
} from '@/api/contract/search'
import type { WithLists } from '@/api/contract/with-lists'
import { complete, stripUndefinedFromObject, withLists } from '@/api/guards'
import { records } from '@/api/logger'

import type { Facets } from './search-slice'

type Sizes = NonNullable<SearchProduct['sizes']>

export type SearchItem = Omit<SearchProduct, 'imageUrls' | 'price' | 'regularPrice' | 'sizes'> & {
  imageUrl?: string
  sizes?: WithLists<Sizes>
  /** `base` is the regular price. */
  price: SearchPrice & { base?: number }
}

/** All pages loaded so far of one search. */
export type SearchItems = Omit<WithLists<SearchResponse>, 'products' | 'facets'> & {
  products: SearchItem[]
  facets: WithLists<SearchFacet>[]
}

export type SearchRequest = {
  searchTerm: string
  facets: Facets
  sortBy: string
  offset?: number
  limit?: number
}

export const searchMapper = ({ products = [], facets, ...page }: SearchResponse): SearchItems => ({
  ...withLists(page, 'sortByOptions'),
  // One without options has nothing to choose.
  facets: complete(facets, 'values'),
  products: products.map(({ imageUrls = [], price, regularPrice, sizes, ...product }) => ({
    ...product,
    ...(sizes && { sizes: withLists(sizes, 'values') }),
    imageUrl: imageUrls[0],
    price: { ...price, base: regularPrice },
  })),
})

/** Key and option pairs joined by "-", as in the shop's own listing paths; a "-" within an option is encoded. */
export const convertFacetsToUrlParams = (facets: Facets) =>
  Object.entries(facets)
    .flatMap(([key, options]) =>
      options.map((option) => `${key}-${encodeURIComponent(option).replaceAll('-', '%2D')}`),
    )
    .join('-') || undefined

/** Which page of its search a request asks for. */
const pageOf = (request?: SearchRequest) => `${request?.offset ?? 0} ${request?.limit ?? 20}`

export const searchApi = api.injectEndpoints({
  endpoints: (build) => ({
    getSearchItems: build.query<SearchItems, SearchRequest>({
      query: ({ searchTerm, facets, sortBy, offset = 0, limit = 20 }) => ({
        url: 'api/v1/search',
        params: stripUndefinedFromObject({
          searchTerm,
          limit,
          sortBy,
          offset,
          filters: convertFacetsToUrlParams(facets),
        }),
      }),
      transformResponse: searchMapper,
      // The pages of one search share an entry and grow it.
      serializeQueryArgs: ({ queryArgs: { searchTerm, facets, sortBy } }) => ({ searchTerm, facets, sortBy }),
      // The products held already are taken as they are: drafts of hundreds would be slow.
      merge: (held, page, { arg }) => ({
        ...page,
        products: arg.offset ? [...(original(held)?.products ?? []), ...page.products] : page.products,
      }),
      forceRefetch: ({ currentArg, previousArg }) => pageOf(currentArg) !== pageOf(previousArg),
      providesTags: ['Search'],
      onQueryStarted: records('SEARCH_API_QUERY_STARTED', (request) => request),
    }),
    getSearchSuggestions: build.query<WithLists<SearchSuggestionsResponse>, string>({
      queryFn: asks({
        request: (searchTerm) => ({ url: 'api/v1/search/suggest', params: { searchTerm } }),
        none: {},
        read: (body) => ({
          suggestions: complete((body as SearchSuggestionsResponse).suggestions, 'query', 'displayText'),
        }),
      }),
      providesTags: ['Search'],
      onQueryStarted: records('SEARCH_SUGGEST_API_QUERY_STARTED', (searchTerm) => ({ searchTerm })),
    }),
  }),
})

export const {
  useGetSearchItemsQuery,
  useLazyGetSearchItemsQuery,
  useGetSearchSuggestionsQuery,
  useLazyGetSearchSuggestionsQuery,
} = searchApi
