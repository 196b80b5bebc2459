import { parseSearchPath } from './parse-search-path'

const listing = 'product/listing/'

test.each([
  ['', '', {}, {}],
  ['Flea + Worm', '*', { category: ['Flea + Worm'] }, {}],
  ['search?searchTerm=flea%20%2B+worm', 'flea + worm', {}, {}],
  ['search?searchTerm=dry+dog+food', 'dry dog food', {}, {}],
  ['search?filters=tidewell-Yes', '*', { tidewell: ['Yes'] }, {}],
  ['/search?searchTerm=&filters=a-1-a-1-a-2-b-3-odd', '*', { a: ['1', '2'], b: ['3'] }, {}],
  ['search?filters=brand-Hay & Oats&searchTerm=hay', 'hay', { brand: ['Hay & Oats'] }, {}],
  ['search?filters=brand-Nip%2DIt%20100%25', '*', { brand: ['Nip-It 100%'] }, {}],
  ['search?filters=brand-100% Hay', '*', { brand: ['100% Hay'] }, {}],
  [`${listing}Health%20Plans?filters=health_plan-Yes`, '*', {}, { health_plan: ['Yes'] }],
  [`${listing}dog/dog-food`, '*', {}, { category: ['dog-food'] }],
])('%s searches for "%s"', (path, term, facets, staticFacet) => {
  expect(parseSearchPath(path)).toMatchObject({ term, facets, staticFacet })
})

test('results without a search term say which brand and category they show', () => {
  expect(parseSearchPath('search?filters=brands_attr-Nip%2DIt-category-Dog toys-on_offer-Yes').title).toBe(
    'Nip-It, Dog toys',
  )
  expect(parseSearchPath('Dog food').title).toBe('Dog food')
  expect(parseSearchPath('Flea + Worm').title).toBe('Flea + Worm')
  expect(parseSearchPath('Semi-moist').title).toBe('Semi-moist')
  expect(parseSearchPath('search?filters=tidewell-Yes').title).toBe('')
})

test('a listing is titled by the last part of its address', () => {
  expect(parseSearchPath(`${listing}dog/dog-food?filters=a-b/c`).title).toBe('Dog food')
  expect(parseSearchPath(`${listing}Health%20Plans`).title).toBe('Health Plans')
})
