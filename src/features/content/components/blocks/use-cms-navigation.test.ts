import { renderHook } from '@testing-library/react'

import { setSortBy } from '@/features/search/search-slice'

import { useCMSNavigation } from './use-cms-navigation'

const mockOpen = jest.fn()
const mockSearch = jest.fn()
const mockDispatch = jest.fn()
jest.mock('@/navigation/open', () => ({ useOpen: () => mockOpen }))
jest.mock('@/features/search/use-navigate-to-search', () => ({ useNavigateToSearch: () => mockSearch }))
jest.mock('@/store/hooks', () => ({ useAppDispatch: () => mockDispatch }))

const press = (destinationType?: string, path?: string) =>
  renderHook(() => useCMSNavigation({ destinationType, path })).result.current.handleNavigation()
const opened = () => JSON.stringify(mockOpen.mock.lastCall)

beforeEach(() => jest.clearAllMocks())

test.each([
  [
    'search',
    'search?searchTerm=dog%20food+mix&brand=x',
    'dog food mix',
    'search?searchTerm=dog%20food+mix&brand=x',
  ],
  ['search', 'search', undefined, 'search'],
  ['plp', '/dog/food', undefined, '/dog/food'],
])('a %s of %s', (type, path, term, facets) => {
  press(type, path)
  expect(mockSearch).toHaveBeenCalledWith(term, facets)
  expect(mockDispatch).not.toHaveBeenCalled()
})

test('the order that a path asks for is no part of the search', () => {
  press('plp', '/dog/food&sortBy=price-asc')
  expect(mockDispatch).toHaveBeenCalledWith(setSortBy('price-asc'))
  expect(mockSearch).toHaveBeenCalledWith(undefined, '/dog/food')
})

test.each([
  ['category', '{"title":"dog-food","slug":"/dog/dog-food"}'],
  ['sign-up', 'LoginScreen'],
  ['offers', 'HomeScreen'],
  [undefined, 'HomeScreen'],
])('%s opens %s', (type, expected) => {
  press(type, '/dog/dog-food')
  expect(opened()).toContain(expected)
})

test('without a path nothing happens', () => {
  press('sign-up', '')
  expect(mockOpen).not.toHaveBeenCalled()
})
