import { renderHook } from '@testing-library/react'

import * as telemetry from '@/telemetry/telemetry'

import { useCategoryAndBrandNavigation } from './use-category-and-brand-navigation'

const mockOpen = Object.assign(jest.fn(), { another: jest.fn() })
const mockPress = jest.fn()
jest.mock('@/navigation/open', () => ({ useOpen: () => mockOpen }))
jest.mock('@/features/content/use-cta-destination', () => ({
  useCtaDestination: () => ({ handleButtonPress: mockPress }),
}))

type Open = ReturnType<typeof useCategoryAndBrandNavigation>['handleDestinationWithOptions']
const open = (...input: Parameters<Open>) =>
  renderHook(() => useCategoryAndBrandNavigation()).result.current.handleDestinationWithOptions(...input)

beforeEach(() => jest.clearAllMocks())

test.each<[Parameters<Open>, string]>([
  [['product/listing/category/a%20b?c%2Fd', { categoryTitle: 'A' }], 'product/listing/category/a b?c%2Fd'],
  [
    ['search?filters=brands_attr-Wag%2Da%20Long', { forcePLP: true }],
    'search?filters=brands_attr-Wag%2Da Long',
  ],
])('%j opens a listing', (input, initialFacets) => {
  open(...input)
  expect(mockOpen).toHaveBeenCalledWith('SearchResults', { initialFacets })
})

test('a category path opens a page of its own, if there is a title for it', () => {
  open('category/dog%20food', { categoryTitle: 'Dog food' })
  const page = { slug: 'category/dog%20food', title: 'Dog food' }
  expect(mockOpen.another).toHaveBeenCalledWith('Category', page)
  open('category/dog%20food', { categoryTitle: '' })
  expect(mockOpen.another).toHaveBeenCalledTimes(1)
  expect(mockPress).toHaveBeenCalledWith('category/dog%20food')
})

test('an unreadable path opens nothing and is recorded', () => {
  const log = jest.spyOn(telemetry, 'logErrorToAppInsights').mockImplementation()
  open('product/listing/%E0%A4%A')
  expect(mockOpen).not.toHaveBeenCalled()
  expect(log).toHaveBeenCalledWith(expect.any(Error), { destination: 'product/listing/%E0%A4%A' })
  open('')
  expect(mockPress).not.toHaveBeenCalled()
})
