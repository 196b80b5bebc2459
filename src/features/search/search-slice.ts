import { createSelector, createSlice } from '@reduxjs/toolkit'
import type { PayloadAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'
import { completeOrder } from '@/features/checkout/checkout-slice'

/** Facet keys with their chosen option values. */
export type Facets = Record<string, string[]>
export type FacetOption = { facetValue: string; facetOptionValue: string }

/** What the request of a results screen is made of. */
type ShownSearch = {
  /** Typing in the header changes `searchTerm`; the results keep to this one. */
  resultsTerm: string
  /** Options fixed by a listing path; the shopper can't untick them. */
  staticFacet: Facets
  /** Options the shopper chose. The price range is here too, under "priceMin" and "priceMax". */
  facets: Facets
  sortBy: string
  offset: number
}

export type SearchState = ShownSearch & {
  searchTerm: string
  searchInputValue: string
  showSearchOverlay: boolean
  headerLoading: boolean
  expandedFilters: string[]
  /** While set, no suggestions are fetched or shown. */
  searchTermHidden?: boolean
  /** The results screen, by its route's key, that the search above belongs to. */
  resultsScreen?: string | undefined
  /** The searches of the results screens that lie below others. */
  covered: Record<string, ShownSearch>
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
  resultsTerm: '',
  covered: {},
}

const toggled = (list: string[], entry: string) =>
  list.includes(entry) ? list.filter((held) => held !== entry) : [...list, entry]

const coverShown = (state: SearchState, by: string) => {
  const { resultsScreen, resultsTerm, staticFacet, facets, sortBy, offset } = state
  if (resultsScreen !== undefined && resultsScreen !== by)
    state.covered[resultsScreen] = { resultsTerm, staticFacet, facets, sortBy, offset }
  state.resultsScreen = by
}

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
    },
    clearSearchTerm: (state) => {
      state.searchTerm = ''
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
    /** A results screen starts on a search, with the sort that was last chosen. */
    openResults: (
      state,
      { payload }: PayloadAction<{ screen: string; term: string; facets: Facets; staticFacet: Facets }>,
    ) => {
      coverShown(state, payload.screen)
      delete state.covered[payload.screen]
      state.resultsTerm = payload.term
      state.facets = payload.facets
      state.staticFacet = payload.staticFacet
      state.offset = 0
    },
    /** A results screen is in front again, with the search that it was left with. */
    returnToResults: (state, { payload }: PayloadAction<string>) => {
      const search = state.covered[payload]
      if (!search) return
      coverShown(state, payload)
      delete state.covered[payload]
      Object.assign(state, search)
    },
    closeResults: (state, { payload }: PayloadAction<string>) => {
      delete state.covered[payload]
      if (state.resultsScreen === payload) state.resultsScreen = undefined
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
  openResults,
  returnToResults,
  closeResults,
} = searchSlice.actions

const mergeFacets = createSelector(
  [(shown: ShownSearch) => shown.facets, (shown: ShownSearch) => shown.staticFacet],
  (facets, staticFacet) => {
    const all: Facets = { ...facets }
    for (const [key, options] of Object.entries(staticFacet)) all[key] = [...options, ...(all[key] ?? [])]
    return all
  },
)

/** The facets that every results request sends: the fixed ones and the shopper's own together. */
export const selectAllFacets = ({ search }: RootState) => mergeFacets(search)

/** What a results screen shows; nothing before it has opened its search. Without a screen, the one in front. */
export const selectShownSearch = (
  { search }: RootState,
  screen = search.resultsScreen,
): ShownSearch | undefined => {
  if (screen === undefined) return undefined
  return screen === search.resultsScreen ? search : search.covered[screen]
}

/** The request behind a results screen. Without a term there is nothing to ask for. */
export const selectResultsRequest = (state: RootState, screen?: string) => {
  const shown = selectShownSearch(state, screen)
  if (!shown || !shown.resultsTerm) return undefined
  const { resultsTerm, sortBy, offset } = shown
  return { searchTerm: resultsTerm, facets: mergeFacets(shown), sortBy, offset }
}
