/*
 * Pairs route names with functions that load a screen's component, and looks up the one for a
 * given route. The types come from the route lists, so the compiler demands a loader for each name
 * and checks that the component accepts that route's parameters. Developer tools have a table of
 * their own, which is copied into the main one as the module loads, unless the device counts as
 * production. After that `findScreen` needs a single lookup, and a name without a loader ends at
 * `ComingSoon`.
 */
import type { ReactNode } from 'react'

import { ComingSoon } from '@/components/coming-soon/coming-soon'
import { device } from '@/platform/device'

import type { DevStackParams, RouteOf, ScreenName } from './routes'

/** What a screen is handed. It types what it needs of `navigation` itself. */
type Props<Name extends ScreenName> = { route: RouteOf<Name>; navigation: never }
/**
 * A value of type `never` fits whatever a component declares for `navigation`, so screens with
 * different navigation types all fit one table, while `route` is still checked.
 */
type Screen<Props> = (props: Props) => ReactNode
/**
 * No entry is optional, so a route added to the lists doesn't compile until it has a loader. As
 * entries are functions, building the table imports no screen.
 */
type Screens<Names extends ScreenName> = { [Name in Names]: () => Promise<Screen<Props<Name>>> }
/**
 * `HoldingScreen` is a route of the developer stack too, but it is kept out of the tools and so
 * can be found in every build.
 */
type Tools = Exclude<keyof DevStackParams, 'HoldingScreen'>

/** Every screen by its route, but for Home, which comes with the app itself. */
const screens: Screens<Exclude<ScreenName, Tools | 'HomeScreen'>> = {
  // The path is written out in full in each loader because bundlers read the literal to know which
  // module to split off; a path put together at run time would defeat that. A module is evaluated
  // once, so a later call gets the same component.
  LoginScreen: async () => (await import('@/features/auth/screens/login/login')).Login,
  AccountSelectorScreen: async () =>
    (await import('@/features/account/screens/account/account-selector')).AccountSelector,
  AddAddressScreen: async () =>
    (await import('@/features/account/screens/add-address/add-address')).AddAddress,
  AddPaymentScreen: async () =>
    (await import('@/features/account/screens/add-payment/add-payment')).AddPayment,
  AddPetProfileScreen: async () =>
    (await import('@/features/account/screens/add-pet-profile/add-pet-profile')).AddPetProfile,
  EditPetProfileScreen: async () =>
    (await import('@/features/account/screens/edit-pet-profile/edit-pet-profile')).EditPetProfile,
  ContactPreferences: async () =>
    (await import('@/features/account/screens/contact-preferences/contact-preferences')).ContactPreferences,
  EditMyVipClubCardScreen: async () =>
    (await import('@/features/account/screens/edit-club-card/edit-club-card')).EditMyVipClubCard,
  EditMyVipCharityScreen: async () =>
    (await import('@/features/account/screens/edit-club-charity/edit-club-charity')).EditMyVipCharity,
  EditPersonalDetailsScreen: async () =>
    (await import('@/features/account/screens/edit-personal-details/edit-personal-details'))
      .EditPersonalDetails,
  EditPreferredPetcareCentreScreen: async () =>
    (await import('@/features/account/screens/edit-preferred-centre/edit-preferred-centre'))
      .EditPreferredPetcareCentre,
  TermsAndConditionsApp: async () =>
    (await import('@/features/account/screens/terms/terms-and-conditions-app')).TermsAndConditionsApp,
  // This and the next entry take different exports from one module, so once either has been opened
  // the other needs no further load.
  TermsAndConditionsTovenwick: async () =>
    (await import('@/features/account/screens/terms/terms-to-come')).TermsAndConditionsTovenwick,
  TermsAndConditionsVipClub: async () =>
    (await import('@/features/account/screens/terms/terms-to-come')).TermsAndConditionsVipClub,
  OpsMessage: async () => (await import('@/features/account/screens/ops-message/ops-message')).OpsMessage,
  EditAddressScreen: async () =>
    (await import('@/features/account/screens/edit-address/edit-address')).EditAddress,
  SettingsScreen: async () => (await import('@/features/account/screens/settings/settings')).Settings,
  DynamicRegistrationScreen: async () =>
    (await import('@/features/registration/screens/dynamic-registration/dynamic-registration'))
      .DynamicRegistration,
  VerificationScreen: async () =>
    (await import('@/features/auth/screens/verification/verification')).Verification,
  YourVipClubCardScreen: async () =>
    (await import('@/features/registration/screens/your-vip-club-card/your-vip-club-card-screen'))
      .YourVipClubCardScreen,
  ExploreScreen: async () => (await import('@/features/browse/screens/explore/explore')).ExploreScreen,
  Brands: async () => (await import('@/features/browse/screens/brands/brands')).Brands,
  Brand: async () => (await import('@/features/browse/screens/brand/brand')).Brand,
  CategoryOffers: async () =>
    (await import('@/features/browse/screens/placeholders/category-offers')).CategoryOffers,
  Subcategory: async () => (await import('@/features/browse/screens/placeholders/subcategory')).Subcategory,
  Department: async () => (await import('@/features/browse/screens/placeholders/department')).Department,
  Category: async () => (await import('@/features/browse/screens/category/category')).Category,
  SearchResults: async () =>
    (await import('@/features/search/screens/search-results/search-results')).SearchResults,
  // Folders follow features, not navigators: this route belongs to the root stack, although its
  // code lies beside the search results, which belong to the shop's stack.
  FilterScreen: async () => (await import('@/features/search/screens/filter/filter')).Filter,
  ProductDetails: async () =>
    (await import('@/features/product/screens/product-details/product-details')).ProductDetails,
  ImageViewer: async () => (await import('@/features/product/screens/image-viewer/image-viewer')).ImageViewer,
  Support: async () => (await import('@/features/support/screens/support/support')).Support,
  SupportCategory: async () =>
    (await import('@/features/support/screens/support-category/support-category')).SupportCategory,
  Basket: async () => (await import('@/features/basket/screens/basket/basket')).Basket,
  CheckoutScreen: async () => (await import('@/features/checkout/screens/checkout/checkout')).Checkout,
  CheckoutProcessScreen: async () =>
    (await import('@/features/checkout/screens/checkout-process/checkout-process')).CheckoutProcess,
  StoreFinder: async () =>
    (await import('@/features/pet-care-centres/screens/store-finder/store-finder')).StoreFinder,
  PetCareCentre: async () =>
    (await import('@/features/pet-care-centres/screens/pet-care-centre/pet-care-centre')).PetCareCentre,
  // This and the grooming one are root-stack routes of their own, and take the same `{ locationId
  // }` as `PetCareCentre`.
  PetCareCentreVets: async () =>
    (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-vets'))
      .PetCareCentreVets,
  PetCareCentreGrooming: async () =>
    (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-grooming'))
      .PetCareCentreGrooming,
  Veltano: async () => (await import('@/features/pet-care-centres/screens/veltano/veltano')).Veltano,
  Clipwell: async () => (await import('@/features/pet-care-centres/screens/clipwell/clipwell')).Clipwell,
  BookingsScreen: async () =>
    (await import('@/features/pet-care-centres/screens/bookings/bookings-screen')).BookingsScreen,
  MyPetsLanding: async () =>
    (await import('@/features/my-pets/screens/my-pets-landing/my-pets-landing')).MyPetsLanding,
  Tidewell: async () => (await import('@/features/my-pets/screens/tidewell/tidewell')).Tidewell,
  ClubMessagingDetail: async () =>
    (await import('@/features/my-pets/screens/club-messaging/club-messaging-detail')).ClubMessagingDetail,
  // A screen of the bookings tab, whereas the three after it are routes of the root stack and
  // cover the tabs' own stacks.
  HealthPlanScreen: async () =>
    (await import('@/features/health-plan/screens/landing/health-plan')).HealthPlan,
  CreateHealthPlan: async () =>
    (await import('@/features/health-plan/screens/create-health-plan/create-health-plan')).CreateHealthPlan,
  PetWeightConflict: async () =>
    (await import('@/features/health-plan/screens/pet-weight-conflict/pet-weight-conflict'))
      .PetWeightConflict,
  SelectExistingPet: async () =>
    (await import('@/features/health-plan/screens/select-existing-pet/select-existing-pet'))
      .SelectExistingPet,
  // The table is flat, so a general name such as `Main` or `Services` is taken for the whole app
  // once one navigator has it. A second navigator needs another name for its screen.
  Main: async () => (await import('@/features/grooming/screens/main/grooming-main')).GroomingMain,
  AboutUs: async () =>
    (await import('@/features/grooming/screens/about-us/grooming-about-us')).GroomingAboutUs,
  FAQs: async () => (await import('@/features/grooming/screens/faqs/grooming-faqs')).GroomingFAQs,
  Services: async () =>
    (await import('@/features/grooming/screens/services/grooming-services')).GroomingServices,
  SevenPoints: async () =>
    (await import('@/features/grooming/screens/seven-points/grooming-seven-points')).GroomingSevenPoints,
  Upgrade: async () => (await import('@/features/grooming/screens/upgrade/grooming-upgrade')).GroomingUpgrade,
  PetPlanHome: async () => (await import('@/features/pet-insurance/screens/home/pet-plan-home')).PetPlanHome,
  PlanDetails: async () =>
    (await import('@/features/pet-insurance/screens/plan-details/pet-plan-details')).PetPlanDetails,
  // Not the same as `FAQs` above: that route is in the grooming stack and this one in the
  // insurance stack. Only the spelling keeps them apart.
  Faq: async () => (await import('@/features/pet-insurance/screens/faq/faq')).Faq,
  ContactUs: async () => (await import('@/features/pet-insurance/screens/contact-us/contact-us')).ContactUs,
  Policy: async () => (await import('@/features/pet-insurance/screens/policy/policy')).Policy,
  VouchersAndOffers: async () =>
    (await import('@/features/vouchers/screens/vouchers-and-offers/vouchers-and-offers')).VouchersAndOffers,
  Voucher: async () => (await import('@/features/vouchers/screens/voucher/voucher')).Voucher,
  // Needs a `subscriptionId`, and may be given a message to show on arrival in
  // `successNotificationMessage`.
  ManagePetCarePlan: async () =>
    (await import('@/features/subscriptions/screens/manage-plan/manage-petcare-plan')).ManagePetCarePlan,
  UpcomingOrderScreen: async () =>
    (await import('@/features/subscriptions/screens/upcoming-order/upcoming-order-screen'))
      .UpcomingOrderScreen,
  RemoveItemConfirmationScreen: async () =>
    (await import('@/features/subscriptions/screens/remove-item/remove-item-confirmation'))
      .RemoveItemConfirmation,
  DeliveryDetailsScreen: async () =>
    (await import('@/features/subscriptions/screens/delivery-details/delivery-details')).DeliveryDetails,
  CancellationSummaryScreen: async () =>
    (await import('@/features/subscriptions/screens/cancellation/cancellation-summary')).CancellationSummary,
  CancellationInterventionScreen: async () =>
    (await import('@/features/subscriptions/screens/cancellation/cancellation-intervention'))
      .CancellationIntervention,
  SkipDeliveryInterventionScreen: async () =>
    (await import('@/features/subscriptions/screens/skip-delivery/skip-delivery-intervention'))
      .SkipDeliveryIntervention,
  // The compiler compares parameters, not names, so an export may be called something else than
  // its route, as here. A component with the wrong name but fitting parameters would pass.
  SubscriptionPaymentDetailsScreen: async () =>
    (await import('@/features/subscriptions/screens/payment-details/payment-details')).PaymentDetails,
  // The router rules compare the focused route with this very name and then leave the state as it
  // is, so that the screen can't be navigated away from. Renaming the route means changing the
  // string there too.
  ForcedUpdate: async () =>
    (await import('@/features/diagnostics/screens/forced-update/forced-update')).ForcedUpdate,
  // Imported at the top, unlike the others, because `findScreen` also needs it as its fallback.
  // The function is async only to fit the table's type.
  ComingSoon: async () => ComingSoon,
  // Listed here and not among the tools, although its code lies with theirs.
  HoldingScreen: async () =>
    (await import('@/features/developer/screens/holding-screen/holding-screen')).HoldingScreen,
}

/**
 * Typed by itself, so that a route added to `DevStackParams` must get a loader here. The main
 * table's type leaves these names out.
 */
const tools: Screens<Tools> = {
  Dev: async () => (await import('@/features/developer/screens/dev/dev')).Dev,
  FirebaseDebugging: async () =>
    (await import('@/features/developer/screens/firebase-debugging/firebase-debugging')).FirebaseDebugging,
  CmsTesting: async () => (await import('@/features/developer/screens/cms-testing/cms-testing')).CmsTesting,
  'Purge Offline Cache': async () =>
    (await import('@/features/developer/screens/purge-cache/purge-cache')).PurgeCache,
}
// Runs once, when this module is first loaded, so `isProduction` has to be settled by then; a
// later change has no effect. The assignment adds keys that the type of `screens` doesn't know,
// which is one reason for the cast in `findScreen`. With the tools present, `findScreen('Dev')`
// gives their screen, and without them `ComingSoon`. `HomeScreen` has no loader either, but
// `screenOf` already holds it and doesn't ask. The fallback covers missing names alone: when an
// import fails, the promise rejects and the caller has to deal with it.
if (!device.isProduction) Object.assign(screens, tools)

/** Release builds have no tools. */
export const findScreen = async (route: string): Promise<Screen<never>> =>
  (screens as Partial<Screens<ScreenName>>)[route as ScreenName]?.() ?? ComingSoon
