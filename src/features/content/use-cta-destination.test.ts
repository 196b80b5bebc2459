import { renderHook } from '@testing-library/react'
import { Linking } from 'react-native'

import { LINK_TO_PUPPY_CLASSES } from '@/platform/config/links'
import { SheetManager } from '@/platform/sheets'
import * as telemetry from '@/telemetry/telemetry'

import { useCtaDestination } from './use-cta-destination'

const mockNavigate = jest.fn()
const mockSearch = jest.fn()
const mockSignIn = jest.fn()
let mockCustomer: { preferredPetCareCentreId?: string; charityId?: string } | undefined

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }))
jest.mock('@/features/search/use-navigate-to-search', () => ({ useNavigateToSearch: () => mockSearch }))
jest.mock('@/features/auth/use-auth', () => ({ useAuth: () => ({ signIn: mockSignIn }) }))
jest.mock('@/features/customer/use-get-customer-query', () => ({
  useGetCustomerQuery: () => ({ data: mockCustomer }),
}))

const press = (...input: Parameters<ReturnType<typeof useCtaDestination>['handleButtonPress']>) =>
  renderHook(() => useCtaDestination()).result.current.handleButtonPress(...input)

/** The names of the routes that were opened, and what the last one was given. */
const opened = () => {
  type Target = { screen?: string; params?: Target }
  const way: string[] = []
  let target = mockNavigate.mock.lastCall?.[1] as Target | undefined
  for (; target?.screen; target = target.params) way.push(target.screen)
  return [way.join('/'), target]
}

let openURL: jest.SpyInstance
beforeEach(() => {
  jest.clearAllMocks()
  mockCustomer = undefined
  openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
})

test.each([
  [
    'product/listing/dog?x=search?',
    'BottomTabs/ShopStack/SearchResults',
    { initialFacets: 'product/listing/dog?x=search?' },
  ],
  ['/product/dry-food/123456?from=home', 'BottomTabs/ShopStack/ProductDetails', { baseProductId: '123456' }],
  ['http://shop.example/product/', 'BottomTabs/ShopStack/ProductDetails', { baseProductId: '' }],
  ['/cta-testing', 'ComingSoon', undefined],
  ['/find-us', 'StoreFinder', {}],
  ['/support', 'BottomTabs/SupportStack/Support', undefined],
])('%s opens %s', (destination, way, params) => {
  press(destination)
  expect(opened()).toEqual([way, params])
  expect(mockSearch).not.toHaveBeenCalled()
})

test.each([
  ['search?searchTerm=dry+dog+food&sortBy=x', 'dry dog food'],
  ['search?searchTerm=a%20b', 'a%20b'],
  ['search?filters=tidewell-Yes', undefined],
])('%s searches for %s', (destination, term) => {
  press(destination)
  expect(mockSearch).toHaveBeenCalledWith(term, destination)
})

test('outside pages open in the browser, and a failure is only recorded', async () => {
  const log = jest.spyOn(telemetry, 'logErrorToAppInsights').mockImplementation()
  press('https://shop.example/product/1?search?')
  press('/puppy-play-time')
  expect(openURL.mock.calls).toEqual([['https://shop.example/product/1?search?'], [LINK_TO_PUPPY_CLASSES]])
  const failure = new Error('No browser')
  openURL.mockRejectedValue(failure)
  press('https://shop.example/')
  await Promise.resolve()
  await Promise.resolve()
  expect(log).toHaveBeenCalledWith(failure)
  expect(mockNavigate).not.toHaveBeenCalled()
})

test('two places depend on the customer', () => {
  press('more-info-local-petcare-centre')
  expect(mockNavigate).not.toHaveBeenCalled()
  press('more-info-tovenwick-club-page')
  expect(opened()[0]).toBe('AccountStack/EditMyVipCharityScreen')
  mockCustomer = { preferredPetCareCentreId: 'stockport', charityId: 'kennels' }
  press('more-info-local-petcare-centre')
  expect(opened()).toEqual(['PetCareCentre', { locationId: 'stockport' }])
  press('more-info-tovenwick-club-page')
  expect(opened()[0]).toBe('ComingSoon')
})

test('signing in and the live chat stay on the page', () => {
  const show = jest.spyOn(SheetManager, 'show').mockResolvedValue(undefined)
  const signInSuccessCallback = jest.fn()
  press('sign-in', { signInSuccessCallback })
  press('chat-now')
  expect(mockSignIn).toHaveBeenCalledWith(signInSuccessCallback)
  expect(show).toHaveBeenCalledWith('live-chat-webview-sheet')
  expect(mockNavigate).not.toHaveBeenCalled()
})

test.each([undefined, '', 'Account', 'constructor', 'somewhere'])('%s leads nowhere', (destination) => {
  press(destination)
  expect(mockNavigate).not.toHaveBeenCalled()
  expect(openURL).not.toHaveBeenCalled()
})
