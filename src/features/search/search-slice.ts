import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'
import { completeOrder } from '@/store/complete-order'

/** Facet keys with their chosen option values. */
export type Facets = Record<string, string[]>
type FacetOption = { facetValue: string; facetOptionValue: string }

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
  /** Tells a search from the same one before it. */
  opening: number
}

type SearchState = {
  searchTerm: string
  searchInputValue: string
  showSearchOverlay: boolean
  headerLoading: boolean
  expandedFilters: string[]
  /** While set, no suggestions are fetched or shown. */
  searchTermHidden?: boolean
  /** What a new search is sorted by. */
  sortBy: string
  /** Each results screen's own search, by its route's key. */
  searches: Record<string, ShownSearch>
  /** The results screen that was in front last: the filters change its search. */
  resultsScreen: string
  openings: number
}

export const initialState: SearchState = {
  searchTerm: '',
  searchInputValue: '',
  showSearchOverlay: false,
  headerLoading: false,
  expandedFilters: [],
  sortBy: 'best-match',
  searches: {},
  resultsScreen: '',
  openings: 0,
}

const noSearch: ShownSearch = {
  resultsTerm: '',
  staticFacet: {},
  facets: {},
  sortBy: '',
  offset: 0,
  opening: 0,
}

const toggled = (list: string[], entry: string) =>
  list.includes(entry) ? list.filter((held) => held !== entry) : [...list, entry]

/** The search that the shopper changes now. */
const searchInFront = (state: SearchState) =>
  (state.searches[state.resultsScreen] ??= { ...noSearch, sortBy: state.sortBy })

export const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSortBy: (state, { payload }: PayloadAction<string>) => {
      state.sortBy = payload
      Object.assign(searchInFront(state), { sortBy: payload, offset: 0 })
    },
    setShowSearchOverlay: (state, { payload }: PayloadAction<boolean>) => {
      state.showSearchOverlay = payload
      // Whoever closes the suggestions gives up the search that is under way.
      if (!payload) state.headerLoading = false
    },
    setSearchTerm: (state, { payload }: PayloadAction<string>) => {
      state.searchTerm = payload
      state.searchTermHidden = false
      state.headerLoading = false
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
      const search = searchInFront(state)
      search.facets[payload.facetValue] = toggled(
        search.facets[payload.facetValue] ?? [],
        payload.facetOptionValue,
      )
      search.offset = 0
    },
    setStaticFacet: (state, { payload }: PayloadAction<FacetOption>) => {
      const { staticFacet } = searchInFront(state)
      const held = staticFacet[payload.facetValue] ?? []
      if (!held.includes(payload.facetOptionValue)) {
        staticFacet[payload.facetValue] = [...held, payload.facetOptionValue]
      }
    },
    clearFacets: (state) => {
      Object.assign(searchInFront(state), { facets: {}, offset: 0 })
    },
    clearStaticFacets: (state) => {
      searchInFront(state).staticFacet = {}
    },
    updatePriceRange: (state, { payload }: PayloadAction<{ priceRange: [number, number] }>) => {
      const [lower, upper] = payload.priceRange
      const search = searchInFront(state)
      search.facets.priceMax = [String(upper)]
      search.facets.priceMin = [String(lower)]
      search.offset = 0
    },
    setOffset: (state, { payload }: PayloadAction<number>) => {
      searchInFront(state).offset = payload
    },
    toggleFilter: (state, { payload }: PayloadAction<string>) => {
      state.expandedFilters = toggled(state.expandedFilters, payload)
    },
    /** A results screen starts on a search, with the sort that was last chosen. */
    openResults: (
      state,
      { payload }: PayloadAction<{ screen: string; term: string; facets: Facets; staticFacet: Facets }>,
    ) => {
      const { screen, term, facets, staticFacet } = payload
      state.resultsScreen = screen
      state.openings += 1
      state.searches[screen] = {
        resultsTerm: term,
        facets,
        staticFacet,
        sortBy: state.sortBy,
        offset: 0,
        opening: state.openings,
      }
    },
    /** A results screen is in front again, with the search that it was left with. */
    returnToResults: (state, { payload }: PayloadAction<string>) => {
      const search = state.searches[payload]
      if (!search) return
      state.resultsScreen = payload
      state.sortBy = search.sortBy
    },
    closeResults: (state, { payload }: PayloadAction<string>) => {
      delete state.searches[payload]
      if (state.resultsScreen === payload) state.resultsScreen = ''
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

/** Whether the shopper still waits for the search that the header sent. */
export const isSearchAwaited = () => (_dispatch: unknown, getState: () => RootState) =>
  getState().search.headerLoading

/** What a results screen shows; nothing before it has opened its search. Without a screen, the one in front. */
export const selectShownSearch = (
  { search }: RootState,
  screen = search.resultsScreen,
): ShownSearch | undefined => search.searches[screen]

/** The facets that every results request sends: the fixed ones and the shopper's own together. */
export const selectAllFacets = (state: RootState) => mergeFacets(selectShownSearch(state) ?? noSearch)

/** The request behind a results screen. Without a term there is nothing to ask for. */
export const selectResultsRequest = (state: RootState, screen?: string) => {
  const shown = selectShownSearch(state, screen)
  if (!shown?.resultsTerm) return undefined
  const { resultsTerm, sortBy, offset } = shown
  return { searchTerm: resultsTerm, facets: mergeFacets(shown), sortBy, offset }
}
