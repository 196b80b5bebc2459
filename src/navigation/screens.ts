import { ComingSoon } from '@/components/coming-soon/coming-soon'
import { Home } from '@/features/home/screens/home/home'
import { device } from '@/platform/device'

import { lateScreen, type ScreenComponent } from './late-screen'
import type { ScreenName } from './routes'

type Screens = { [Name in ScreenName]?: ScreenComponent }

/** The screens by route. A route without a line here is announced as coming soon. */
const screens: Screens = {
  // The first screen that is seen comes with the app itself.
  HomeScreen: Home,
  LoginScreen: lateScreen(async () => (await import('@/features/auth/screens/login/login')).Login),
  AccountSelectorScreen: lateScreen(
    async () => (await import('@/features/account/screens/account/account-selector')).AccountSelector,
  ),
  AddAddressScreen: lateScreen(
    async () => (await import('@/features/account/screens/add-address/add-address')).AddAddress,
  ),
  AddPaymentScreen: lateScreen(
    async () => (await import('@/features/account/screens/add-payment/add-payment')).AddPayment,
  ),
  AddPetProfileScreen: lateScreen(
    async () => (await import('@/features/account/screens/add-pet-profile/add-pet-profile')).AddPetProfile,
  ),
  EditPetProfileScreen: lateScreen(
    async () => (await import('@/features/account/screens/edit-pet-profile/edit-pet-profile')).EditPetProfile,
  ),
  ContactPreferences: lateScreen(
    async () =>
      (await import('@/features/account/screens/contact-preferences/contact-preferences')).ContactPreferences,
  ),
  EditMyVipClubCardScreen: lateScreen(
    async () => (await import('@/features/account/screens/edit-club-card/edit-club-card')).EditMyVipClubCard,
  ),
  EditMyVipCharityScreen: lateScreen(
    async () =>
      (await import('@/features/account/screens/edit-club-charity/edit-club-charity')).EditMyVipCharity,
  ),
  EditPersonalDetailsScreen: lateScreen(
    async () =>
      (await import('@/features/account/screens/edit-personal-details/edit-personal-details'))
        .EditPersonalDetails,
  ),
  EditPreferredPetcareCentreScreen: lateScreen(
    async () =>
      (await import('@/features/account/screens/edit-preferred-centre/edit-preferred-centre'))
        .EditPreferredPetcareCentre,
  ),
  TermsAndConditionsApp: lateScreen(
    async () =>
      (await import('@/features/account/screens/terms/terms-and-conditions-app')).TermsAndConditionsApp,
  ),
  TermsAndConditionsTovenwick: lateScreen(
    async () => (await import('@/features/account/screens/terms/terms-to-come')).TermsAndConditionsTovenwick,
  ),
  TermsAndConditionsVipClub: lateScreen(
    async () => (await import('@/features/account/screens/terms/terms-to-come')).TermsAndConditionsVipClub,
  ),
  OpsMessage: lateScreen(
    async () => (await import('@/features/account/screens/ops-message/ops-message')).OpsMessage,
  ),
  EditAddressScreen: lateScreen(
    async () => (await import('@/features/account/screens/edit-address/edit-address')).EditAddress,
  ),
  SettingsScreen: lateScreen(
    async () => (await import('@/features/account/screens/settings/settings')).Settings,
  ),
  DynamicRegistrationScreen: lateScreen(
    async () =>
      (await import('@/features/registration/screens/dynamic-registration/dynamic-registration'))
        .DynamicRegistration,
  ),
  VerificationScreen: lateScreen(
    async () => (await import('@/features/auth/screens/verification/verification')).Verification,
  ),
  YourVipClubCardScreen: lateScreen(
    async () =>
      (await import('@/features/registration/screens/your-vip-club-card/your-vip-club-card-screen'))
        .YourVipClubCardScreen,
  ),
  ExploreScreen: lateScreen(
    async () => (await import('@/features/browse/screens/explore/explore')).ExploreScreen,
  ),
  Brands: lateScreen(async () => (await import('@/features/browse/screens/brands/brands')).Brands),
  Brand: lateScreen(async () => (await import('@/features/browse/screens/brand/brand')).Brand),
  CategoryOffers: lateScreen(
    async () => (await import('@/features/browse/screens/placeholders/category-offers')).CategoryOffers,
  ),
  Subcategory: lateScreen(
    async () => (await import('@/features/browse/screens/placeholders/subcategory')).Subcategory,
  ),
  Department: lateScreen(
    async () => (await import('@/features/browse/screens/placeholders/department')).Department,
  ),
  Category: lateScreen(async () => (await import('@/features/browse/screens/category/category')).Category),
  SearchResults: lateScreen(
    async () => (await import('@/features/search/screens/search-results/search-results')).SearchResults,
  ),
  FilterScreen: lateScreen(async () => (await import('@/features/search/screens/filter/filter')).Filter),
  ProductDetails: lateScreen(
    async () => (await import('@/features/product/screens/product-details/product-details')).ProductDetails,
  ),
  ImageViewer: lateScreen(
    async () => (await import('@/features/product/screens/image-viewer/image-viewer')).ImageViewer,
  ),
  Support: lateScreen(async () => (await import('@/features/support/screens/support/support')).Support),
  SupportCategory: lateScreen(
    async () =>
      (await import('@/features/support/screens/support-category/support-category')).SupportCategory,
  ),
  Basket: lateScreen(async () => (await import('@/features/basket/screens/basket/basket')).Basket),
  CheckoutScreen: lateScreen(
    async () => (await import('@/features/checkout/screens/checkout/checkout')).Checkout,
  ),
  CheckoutProcessScreen: lateScreen(
    async () =>
      (await import('@/features/checkout/screens/checkout-process/checkout-process')).CheckoutProcess,
  ),
  StoreFinder: lateScreen(
    async () => (await import('@/features/pet-care-centres/screens/store-finder/store-finder')).StoreFinder,
  ),
  PetCareCentre: lateScreen(
    async () =>
      (await import('@/features/pet-care-centres/screens/pet-care-centre/pet-care-centre')).PetCareCentre,
  ),
  PetCareCentreVets: lateScreen(
    async () =>
      (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-vets'))
        .PetCareCentreVets,
  ),
  PetCareCentreGrooming: lateScreen(
    async () =>
      (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-grooming'))
        .PetCareCentreGrooming,
  ),
  Veltano: lateScreen(
    async () => (await import('@/features/pet-care-centres/screens/veltano/veltano')).Veltano,
  ),
  Clipwell: lateScreen(
    async () => (await import('@/features/pet-care-centres/screens/clipwell/clipwell')).Clipwell,
  ),
  BookingsScreen: lateScreen(
    async () => (await import('@/features/pet-care-centres/screens/bookings/bookings-screen')).BookingsScreen,
  ),
  MyPetsLanding: lateScreen(
    async () => (await import('@/features/my-pets/screens/my-pets-landing/my-pets-landing')).MyPetsLanding,
  ),
  Tidewell: lateScreen(async () => (await import('@/features/my-pets/screens/tidewell/tidewell')).Tidewell),
  ClubMessagingDetail: lateScreen(
    async () =>
      (await import('@/features/my-pets/screens/club-messaging/club-messaging-detail')).ClubMessagingDetail,
  ),
  HealthPlanScreen: lateScreen(
    async () => (await import('@/features/health-plan/screens/landing/health-plan')).HealthPlan,
  ),
  CreateHealthPlan: lateScreen(
    async () =>
      (await import('@/features/health-plan/screens/create-health-plan/create-health-plan')).CreateHealthPlan,
  ),
  PetWeightConflict: lateScreen(
    async () =>
      (await import('@/features/health-plan/screens/pet-weight-conflict/pet-weight-conflict'))
        .PetWeightConflict,
  ),
  SelectExistingPet: lateScreen(
    async () =>
      (await import('@/features/health-plan/screens/select-existing-pet/select-existing-pet'))
        .SelectExistingPet,
  ),
  Main: lateScreen(async () => (await import('@/features/grooming/screens/main/grooming-main')).GroomingMain),
  AboutUs: lateScreen(
    async () => (await import('@/features/grooming/screens/about-us/grooming-about-us')).GroomingAboutUs,
  ),
  FAQs: lateScreen(async () => (await import('@/features/grooming/screens/faqs/grooming-faqs')).GroomingFAQs),
  Services: lateScreen(
    async () => (await import('@/features/grooming/screens/services/grooming-services')).GroomingServices,
  ),
  SevenPoints: lateScreen(
    async () =>
      (await import('@/features/grooming/screens/seven-points/grooming-seven-points')).GroomingSevenPoints,
  ),
  Upgrade: lateScreen(
    async () => (await import('@/features/grooming/screens/upgrade/grooming-upgrade')).GroomingUpgrade,
  ),
  PetPlanHome: lateScreen(
    async () => (await import('@/features/pet-insurance/screens/home/pet-plan-home')).PetPlanHome,
  ),
  PlanDetails: lateScreen(
    async () =>
      (await import('@/features/pet-insurance/screens/plan-details/pet-plan-details')).PetPlanDetails,
  ),
  Faq: lateScreen(async () => (await import('@/features/pet-insurance/screens/faq/faq')).Faq),
  ContactUs: lateScreen(
    async () => (await import('@/features/pet-insurance/screens/contact-us/contact-us')).ContactUs,
  ),
  Policy: lateScreen(async () => (await import('@/features/pet-insurance/screens/policy/policy')).Policy),
  VouchersAndOffers: lateScreen(
    async () =>
      (await import('@/features/vouchers/screens/vouchers-and-offers/vouchers-and-offers')).VouchersAndOffers,
  ),
  Voucher: lateScreen(async () => (await import('@/features/vouchers/screens/voucher/voucher')).Voucher),
  ManagePetCarePlan: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/manage-plan/manage-pet-care-plan')).ManagePetCarePlan,
  ),
  UpcomingOrderScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/upcoming-order/upcoming-order-screen'))
        .UpcomingOrderScreen,
  ),
  RemoveItemConfirmationScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/remove-item/remove-item-confirmation'))
        .RemoveItemConfirmation,
  ),
  DeliveryDetailsScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/delivery-details/delivery-details')).DeliveryDetails,
  ),
  CancellationSummaryScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/cancellation/cancellation-summary'))
        .CancellationSummary,
  ),
  CancellationInterventionScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/cancellation/cancellation-intervention'))
        .CancellationIntervention,
  ),
  SkipDeliveryInterventionScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/skip-delivery/skip-delivery-intervention'))
        .SkipDeliveryIntervention,
  ),
  SubscriptionPaymentDetailsScreen: lateScreen(
    async () =>
      (await import('@/features/subscriptions/screens/payment-details/payment-details')).PaymentDetails,
  ),
  ForcedUpdate: lateScreen(
    async () => (await import('@/features/diagnostics/screens/forced-update/forced-update')).ForcedUpdate,
  ),
  HoldingScreen: lateScreen(
    async () => (await import('@/features/developer/screens/holding-screen/holding-screen')).HoldingScreen,
  ),
}

const tools: Screens = {
  Dev: lateScreen(async () => (await import('@/features/developer/screens/dev/dev')).Dev),
  FirebaseDebugging: lateScreen(
    async () =>
      (await import('@/features/developer/screens/firebase-debugging/firebase-debugging')).FirebaseDebugging,
  ),
  CmsTesting: lateScreen(
    async () => (await import('@/features/developer/screens/cms-testing/cms-testing')).CmsTesting,
  ),
  'Purge Offline Cache': lateScreen(
    async () => (await import('@/features/developer/screens/purge-cache/purge-cache')).PurgeCache,
  ),
}
if (!device.isProduction) Object.assign(screens, tools)

export const screenOf = (route: string): ScreenComponent => screens[route as ScreenName] ?? ComingSoon
