/** What GET api/v1/search and api/v1/search/suggest answer. Prices are pounds. */

export type SearchPrice = {
  min?: number
  max?: number
  theme?: string
}

export type SearchProduct = {
  baseProductId: string
  name: string
  imageUrls?: string[]
  price: SearchPrice
  regularPrice?: number
  isInStock?: boolean
  weightRange?: { min: number; max: number; uom: string }
  sizes?: { values?: string[]; uom?: string }
  colors?: string[]
  starRating?: number
  reviewCount?: number
  /** "Yes" marks an offer. */
  onOffer?: string
  promotionName?: string[]
}

export type SearchFacetOption = {
  name: string
  value: string
  count: number
  selected: boolean
}

export type SearchFacet = {
  name: string
  /** The key under which options are sent back, such as "brands_attr". */
  value: string
  type: string
  increment?: number
  values?: SearchFacetOption[]
}

export type SortByOption = { name: string; value: string }

export type SearchResponse = {
  count: number
  products?: SearchProduct[]
  facets?: SearchFacet[]
  limit: number
  offset: number
  sortByOptions?: SortByOption[]
  selectedSortByOption: string
}

/**
 * `filters` carries key and option pairs joined by "-", as the shop's own listing paths do:
 * "brands_attr-Fernhollow-category-Dog%20food". Each option is percent-encoded first, its own "-"
 * as "%2D", so that a hyphen in a brand's name doesn't end the option.
 */
export type SearchQuery = {
  searchTerm?: string
  limit?: string
  sortBy?: string
  offset?: string
  filters?: string
}

export type SearchSuggestion = { query: string; displayText: string }

export type SearchSuggestionsResponse = { suggestions?: SearchSuggestion[] }
