/*
 * Checks that screens and addresses translate into each other, and that links from outside open
 * the right screen. Most tests build a navigation state with stateFor, turn it into an address or
 * read one back, and compare the focused route. Others guard the limits: addresses carry no
 * customer details, unknown paths lead nowhere, and a link in the running app becomes a navigation
 * action.
 */
import { addressOf, stateFromAddress } from './addresses'
import { stateFromLink } from './links'
import * as tables from './routes'
import { focusedRoute, openFromState, stateFor } from './state-for'

/**
 * Reduces a state to the name and parameters of its focused route. A missing state gives two
 * undefined values, so a path that leads nowhere fails a comparison instead of throwing.
 */
const shown = (state: ReturnType<typeof stateFor> | undefined) => {
  const { name, params } = (state && focusedRoute(state)) ?? {}
  return [name, params]
}

// Each row is tested in both directions. The slash within the slug 'dog/dog-food' must be written
// %2F: left bare, it would split the slug into two segments and shift the title.
test.each([
  ['/', 'HomeScreen', undefined],
  ['/shop/product/P12', 'ProductDetails', { baseProductId: 'P12' }],
  ['/shop/brands/Paws%20%26%20Co', 'Brand', { brand: 'Paws & Co' }],
  ['/shop/category/dog%2Fdog-food/Dog%20food', 'Category', { slug: 'dog/dog-food', title: 'Dog food' }],
  ['/shop/search/wet%20food', 'SearchResults', { searchTerm: 'wet food' }],
  ['/support/delivery', 'SupportCategory', { supportCategory: 'delivery' }],
  ['/account', 'AccountSelectorScreen', undefined],
])('%s is the address of %s', (address, name, params) => {
  expect(addressOf(stateFor(name, params))).toBe(address)
  // Parameters read from an address also carry isFromAddress. A row without parameters expects
  // undefined here, not an object holding only that mark.
  expect(shown(stateFromAddress(address))).toEqual([name, params && { ...params, isFromAddress: true }])
})

test('filters keep the address of the results under them', () => {
  const state = stateFor('SearchResults', { searchTerm: 'hay' })
  // Changes the freshly built state in place, laying the filters over the results in the same
  // nested stack. The cast is there because the route is added by hand, outside the types of the
  // state.
  state.routes[0]?.state?.routes.push({ name: 'FilterScreen' } as never)
  expect(addressOf(state)).toBe('/shop/search/hay')
})

test('every screen has an address of its own, which opens a screen after a reload', () => {
  // Everything else that the routes module exports is taken as a table of screen names, so a new
  // table joins this test by itself. Screens wanted from the tables left out here have to be
  // listed by hand below.
  const { DrawerRoutes, BottomTabsRoutes, DevStackRoutes, RootStackRoutes, ...screenTables } = tables
  const others = ['ComingSoon', 'StoreFinder', 'VouchersAndOffers', 'CreateHealthPlan']
  const screens = Object.values(screenTables).flatMap((table): string[] => Object.values(table))
  // Gives each parameter its own name as its value, such as brand: 'brand', so that addresses with
  // parameters in their path can be built for every screen.
  const params = Object.fromEntries(
    'brand baseProductId slug title subcategory category department supportCategory'
      .split(' ')
      .map((name) => [name, name]),
  )
  const addresses = [...screens, ...others]
    .filter((name) => name !== 'RegisterScreen')
    .map((name) => addressOf(stateFor(name, params)))
  // A set drops duplicates, so two screens with the same address make it smaller than the list.
  expect(new Set(addresses).size).toBe(addresses.length)
  for (const address of addresses) {
    // The address stands on both sides so that a failure shows which one it was. Any screen name
    // will do; an address that leads nowhere yields undefined, which is not a string.
    expect([address, focusedRoute(stateFromAddress(address) ?? { routes: [] })?.name]).toEqual([
      address,
      expect.any(String),
    ])
  }
})

test.each([
  ['EditMyVipClubCardScreen', { postcode: 'SW1A 1AA', lastName: 'Smith', vipNumber: '123' }],
  ['EditPetProfileScreen', { pet: { name: 'Rex' } }],
  ['Voucher', { customerDiscountId: '77' }],
  ['ManagePetCarePlan', { subscriptionId: 'S1' }],
  ['DynamicRegistrationScreen', { currentStepName: 'About you' }],
])('the address of %s tells nothing of the customer', (name, params) => {
  // Only lowercase letters, slashes and hyphens may appear. A digit, capital, percent sign or
  // question mark fails the match, so values such as 'S1', '77' or 'Rex' can't slip into the path
  // or a query.
  expect(addressOf(stateFor(name, params))).toMatch(/^\/[a-z/-]+$/)
})

// The rows vary the form of the link: with and without a leading slash, with a query, and with a
// trailing slash and fragment. What follows the path must not reach the screen as parameters.
test.each([
  ['open/register?flowName=X&onSignInSuccessRoute=Y', 'LoginScreen'],
  ['/open/checkout/#a', 'CheckoutProcessScreen'],
])('the outside link %s opens %s without parameters', (link, name) => {
  expect(shown(stateFromLink(link))).toEqual([name, undefined])
})

// Covers an unknown link, a product path without its id, an incomplete percent sequence, on which
// decodeURIComponent throws, and 'constructor', a name that plain objects inherit and a careless
// table lookup would find.
test.each(['open/elsewhere', 'shop/product', '%E0%A4%A', 'constructor'])('%s leads nowhere', (path) => {
  expect(stateFromLink(path)).toBeUndefined()
  expect(stateFromAddress(path)).toBeUndefined()
})

test('a link that arrives in the running app opens above what is shown', () => {
  // The target is nested from the outside in: RootStack, then CheckoutStack, then the screen.
  // toMatchObject compares only the fields given here, so other fields of the action may change
  // without failing the test.
  expect(openFromState(stateFor('CheckoutProcessScreen'))).toMatchObject({
    payload: {
      name: 'RootStack',
      params: { screen: 'CheckoutStack', params: { screen: 'CheckoutProcessScreen' } },
    },
  })
})
