import type { RootState } from '@/app/store'
import { completeOrder } from '@/store/complete-order'

import {
  clearFacets,
  closeResults,
  initialState,
  openResults,
  returnToResults,
  searchReducer,
  selectAllFacets,
  selectResultsRequest,
  setOffset,
  setSearchTerm,
  setSortBy,
  setStaticFacet,
  toggleFacet,
  updatePriceRange,
} from './search-slice'

const after = (...actions: Parameters<typeof searchReducer>[1][]) =>
  actions.reduce(searchReducer, initialState)
const asRoot = (search: typeof initialState) => ({ search }) as RootState
const tick = (facetOptionValue: string) => toggleFacet({ facetValue: 'brand', facetOptionValue })
const open = (screen: string, term: string) => openResults({ screen, term, facets: {}, staticFacet: {} })

test.each([
  ['a sort', setSortBy('newest')],
  ['another search', open('one', 'hay')],
  ['a ticked option', tick('Barkwell')],
  ['a price', updatePriceRange({ priceRange: [10, 50] })],
  ['clearing the filters', clearFacets()],
])('%s starts again from the first page', (_, action) => {
  const state = after(open('one', 'dog'), setOffset(40), action)
  expect(selectResultsRequest(asRoot(state))?.offset).toBe(0)
})

test('the fixed options go out before those of the shopper, who can take back their own', () => {
  const fixed = setStaticFacet({ facetValue: 'brand', facetOptionValue: 'Barkwell' })
  const state = after(fixed, fixed, tick('Barkwell'), tick('Kibblesmith'), tick('Barkwell'))
  expect(selectAllFacets(asRoot(state))).toEqual({ brand: ['Barkwell', 'Kibblesmith'] })
})

test('a finished order empties the term alone', () => {
  const before = after(setSearchTerm('hay'), setOffset(20), tick('Barkwell'))
  expect(searchReducer(before, completeOrder())).toEqual({ ...before, searchTerm: '' })
})

test('each results screen keeps its own search while another lies over it', () => {
  const below = after(open('one', 'dog'), tick('Barkwell'), setSortBy('newest'), setOffset(40))
  const dogs = { searchTerm: 'dog', facets: { brand: ['Barkwell'] }, sortBy: 'newest', offset: 40 }

  const above = [open('two', 'cat'), tick('Pipkin'), setSortBy('top-rated')].reduce(searchReducer, below)
  expect(selectResultsRequest(asRoot(above), 'one')).toEqual(dogs)
  expect(selectResultsRequest(asRoot(above))).toMatchObject({ searchTerm: 'cat', sortBy: 'top-rated' })

  for (const way of [
    [returnToResults('one'), closeResults('two')],
    [closeResults('two'), returnToResults('one')],
  ]) {
    const back = way.reduce(searchReducer, above)
    expect(selectResultsRequest(asRoot(back))).toEqual(dogs)
    expect(Object.keys(back.searches)).toEqual(['one'])
  }
})

test('typing leaves the results alone', () => {
  const state = after(open('one', 'dog'), setOffset(20))
  const typed = searchReducer(state, setSearchTerm('c'))
  expect(selectResultsRequest(asRoot(typed))).toEqual(selectResultsRequest(asRoot(state)))
})
