/*
 * Keeps the app's route names as tables for run time and as parameter types for the compiler, and
 * makes the compiler hold the two in step. Each parameter list is passed to `namesOf`, which
 * refuses a table that lacks one of its routes or has a strange one. The lists nest through
 * `NavigatorScreenParams` up to the drawer, whose list is declared globally for the navigation
 * library. A second, flat view joins the screens of all navigators, and the types for destinations
 * and for a screen's route come from that.
 */
import type { NavigatorScreenParams } from '@react-navigation/native'

import type { CustomerAddress, CustomerPet } from '@/api/contract/customers'
import type { DeliveryMethod, PlanStore, Subscription } from '@/api/contract/subscriptions'
import type { WithLists } from '@/api/contract/with-lists'

/** A table whose entries are named as their routes. */
const named = <const Names extends string>(...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Names]: Name }

/**
 * Compares the parameters' keys with the table's values, not with its keys, so an entry may have a
 * shorter key than its route. When nothing is left over, the table passes as it is. Otherwise it
 * is asked for a property `forgotten` that it doesn't have, and the compile error shows the
 * missing names: a shop table without "Brand" would need `{ forgotten: 'Brand' }`.
 */
type Complete<Params, Table> = [Exclude<keyof Params, Table[keyof Table]>] extends [never]
  ? Table
  : { forgotten: Exclude<keyof Params, Table[keyof Table]> }

/** Gives a table of names as it is, once it has every route that the parameters know, and no other. */
const namesOf =
  <Params>() =>
  <const Table extends Record<string, keyof Params>>(names: Table & Complete<Params, Table>): Table =>
    names

/**
 * Two calls in a row, because TypeScript can't infer one type argument while another is written
 * out: the first call fixes the parameters, the second infers the table.
 */
export const DrawerRoutes = namesOf<DrawerParams>()(named('RootStack'))

/**
 * Holds plain screens and nested navigators side by side. A new nested navigator also belongs in
 * `Navigators` below, or it would count as a screen.
 */
export const RootStackRoutes = namesOf<RootStackParams>()(
  named(
    'AccountStack',
    'BasketStack',
    'BottomTabs',
    'CheckoutStack',
    'ClubMessagingDetail',
    'ComingSoon',
    'CreateHealthPlan',
    'PetWeightConflict',
    'DevStack',
    'FilterScreen',
    'StoreFinder',
    'PetCareCentre',
    'PetPlan',
    'Veltano',
    'Grooming',
    'Clipwell',
    'PetCareCentreVets',
    'PetCareCentreGrooming',
    'SelectExistingPet',
    'VouchersAndOffers',
    'Voucher',
    'ForcedUpdate',
  ),
)

/**
 * The order here sets nothing: the table is read by name.
 */
export const BottomTabsRoutes = namesOf<BottomTabsParams>()(
  named('BookingsStack', 'SupportStack', 'ShopStack', 'HomeStack', 'MyPetsStack'),
)

export const HomeStackRoutes = namesOf<HomeStackParams>()(named('HomeScreen'))

export const ShopStackRoutes = namesOf<ShopStackParams>()(
  named(
    'Brand',
    'Brands',
    'Category',
    'CategoryOffers',
    'Department',
    'ExploreScreen',
    'ImageViewer',
    'ProductDetails',
    'SearchResults',
    'Subcategory',
  ),
)

export const MyPetsStackRoutes = namesOf<MyPetsStackParams>()(named('MyPetsLanding', 'Tidewell'))

export const BookingsStackRoutes = namesOf<BookingsStackParams>()(named('BookingsScreen', 'HealthPlanScreen'))

export const SupportStackRoutes = namesOf<SupportStackParams>()(named('Support', 'SupportCategory'))

export const BasketStackRoutes = namesOf<BasketStackParams>()(named('Basket'))

export const CheckoutStackRoutes = namesOf<CheckoutStackParams>()(
  named('CheckoutProcessScreen', 'CheckoutScreen'),
)

/**
 * Some keys are shorter than their routes: `AccountStackRoutes.DeliveryDetails` is
 * "DeliveryDetailsScreen", and that value is what has to be a key of `AccountStackParams`.
 * `RegisterScreen` is added outside `namesOf`, which would refuse a name that has no parameters
 * listed.
 */
export const AccountStackRoutes = {
  ...namesOf<AccountStackParams>()({
    ...named(
      'AccountSelectorScreen',
      'AddAddressScreen',
      'AddPaymentScreen',
      'AddPetProfileScreen',
      'ContactPreferences',
      'EditAddressScreen',
      'EditMyVipClubCardScreen',
      'EditMyVipCharityScreen',
      'EditPersonalDetailsScreen',
      'EditPetProfileScreen',
      'LoginScreen',
      'ManagePetCarePlan',
      'OpsMessage',
      'TermsAndConditionsApp',
      'TermsAndConditionsTovenwick',
      'TermsAndConditionsVipClub',
      'UpcomingOrderScreen',
      'YourVipClubCardScreen',
      'SettingsScreen',
      'VerificationScreen',
    ),
    CancellationSummary: 'CancellationSummaryScreen',
    CancellationIntervention: 'CancellationInterventionScreen',
    DeliveryDetails: 'DeliveryDetailsScreen',
    DynamicRegistration: 'DynamicRegistrationScreen',
    EditPreferredPetcareCentre: 'EditPreferredPetcareCentreScreen',
    RemoveItemConfirmation: 'RemoveItemConfirmationScreen',
    SkipDeliveryIntervention: 'SkipDeliveryInterventionScreen',
    SubscriptionPaymentDetails: 'SubscriptionPaymentDetailsScreen',
  }),
  /** Known to headers and telemetry alone: no navigator has it. */
  RegisterScreen: 'RegisterScreen',
} as const

/**
 * The route's real name has spaces in it. The same string is a key in `DevStackParams` and in the
 * table of screen loaders, so a change has to reach all three.
 */
export const DevStackRoutes = namesOf<DevStackParams>()({
  ...named('Dev', 'FirebaseDebugging', 'HoldingScreen', 'CmsTesting'),
  PurgeCache: 'Purge Offline Cache',
})

export const GroomingStackRoutes = namesOf<GroomingStackParams>()(
  named('AboutUs', 'FAQs', 'Main', 'Services', 'SevenPoints', 'Upgrade'),
)

export const PetPlanStackRoutes = namesOf<PetPlanStackParams>()(
  named('PetPlanHome', 'Faq', 'PlanDetails', 'ContactUs', 'Policy'),
)

// What each route takes. The lists nest as the navigators do.

export type HomeStackParams = { HomeScreen: undefined }

/** Anybody can write an address: its words aren't shown as the shop's own. */
type Addressed = { isFromAddress?: boolean }

/**
 * In these lists `undefined` alone means that a screen takes nothing, and `| undefined` after an
 * object that the parameters may be left out. An object alone has to be passed even when all its
 * fields are optional: `ImageViewer` needs at least `{}`.
 */
export type ShopStackParams = {
  ExploreScreen: undefined
  Brand: { brand: string }
  Brands: undefined
  /** `searchTerm` lets the browser's address, and so a reload or a shared link, bring the search back. */
  SearchResults: ({ initialFacets?: string; searchTerm?: string } & Addressed) | undefined
  ProductDetails: { baseProductId: string }
  ImageViewer: { images?: string[]; imageCarouselIndex?: number }
  Category: { slug: string; title: string } & Addressed
  Subcategory: { subcategory: string }
  CategoryOffers: { category: string }
  Department: { department: string }
}

export type MyPetsStackParams = { MyPetsLanding: undefined; Tidewell: undefined }
export type BookingsStackParams = { BookingsScreen: undefined; HealthPlanScreen: undefined }
export type SupportStackParams = { Support: undefined; SupportCategory: { supportCategory: string } }
export type BasketStackParams = { Basket: undefined }
export type CheckoutStackParams = { CheckoutScreen: undefined; CheckoutProcessScreen: undefined }

/** The screen to open once the customer is signed in. */
export type SuccessRoute = Destination

/**
 * The keys are the routes' real names, so `CancellationSummaryScreen` stands here where the
 * table's key is `CancellationSummary`.
 */
export type AccountStackParams = {
  AccountSelectorScreen: { successNotificationMessage?: string; selectedPetcarePlanTab?: string } | undefined
  AddAddressScreen: undefined
  AddPaymentScreen: undefined
  AddPetProfileScreen: undefined
  ContactPreferences: undefined
  /**
   * The record itself travels in the route, not an id to look it up by.
   */
  EditAddressScreen: { address: CustomerAddress }
  EditMyVipClubCardScreen: { postcode: string; lastName: string; vipNumber: string }
  EditMyVipCharityScreen: undefined
  EditPersonalDetailsScreen: undefined
  EditPetProfileScreen: { pet: CustomerPet }
  /**
   * The type is recursive: the destination after signing in is a full `Destination`, name and
   * parameters checked as a pair, and could itself be a screen that takes another one.
   */
  LoginScreen: { flowName?: string; onSignInSuccessRoute?: SuccessRoute } | undefined
  SettingsScreen: undefined
  VerificationScreen: undefined
  EditPreferredPetcareCentreScreen: { preferredPetCareCentreId?: string }
  DynamicRegistrationScreen:
    | {
        flowName?: string
        preselectedRadioButton?: 'Join' | 'AlreadyHasCard'
        onSignInSuccessRoute?: SuccessRoute
        /** Both are set by the screen itself, for its header. */
        currentStepName?: string
        /**
         * A function can't be serialised, so it doesn't outlive the navigation state in memory.
         */
        leftButtonOnPress?: () => void
      }
    | undefined
  YourVipClubCardScreen: undefined
  OpsMessage: { slug: string }
  TermsAndConditionsApp: undefined
  TermsAndConditionsTovenwick: undefined
  TermsAndConditionsVipClub: undefined
  ManagePetCarePlan: { subscriptionId: string; successNotificationMessage?: string }
  UpcomingOrderScreen: { subscriptionId: string }
  RemoveItemConfirmationScreen: {
    subscriptionId: string
    subscriptionItemId: string
    subscriptionType: string
    deliveryType: DeliveryMethod
    addressId: string
  }
  DeliveryDetailsScreen: {
    subscriptionId: string
    subscriptionType: string
    deliveryType: DeliveryMethod
    /**
     * Optional here, though removing an item requires it. `storeDetails` may be missing or null,
     * so a reader has to allow for both.
     */
    addressId?: string
    storeDetails?: PlanStore | null
  }
  /**
   * Takes the whole plan, where the other cancellation screen takes ids.
   */
  CancellationSummaryScreen: { plan: WithLists<Subscription> }
  SkipDeliveryInterventionScreen: {
    isHealthPlan: boolean
    subscriptionId: string
    /**
     * Both dates are plain strings. The type fixes no format, so the caller and the screen have to
     * agree on one.
     */
    newDeliveryDate: string
    currentDeliveryDate: string
  }
  CancellationInterventionScreen: {
    subscriptionId: string
    subscriptionPlanId: string
    isHealthPlan: boolean
  }
  SubscriptionPaymentDetailsScreen: { subscriptionId: string }
}

export type DevStackParams = {
  Dev: undefined
  FirebaseDebugging: undefined
  HoldingScreen: undefined
  CmsTesting: undefined
  'Purge Offline Cache': undefined
}

export type GroomingStackParams = {
  Main: undefined
  AboutUs: { anchorTo?: string } | undefined
  FAQs: undefined
  Services: undefined
  SevenPoints: undefined
  Upgrade: undefined
}

/** Whose insurance a plan page is about. */
export type PetPlanPage = 'DOG' | 'PUPPY' | 'CAT' | 'KITTEN' | 'RABBIT' | 'MULTI'

export type PetPlanStackParams = {
  PetPlanHome: undefined
  Faq: undefined
  PlanDetails: { page: PetPlanPage }
  ContactUs: undefined
  Policy: undefined
}

export type HealthPlanProduct = {
  baseProductId: string
  productId: string
  /** Kilograms. A bound that is missing excludes no pet. */
  medicationLowerWeight?: number
  /**
   * The two bounds are independent: a product may have one, both or neither.
   */
  medicationUpperWeight?: number
  petTreatmentTypes: string[]
}
/** For a new pet of that type, or for the pet that is known by its id. */
export type HealthPlanRouteParams = HealthPlanProduct & {
  selectedVariantId?: string
  shouldCreatePetProfile?: boolean
  currentStep?: number
} & ({ petType: 'Dog' | 'Cat' } | { globalPetId: string })

/**
 * Unlike `HealthPlanRouteParams`, this has no variant with a pet's id: name, breed, weight, type
 * and age are all required.
 */
export type PetWeightConflictParams = HealthPlanProduct & {
  selectedVariantId?: string
  name: string
  breed: string
  weight: number
  petType: 'Dog' | 'Cat'
  age: string
}

/**
 * A tab may be opened bare or with a screen inside it, as in `{ screen: 'Brand', params: { brand:
 * 'x' } }` for `ShopStack`.
 */
export type BottomTabsParams = {
  HomeStack: NavigatorScreenParams<HomeStackParams> | undefined
  ShopStack: NavigatorScreenParams<ShopStackParams> | undefined
  MyPetsStack: NavigatorScreenParams<MyPetsStackParams> | undefined
  BookingsStack: NavigatorScreenParams<BookingsStackParams> | undefined
  SupportStack: NavigatorScreenParams<SupportStackParams> | undefined
}

export type RootStackParams = {
  BottomTabs: NavigatorScreenParams<BottomTabsParams> | undefined
  AccountStack: NavigatorScreenParams<AccountStackParams> | undefined
  CheckoutStack: NavigatorScreenParams<CheckoutStackParams> | undefined
  ComingSoon: undefined
  DevStack: NavigatorScreenParams<DevStackParams> | undefined
  BasketStack: NavigatorScreenParams<BasketStackParams> | undefined
  StoreFinder: { initialFilters?: { retail?: boolean; vets?: boolean; groom?: boolean } } | undefined
  PetCareCentre: { locationId: string }
  Veltano: { locationId: string }
  Clipwell: { locationId: string }
  VouchersAndOffers: { excludeInstoreVouchersAndShowApply?: boolean } | undefined
  Voucher: { customerDiscountId: string; isNew?: boolean }
  PetPlan: NavigatorScreenParams<PetPlanStackParams> | undefined
  ClubMessagingDetail: { slug: string }
  Grooming: NavigatorScreenParams<GroomingStackParams> | undefined
  /**
   * The parameters must have `petType` or `globalPetId`, and a caller with neither doesn't
   * compile. A reader has to test which one is there, for instance with `'globalPetId' in params`,
   * before using it.
   */
  CreateHealthPlan: HealthPlanRouteParams
  PetWeightConflict: PetWeightConflictParams
  SelectExistingPet: HealthPlanProduct & { petType: 'Dog' | 'Cat' }
  FilterScreen: undefined
  PetCareCentreVets: { locationId: string }
  PetCareCentreGrooming: { locationId: string }
  ForcedUpdate: undefined
}

/**
 * These are taken out of the root stack's list when the screens are joined, since their own lists
 * supply the screens. A navigator missing here would become a `ScreenName`, and the table of
 * loaders would then demand a component for it.
 */
type Navigators =
  'BottomTabs' | 'AccountStack' | 'CheckoutStack' | 'DevStack' | 'BasketStack' | 'PetPlan' | 'Grooming'

/** What each screen takes, wherever it lies. */
type ScreenParams = HomeStackParams &
  ShopStackParams &
  MyPetsStackParams &
  BookingsStackParams &
  SupportStackParams &
  BasketStackParams &
  CheckoutStackParams &
  AccountStackParams &
  DevStackParams &
  GroomingStackParams &
  PetPlanStackParams &
  Omit<RootStackParams, Navigators>

/**
 * Screen names have to be unique across all navigators. The lists are joined by intersection, so a
 * name used in two of them would need to satisfy both sets of parameters at once, which may be
 * impossible.
 */
export type ScreenName = keyof ScreenParams

/** What may be opened: any screen, or a tab as it was left. */
export type DestinationParams = ScreenParams & Record<keyof BottomTabsParams, undefined>

/** A place with what it takes, to be opened now or later. */
export type Destination = {
  /**
   * Builds one object type per name and then takes the union of them, so that a name only goes
   * with its own parameters. `Basket` becomes `{ name: 'Basket'; params?: undefined }`, while
   * `Voucher` must come with `params` that hold a `customerDiscountId`. Tabs are included with
   * undefined parameters, so a destination can't name a screen inside a tab that way; it names the
   * screen itself.
   */
  [Name in keyof DestinationParams]: undefined extends DestinationParams[Name]
    ? { name: Name; params?: DestinationParams[Name] }
    : { name: Name; params: DestinationParams[Name] }
}[keyof DestinationParams]

/**
 * The outermost list, with a single route: every other navigator hangs below `RootStack`.
 */
export type DrawerParams = { RootStack: NavigatorScreenParams<RootStackParams> | undefined }

/** The route that a screen is given: `RouteOf<'ProductDetails'>`. */
export type RouteOf<Name extends ScreenName> = { key: string; name: Name; params: ScreenParams[Name] }

declare global {
  // The navigation library reads the app's routes from here, so that `useNavigation()` knows them.
  namespace ReactNavigation {
    // It has to be an interface, since a type alias can't merge with the library's own
    // declaration. The body stays empty because the routes come from `DrawerParams`.
    interface RootParamList extends DrawerParams {}
  }
}
