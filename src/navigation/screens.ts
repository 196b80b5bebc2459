import { ComingSoon } from '@/components/coming-soon/coming-soon'
import { Home } from '@/features/home/screens/home/home'
import { device } from '@/platform/device'

import { lateScreen, type ScreenComponent } from './late-screen'

/** The screens by route. A route without a line here is announced as coming soon. */
const screens: Record<string, ScreenComponent | undefined> = {
  // The first screen that is seen comes with the app itself.
  HomeScreen: Home,
  LoginScreen: lateScreen(async () => (await import('@/features/auth/screens/login/login')).Login),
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
  ForcedUpdate: lateScreen(
    async () => (await import('@/features/diagnostics/screens/forced-update/forced-update')).ForcedUpdate,
  ),
  HoldingScreen: lateScreen(
    async () => (await import('@/features/developer/screens/holding-screen/holding-screen')).HoldingScreen,
  ),
}

const tools = {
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

export const screenOf = (route: string): ScreenComponent => screens[route] ?? ComingSoon
