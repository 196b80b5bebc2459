import { type ComponentType, lazy } from 'react'
import { ComingSoon } from '@/components/coming-soon/coming-soon'
import { Home } from '@/features/home/screens/home/home'
import { device } from '@/platform/device'

/**
 * A screen whose code loads when it is first opened. The navigators hand each screen its own route, which this
 * table can't know: a screen types its `route` and `navigation` itself.
 */
const screen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() })) as unknown as ComponentType

/** The screens by route. A route without a line here is announced as coming soon. */
const screens: Record<string, ComponentType | undefined> = {
  // The first screen that is seen comes with the app itself.
  HomeScreen: Home,
  LoginScreen: screen(async () => (await import('@/features/auth/screens/login/login')).Login),
  SettingsScreen: screen(async () => (await import('@/features/account/screens/settings/settings')).Settings),
  DynamicRegistrationScreen: screen(
    async () =>
      (await import('@/features/registration/screens/dynamic-registration/dynamic-registration'))
        .DynamicRegistration,
  ),
  VerificationScreen: screen(
    async () => (await import('@/features/auth/screens/verification/verification')).Verification,
  ),
  YourVipClubCardScreen: screen(
    async () =>
      (await import('@/features/registration/screens/your-vip-club-card/your-vip-club-card-screen'))
        .YourVipClubCardScreen,
  ),
  ExploreScreen: screen(
    async () => (await import('@/features/browse/screens/explore/explore')).ExploreScreen,
  ),
  Brands: screen(async () => (await import('@/features/browse/screens/brands/brands')).Brands),
  Brand: screen(async () => (await import('@/features/browse/screens/brand/brand')).Brand),
  CategoryOffers: screen(
    async () => (await import('@/features/browse/screens/placeholders/category-offers')).CategoryOffers,
  ),
  Subcategory: screen(
    async () => (await import('@/features/browse/screens/placeholders/subcategory')).Subcategory,
  ),
  Department: screen(
    async () => (await import('@/features/browse/screens/placeholders/department')).Department,
  ),
  Category: screen(async () => (await import('@/features/browse/screens/category/category')).Category),
  SearchResults: screen(
    async () => (await import('@/features/search/screens/search-results/search-results')).SearchResults,
  ),
  FilterScreen: screen(async () => (await import('@/features/search/screens/filter/filter')).Filter),
  ProductDetails: screen(
    async () => (await import('@/features/product/screens/product-details/product-details')).ProductDetails,
  ),
  ImageViewer: screen(
    async () => (await import('@/features/product/screens/image-viewer/image-viewer')).ImageViewer,
  ),
  Support: screen(async () => (await import('@/features/support/screens/support/support')).Support),
  SupportCategory: screen(
    async () =>
      (await import('@/features/support/screens/support-category/support-category')).SupportCategory,
  ),
  Basket: screen(async () => (await import('@/features/basket/screens/basket/basket')).Basket),
  CheckoutScreen: screen(
    async () => (await import('@/features/checkout/screens/checkout/checkout')).Checkout,
  ),
  CheckoutProcessScreen: screen(
    async () =>
      (await import('@/features/checkout/screens/checkout-process/checkout-process')).CheckoutProcess,
  ),
  StoreFinder: screen(
    async () => (await import('@/features/pet-care-centres/screens/store-finder/store-finder')).StoreFinder,
  ),
  PetCareCentre: screen(
    async () =>
      (await import('@/features/pet-care-centres/screens/pet-care-centre/pet-care-centre')).PetCareCentre,
  ),
  PetCareCentreVets: screen(
    async () =>
      (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-vets'))
        .PetCareCentreVets,
  ),
  PetCareCentreGrooming: screen(
    async () =>
      (await import('@/features/pet-care-centres/screens/centre-part-sheets/pet-care-centre-grooming'))
        .PetCareCentreGrooming,
  ),
  Veltano: screen(async () => (await import('@/features/pet-care-centres/screens/veltano/veltano')).Veltano),
  Clipwell: screen(
    async () => (await import('@/features/pet-care-centres/screens/clipwell/clipwell')).Clipwell,
  ),
  BookingsScreen: screen(
    async () => (await import('@/features/pet-care-centres/screens/bookings/bookings-screen')).BookingsScreen,
  ),
  ForcedUpdate: screen(
    async () => (await import('@/features/diagnostics/screens/forced-update/forced-update')).ForcedUpdate,
  ),
  HoldingScreen: screen(
    async () => (await import('@/features/developer/screens/holding-screen/holding-screen')).HoldingScreen,
  ),
}

const tools = {
  Dev: screen(async () => (await import('@/features/developer/screens/dev/dev')).Dev),
  FirebaseDebugging: screen(
    async () =>
      (await import('@/features/developer/screens/firebase-debugging/firebase-debugging')).FirebaseDebugging,
  ),
  CmsTesting: screen(
    async () => (await import('@/features/developer/screens/cms-testing/cms-testing')).CmsTesting,
  ),
  'Purge Offline Cache': screen(
    async () => (await import('@/features/developer/screens/purge-cache/purge-cache')).PurgeCache,
  ),
}
if (!device.isProduction) Object.assign(screens, tools)

export const screenOf = (route: string) => screens[route] ?? ComingSoon
