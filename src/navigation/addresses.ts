import type { InitialState } from '@react-navigation/native'

import type { ScreenName } from './routes'
import { focusedRoute, stateFor } from './state-for'
import { firstScreenOf } from './way-to'

/**
 * A reload opens the screen again, above the one that it belongs to. One that needs more than an address may say is
 * opened as the screen that leads to it.
 */
type Address = [path: string, screen: ScreenName, reopensAs?: ScreenName | { above: ScreenName }]

const inAccount = { above: 'AccountSelectorScreen' } as const

/**
 * Where each screen lives in the browser. Only the parameters named here ever enter an address: a product, a
 * category or brand, a search. A screen's first fitting line is the one written.
 */
const addresses: Address[] = [
  ['', 'HomeScreen'],
  ['shop', 'ExploreScreen'],
  ['shop/brands', 'Brands'],
  ['shop/brands/:brand', 'Brand'],
  ['shop/product/:baseProductId', 'ProductDetails'],
  ['shop/product-pictures', 'ImageViewer', 'ExploreScreen'],
  ['shop/category/:slug/:title', 'Category'],
  ['shop/subcategory', 'Subcategory', 'ExploreScreen'],
  ['shop/offers', 'CategoryOffers', 'ExploreScreen'],
  ['shop/department', 'Department', 'ExploreScreen'],
  ['shop/search/:searchTerm/:initialFacets', 'SearchResults'],
  ['shop/search/:searchTerm', 'SearchResults'],
  ['shop/listing/:initialFacets', 'SearchResults'],
  ['shop/search', 'SearchResults', 'ExploreScreen'],

  ['pets', 'MyPetsLanding'],
  ['pets/tidewell', 'Tidewell'],
  ['pets/club-message', 'ClubMessagingDetail', 'MyPetsLanding'],
  ['bookings', 'BookingsScreen'],
  ['bookings/health-plan', 'HealthPlanScreen'],
  ['bookings/health-plan/new', 'CreateHealthPlan', 'HealthPlanScreen'],
  ['bookings/health-plan/weight', 'PetWeightConflict', 'HealthPlanScreen'],
  ['bookings/health-plan/pet', 'SelectExistingPet', 'HealthPlanScreen'],
  ['support', 'Support'],
  ['support/:supportCategory', 'SupportCategory'],

  ['basket', 'Basket'],
  ['checkout', 'CheckoutScreen'],
  ['checkout/order', 'CheckoutProcessScreen'],
  ['vouchers', 'VouchersAndOffers'],
  ['vouchers/voucher', 'Voucher', 'VouchersAndOffers'],
  ['coming-soon', 'ComingSoon'],

  ['stores', 'StoreFinder'],
  ['stores/centre', 'PetCareCentre', 'StoreFinder'],
  ['stores/centre/vets', 'PetCareCentreVets', 'StoreFinder'],
  ['stores/centre/grooming', 'PetCareCentreGrooming', 'StoreFinder'],
  ['stores/vet', 'Veltano', 'StoreFinder'],
  ['stores/salon', 'Clipwell', 'StoreFinder'],

  ['account', 'AccountSelectorScreen'],
  ['account/sign-in', 'LoginScreen'],
  ['account/register', 'DynamicRegistrationScreen'],
  ['account/addresses/new', 'AddAddressScreen', inAccount],
  ['account/addresses/edit', 'EditAddressScreen', 'AccountSelectorScreen'],
  ['account/cards/new', 'AddPaymentScreen', inAccount],
  ['account/pets/new', 'AddPetProfileScreen', inAccount],
  ['account/pets/edit', 'EditPetProfileScreen', 'AccountSelectorScreen'],
  ['account/contact-preferences', 'ContactPreferences', inAccount],
  ['account/details', 'EditPersonalDetailsScreen', inAccount],
  ['account/club-card', 'YourVipClubCardScreen'],
  ['account/club-card/edit', 'EditMyVipClubCardScreen', 'AccountSelectorScreen'],
  ['account/charity', 'EditMyVipCharityScreen', inAccount],
  ['account/centre', 'EditPreferredPetcareCentreScreen', 'AccountSelectorScreen'],
  ['account/settings', 'SettingsScreen'],
  ['account/verification', 'VerificationScreen'],
  ['account/message', 'OpsMessage', 'AccountSelectorScreen'],
  ['account/terms/app', 'TermsAndConditionsApp'],
  ['account/terms/tovenwick', 'TermsAndConditionsTovenwick'],
  ['account/terms/club', 'TermsAndConditionsVipClub'],
  ['account/plan', 'ManagePetCarePlan', 'AccountSelectorScreen'],
  ['account/plan/next-order', 'UpcomingOrderScreen', 'AccountSelectorScreen'],
  ['account/plan/remove', 'RemoveItemConfirmationScreen', 'AccountSelectorScreen'],
  ['account/plan/delivery', 'DeliveryDetailsScreen', 'AccountSelectorScreen'],
  ['account/plan/payment', 'SubscriptionPaymentDetailsScreen', 'AccountSelectorScreen'],
  ['account/plan/skip', 'SkipDeliveryInterventionScreen', 'AccountSelectorScreen'],
  ['account/plan/cancel', 'CancellationInterventionScreen', 'AccountSelectorScreen'],
  ['account/plan/cancelled', 'CancellationSummaryScreen', 'AccountSelectorScreen'],

  ['grooming', 'Main'],
  ['grooming/about', 'AboutUs'],
  ['grooming/questions', 'FAQs'],
  ['grooming/services', 'Services'],
  ['grooming/seven-points', 'SevenPoints'],
  ['grooming/upgrade', 'Upgrade'],
  ['insurance', 'PetPlanHome'],
  ['insurance/questions', 'Faq'],
  ['insurance/plan', 'PlanDetails', 'PetPlanHome'],
  ['insurance/contact', 'ContactUs'],
  ['insurance/policy', 'Policy'],
]

/** Fills a path's parameters in; nothing when one of them is missing. */
const fill = (path: string, params: Record<string, unknown>) => {
  const parts = path.split('/').map((part) => {
    if (!part.startsWith(':')) return part
    const value = params[part.slice(1)]
    return typeof value === 'string' ? encodeURIComponent(value) : ''
  })
  return path && parts.includes('') ? undefined : `/${parts.join('/')}`
}

/** The filters belong to the results under them: a reload opens those again. */
const withoutFilters = (state: InitialState): InitialState => {
  const [root] = state.routes
  const routes = root?.state?.routes.filter(({ name }) => name !== 'FilterScreen')
  return root && routes ? { routes: [{ ...root, state: { routes } }] } : state
}

export const addressOf = (state: InitialState): string => {
  const { name = '', params } = focusedRoute(withoutFilters(state)) ?? {}
  const route = firstScreenOf(name) ?? name
  for (const [path, screen] of addresses) {
    const address = screen === route && fill(path, { ...params })
    if (address) return address
  }
  return '/'
}

const decode = (part: string) => {
  try {
    return decodeURIComponent(part)
  } catch {
    return undefined
  }
}

/** The parameters of a path that fits, or nothing. */
const match = (path: string, parts: string[]) => {
  const pattern = path.split('/')
  if (pattern.length !== parts.length) return undefined
  const params: Record<string, string> = {}
  for (const [index, expected] of pattern.entries()) {
    const part = parts[index] ?? ''
    const value = expected.startsWith(':') ? decode(part) : undefined
    if (value) params[expected.slice(1)] = value
    else if (part !== expected) return undefined
  }
  return params
}

export const stateFromAddress = (address: string) => {
  const parts = address
    .replace(/[?#].*$/, '')
    .replace(/^\/+|\/+$/g, '')
    .split('/')
  for (const [path, route, reopensAs] of addresses) {
    const params = match(path, parts)
    if (!params) continue
    const isBare = Object.keys(params).length === 0
    const { above } = typeof reopensAs === 'object' ? reopensAs : {}
    const name = typeof reopensAs === 'string' ? reopensAs : route
    return stateFor(name, isBare ? undefined : { ...params, isFromAddress: true }, above)
  }
  return undefined
}
