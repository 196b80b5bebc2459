import type { DevStackParams, ScreenName } from '@/navigation/routes'

/** Nothing is recorded of these. */
type Unnamed =
  | keyof DevStackParams
  | 'AboutUs'
  | 'AccountSelectorScreen'
  | 'Category'
  | 'CategoryOffers'
  | 'CheckoutProcessScreen'
  | 'Clipwell'
  | 'ClubMessagingDetail'
  | 'ContactUs'
  | 'CreateHealthPlan'
  | 'Department'
  | 'DynamicRegistrationScreen'
  | 'FAQs'
  | 'ForcedUpdate'
  | 'Main'
  | 'OpsMessage'
  | 'PetCareCentre'
  | 'PetCareCentreGrooming'
  | 'PetCareCentreVets'
  | 'PetWeightConflict'
  | 'PlanDetails'
  | 'Policy'
  | 'SelectExistingPet'
  | 'Services'
  | 'SevenPoints'
  | 'StoreFinder'
  | 'Subcategory'
  | 'Support'
  | 'SupportCategory'
  | 'Tidewell'
  | 'Upgrade'
  | 'Veltano'
  | 'Voucher'
  | 'VouchersAndOffers'
  | 'YourVipClubCardScreen'

const screens: Record<Exclude<ScreenName | 'RegisterScreen', Unnamed>, string> = {
  AddAddressScreen: 'myaccount-details-address-add',
  AddPaymentScreen: 'myaccount-details-payment-cards-add',
  AddPetProfileScreen: 'myaccount-pet-profiles-add',
  Basket: 'basket',
  BookingsScreen: 'bookings',
  Brand: 'brand',
  Brands: 'brands',
  ComingSoon: 'coming-soon',
  ContactPreferences: 'myaccount-contact-preferences',
  CheckoutScreen: 'checkout',
  EditAddressScreen: 'myaccount-details-address-edit',
  EditMyVipClubCardScreen: 'myaccount-vip-club-card-edit',
  EditMyVipCharityScreen: 'myaccount-vip-charity-edit',
  EditPersonalDetailsScreen: 'myaccount-details-edit',
  EditPetProfileScreen: 'myaccount-pet-profiles-edit',
  EditPreferredPetcareCentreScreen: 'myaccount-vip-preferred-petcare-centre-edit',
  ExploreScreen: 'explore',
  FilterScreen: 'filter',
  HealthPlanScreen: 'health-plan',
  HomeScreen: 'homepage',
  MyPetsLanding: 'mypets',
  ImageViewer: 'product-image',
  LoginScreen: 'login',
  ProductDetails: 'product',
  RegisterScreen: 'register',
  SearchResults: 'search',
  SettingsScreen: 'settings',
  VerificationScreen: 'verification',
  TermsAndConditionsApp: 'terms-and-conditions-app',
  TermsAndConditionsTovenwick: 'terms-and-conditions-tovenwick',
  TermsAndConditionsVipClub: 'terms-and-conditions-vip-club',
  PetPlanHome: 'pet-plan-home',
  Faq: 'faq',
  ManagePetCarePlan: 'myaccount-petcarePlans-manage',
  UpcomingOrderScreen: 'myaccount-upcoming-order',
  RemoveItemConfirmationScreen: 'myaccount-petcarePlans-manage-remove-item-confirmation',
  DeliveryDetailsScreen: 'myaccount-petcarePlans-manage-delivery-details',
  CancellationSummaryScreen: 'myaccount-petcarePlans-cancellation-summary',
  CancellationInterventionScreen: 'myaccount-petcarePlans-cancellation-intervention',
  SubscriptionPaymentDetailsScreen: 'myaccount-petcarePlans-manage-payment-details',
  SkipDeliveryInterventionScreen: 'myaccount-petcarePlans-skip-delivery-intervention',
}

/**
 * What analytics calls each screen, step, sheet and dialog, by the name that the app knows it by.
 * A name without a text here records nothing.
 */
const screenNames: Record<string, string | undefined> = {
  ...screens,

  // Checkout steps
  Delivery: 'checkout-delivery',
  Payment: 'checkout-payment',
  Complete: 'checkout-confirmation',

  // Account sections
  account: 'myaccount',
  details: 'myaccount-details',
  orders: 'myaccount-orders',
  petProfiles: 'myaccount-pet-profiles',
  settings: 'myaccount-settings',
  petcarePlans: 'myaccount-petcarePlans',

  // Registration steps, as the server names them
  'About you': 'register-personal-details',
  'About your pet': 'register-pet-details',
  'Stay in touch': 'register-marketing-preferences',
  'Tovenwick Club': 'register-charity-lifelines',

  // Bottom sheets
  'mini-basket-sheet': 'mini-basket-modal',
  'paypal-webview-sheet': 'paypal-modal',
  'marketing-consent-read-more': 'marketing-consent-read-more-modal',
  'three-ds-webview-sheet': 'three-ds-webview-modal',
  'nested-text-sheet': 'nested-text-modal',
  'vip-club-card-sheet': 'vip-club-card-modal',
  'barcode-scanner-sheet': 'barcode-scanner-modal',
  'store-finder-card-sheet': 'store-finder-card-modal',
  'click-and-collect-check-availability-sheet': 'click-and-collect-check-availability-modal',
  'home-delivery-check-availability-sheet': 'home-delivery-check-availability-modal',
  'live-chat-webview-sheet': 'live-chat-modal',
  'legal-doc-webview-sheet': 'legal-doc-modal',
  'tidewell-sheet': 'tidewell-sheet',
  'health-plan-info-sheet': 'health-plan-info-sheet',
  'payment-options-sheet': 'payment-options-sheet',
  'pet-weight-sheet': 'pet-weight-sheet',
  'store-details-sheet': 'store-details-modal',
  'dog-services-more-info': 'dog-services-more-info-modal',
  'my-tovenwick-club-messaging-sheet': 'my-tovenwick-club-messaging-modal',
  'usp-table-sheet': 'usp-table-sheet',
  'onboarding-tutorial-sheet': 'onboarding-tutorial-sheet',
  'accept-terms-sheet': 'accept-terms-sheet',
  'subscription-prices-disclaimer-sheet': 'subscription-prices-disclaimer-sheet',

  // Dialogs
  'registration-header-modal': 'registration-header-modal',
  'delete-address': 'delete-address-dialog',
  'delete-subscription-address': 'delete-subscription-address-dialog',
  'edit-subscription-address': 'edit-address-dialog',
  'delete-discount-code': 'discount-code-dialog',
  'delete-payment': 'delete-payment-dialog',
  'failed-payment': 'payment-fail-modal',
  'pet-match': 'pet-match-modal',
  'plan-not-suitable': 'plan-not-suitable-dialog',
  'remove-pet': 'remove-pet-dialog',
  'vip-number-not-matched': 'vip-number-not-matched-dialog',
  'remove-pet-disallowed': 'remove-pet-disallowed-dialog',
  'add-to-plan-disallowed': 'add-to-plan-disallowed-dialog',
  'prod-warning': 'prod-warning-dialog',
  'voucher-applied': 'voucher-applied-dialog',
  'delete-account': 'delete-account-dialog',
  'treatment-type-in-basket': 'treatment-type-in-basket-dialog',
  'unsaved-changes': 'unsaved-changes-dialog',
  'update-payment-method': 'update-payment-dialog',
}

/** The first pattern found in a screen's analytics name gives its content group. */
const contentGroups: [RegExp, string][] = [
  [/home/i, 'homepage'],
  [/basket|discount-code/i, 'basket'],
  [/checkout|paypal|payment-fail/i, 'checkout'],
  [/register|vip-number-not-matched/i, 'registration'],
  [/login/i, 'login'],
  [/myaccount|delete-address|delete-payment|remove-pet/i, 'my account'],
  [/product/i, 'pdp'],
  [/browser/i, 'plp'],
  [/search/i, 'srp'],
  [/legal/i, 'tandcs'],
  [/marketing-consent/i, 'consent'],
  [/explore/i, 'explore'],
  [/mypets/i, 'my pets'],
  [/bookings/i, 'bookings'],
  [/brand/i, 'brand'],
  [/privacy-policy/i, 'privacy policy'],
  [/settings/i, 'settings'],
  [/filter/i, 'filter'],
]

export const getMappedScreenName = (name?: string) =>
  name && Object.hasOwn(screenNames, name) ? screenNames[name] : undefined

export const getContentGroup = (screenName: string) =>
  contentGroups.find(([pattern]) => pattern.test(screenName))?.[1]
