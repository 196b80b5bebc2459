/*
 * Checks what `handleButtonPress` does with each kind of destination. Navigation, search, signing
 * in and the customer are mocked and `Linking.openURL` is spied on, so the outcome shows in which
 * of them was called and with what.
 */
import { renderHook } from '@testing-library/react'
import { Linking } from 'react-native'

import { LINK_TO_PUPPY_CLASSES } from '@/platform/config/links'
import { SheetManager } from '@/platform/sheets'
import * as telemetry from '@/telemetry/telemetry'

import { useCtaDestination } from './use-cta-destination'

/**
 * Jest moves the `jest.mock` calls above the imports and lets their factories refer to outer
 * variables only if the names begin with `mock`, so these names must keep that prefix.
 */
const mockOpen = jest.fn()
const mockSearch = jest.fn()
const mockSignIn = jest.fn()
let mockCustomer: { preferredPetCareCentreId?: string; charityId?: string } | undefined

jest.mock('@/navigation/open', () => ({ useOpen: () => mockOpen }))
jest.mock('@/features/search/use-navigate-to-search', () => ({ useNavigateToSearch: () => mockSearch }))
jest.mock('../customer/use-auth', () => ({ useAuth: () => ({ signIn: mockSignIn }) }))
jest.mock('@/features/customer/use-get-customer-query', () => ({
  useGetCustomerQuery: () => ({ data: mockCustomer }),
}))

/**
 * Renders the hook anew for each press, so a test can change `mockCustomer` between two presses
 * and the next one sees it.
 */
const press = (...input: Parameters<ReturnType<typeof useCtaDestination>['handleButtonPress']>) =>
  renderHook(() => useCtaDestination()).result.current.handleButtonPress(...input)

let openURL: jest.SpyInstance
beforeEach(() => {
  // This clears the recorded calls but not the behaviour set by a test, which is why `openURL` is
  // made to resolve again below after a test has made it reject.
  jest.clearAllMocks()
  mockCustomer = undefined
  openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
})

// The items after the destination are the whole expected call, so a row that ends with the
// screen's name expects no parameters. The first row contains `search?` and must still count as a
// listing, not a search.
test.each([
  ['product/listing/dog?x=search?', 'SearchResults', { initialFacets: 'product/listing/dog?x=search?' }],
  ['/product/dry-food/123456?from=home', 'ProductDetails', { baseProductId: '123456' }],
  ['http://shop.example/product/', 'ProductDetails', { baseProductId: '' }],
  ['/cta-testing', 'ComingSoon'],
  ['/find-us', 'StoreFinder', {}],
  ['/support', 'Support'],
])('%s opens %s', (destination, ...opened) => {
  press(destination)
  expect(mockOpen.mock.lastCall).toEqual(opened)
  expect(mockSearch).not.toHaveBeenCalled()
})

// Both `+` and `%20` become spaces in the term. Without a `searchTerm` the term is undefined, and
// the full destination is passed along in each case.
test.each([
  ['search?searchTerm=dry+dog+food&sortBy=x', 'dry dog food'],
  ['search?searchTerm=a%20b', 'a b'],
  ['search?filters=tidewell-Yes', undefined],
])('%s searches for %s', (destination, term) => {
  press(destination)
  expect(mockSearch).toHaveBeenCalledWith(term, destination)
})

test('outside pages open in the browser, and a failure is only recorded', async () => {
  const log = jest.spyOn(telemetry, 'logErrorToAppInsights').mockImplementation()
  // This address contains both `product/` and `search?`, yet it has to go to the browser
  // unchanged.
  press('https://shop.example/product/1?search?')
  press('/puppy-play-time')
  expect(openURL.mock.calls).toEqual([['https://shop.example/product/1?search?'], [LINK_TO_PUPPY_CLASSES]])
  const failure = new Error('No browser')
  openURL.mockRejectedValue(failure)
  press('https://shop.example/')
  // The press doesn't wait for the browser, so the rejection is handled later. These two awaits
  // let the pending promise callbacks run before the log is checked.
  await Promise.resolve()
  await Promise.resolve()
  expect(log).toHaveBeenCalledWith(failure)
  expect(mockOpen).not.toHaveBeenCalled()
})

// Without a customer, the centre opens nothing and the club page leads to the choice of a charity.
// With both ids set, the centre opens by its id and the club page gives 'ComingSoon'.
test('two places depend on the customer', () => {
  press('more-info-local-petcare-centre')
  expect(mockOpen).not.toHaveBeenCalled()
  press('more-info-tovenwick-club-page')
  expect(mockOpen).toHaveBeenLastCalledWith('EditMyVipCharityScreen')
  mockCustomer = { preferredPetCareCentreId: 'stockport', charityId: 'kennels' }
  press('more-info-local-petcare-centre')
  expect(mockOpen).toHaveBeenLastCalledWith('PetCareCentre', { locationId: 'stockport' })
  press('more-info-tovenwick-club-page')
  expect(mockOpen).toHaveBeenLastCalledWith('ComingSoon')
})

test('signing in and the live chat stay on the page', () => {
  const show = jest.spyOn(SheetManager, 'show').mockResolvedValue(undefined)
  const signInSuccessCallback = jest.fn()
  press('sign-in', { signInSuccessCallback })
  press('chat-now')
  expect(mockSignIn).toHaveBeenCalledWith(signInSuccessCallback)
  expect(show).toHaveBeenCalledWith('live-chat-webview-sheet')
  expect(mockOpen).not.toHaveBeenCalled()
})

// 'constructor' is a name that every plain object inherits, so a bare lookup in a table of
// destinations would find something for it.
test.each([undefined, '', 'Account', 'constructor', 'somewhere'])('%s leads nowhere', (destination) => {
  press(destination)
  expect(mockOpen).not.toHaveBeenCalled()
  expect(openURL).not.toHaveBeenCalled()
})
