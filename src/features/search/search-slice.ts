import { createSelector, createSlice } from '@reduxjs/toolkit'
import type { PayloadAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'
import { completeOrder } from '@/features/checkout/checkout-slice'

/** Facet keys with their chosen option values. */
export type Facets = Record<string, string[]>
export type FacetOption = { facetValue: string; facetOptionValue: string }

export type SearchState = {
  searchTerm: string
  searchInputValue: string
  showSearchOverlay: boolean
  headerLoading: boolean
  /** Options fixed by a listing path; the shopper can't untick them. */
  staticFacet: Facets
  /** Options the shopper chose. The price range is here too, under "priceMin" and "priceMax". */
  facets: Facets
  sortBy: string
  offset: number
  expandedFilters: string[]
  /** While set, no suggestions are fetched or shown. */
  searchTermHidden?: boolean
}

export const initialState: SearchState = {
  searchTerm: '',
  searchInputValue: '',
  showSearchOverlay: false,
  headerLoading: false,
  staticFacet: {},
  facets: {},
  sortBy: 'best-match',
  offset: 0,
  expandedFilters: [],
}

const toggled = (list: string[], entry: string) =>
  list.includes(entry) ? list.filter((held) => held !== entry) : [...list, entry]

export const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSortBy: (state, { payload }: PayloadAction<string>) => {
      state.sortBy = payload
      state.offset = 0
    },
    setShowSearchOverlay: (state, { payload }: PayloadAction<boolean>) => {
      state.showSearchOverlay = payload
    },
    setSearchTerm: (state, { payload }: PayloadAction<string>) => {
      state.searchTerm = payload
      state.searchTermHidden = false
      state.offset = 0
    },
    clearSearchTerm: (state) => {
      state.searchTerm = ''
      state.offset = 0
    },
    hideSearchTerm: (state) => {
      state.searchTermHidden = true
    },
    setSearchInputValue: (state, { payload }: PayloadAction<string>) => {
      state.searchInputValue = payload
    },
    setHeaderLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.headerLoading = payload
    },
    toggleFacet: (state, { payload }: PayloadAction<FacetOption>) => {
      state.facets[payload.facetValue] = toggled(
        state.facets[payload.facetValue] ?? [],
        payload.facetOptionValue,
      )
      state.offset = 0
    },
    setStaticFacet: (state, { payload }: PayloadAction<FacetOption>) => {
      const held = state.staticFacet[payload.facetValue] ?? []
      if (!held.includes(payload.facetOptionValue)) {
        state.staticFacet[payload.facetValue] = [...held, payload.facetOptionValue]
      }
    },
    clearFacets: (state) => {
      state.facets = {}
      state.offset = 0
    },
    clearStaticFacets: (state) => {
      state.staticFacet = {}
    },
    updatePriceRange: (state, { payload }: PayloadAction<{ priceRange: [number, number] }>) => {
      const [lower, upper] = payload.priceRange
      state.facets.priceMax = [String(upper)]
      state.facets.priceMin = [String(lower)]
      state.offset = 0
    },
    setOffset: (state, { payload }: PayloadAction<number>) => {
      state.offset = payload
    },
    toggleFilter: (state, { payload }: PayloadAction<string>) => {
      state.expandedFilters = toggled(state.expandedFilters, payload)
    },
  },
  extraReducers: (builder) => {
    builder.addCase(completeOrder, (state) => {
      state.searchTerm = ''
    })
  },
})

export const searchReducer = searchSlice.reducer
export const {
  setSortBy,
  setShowSearchOverlay,
  setSearchTerm,
  clearSearchTerm,
  hideSearchTerm,
  setSearchInputValue,
  setHeaderLoading,
  toggleFacet,
  setStaticFacet,
  clearFacets,
  clearStaticFacets,
  updatePriceRange,
  setOffset,
  toggleFilter,
} = searchSlice.actions

/** The facets that every results request sends: the fixed ones and the shopper's own together. */
export const selectAllFacets = createSelector(
  [(state: RootState) => state.search.facets, (state: RootState) => state.search.staticFacet],
  (facets, staticFacet) => {
    const all: Facets = { ...facets }
    for (const [key, options] of Object.entries(staticFacet)) all[key] = [...options, ...(all[key] ?? [])]
    return all
  },
)
