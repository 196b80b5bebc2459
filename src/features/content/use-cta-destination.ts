import { useNavigation } from '@react-navigation/native'
import { Linking } from 'react-native'

import { useAuth } from '@/features/auth/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import {
  AccountStackRoutes,
  BookingsStackRoutes,
  BottomTabsRoutes,
  DrawerRoutes,
  GroomingStackRoutes,
  MyPetsStackRoutes,
  RootStackRoutes,
  ShopStackRoutes,
  SupportStackRoutes,
} from '@/navigation/routes'
import type { AccountStackParams, BottomTabsParams, RootStackParams } from '@/navigation/routes'
import {
  LINK_TO_BEAVER_SCOUT_WORKSHOP,
  LINK_TO_CHILD_WORKSHOP,
  LINK_TO_CLIPWELL,
  LINK_TO_CUB_SCOUT_WORKSHOP,
  LINK_TO_PUPPY_CLASSES,
} from '@/platform/config/links'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

type PressOptions = { signInSuccessCallback?: () => unknown }

const record = (error: unknown) =>
  logErrorToAppInsights(error instanceof Error ? error : new Error(String(error)))

const openAddress = (address: string) => {
  Linking.openURL(address).catch(record)
}

/** The term of a "search?" path. Only "+" stands for something else in it. */
const searchTermOf = (path: string) =>
  path
    .split('?')[1]
    ?.split('&')
    .find((piece) => piece.includes('searchTerm'))
    ?.split('=')[1]
    ?.replaceAll('+', ' ')

/** Editors name places as the retailer's web site does; this finds the app's own. */
export const useCtaDestination = () => {
  const navigation = useNavigation()
  const navigateToSearch = useNavigateToSearch()
  const { signIn } = useAuth()
  const { data: customer } = useGetCustomerQuery()

  const open = <Name extends keyof RootStackParams>(screen: Name, params?: RootStackParams[Name]) =>
    navigation.navigate(DrawerRoutes.RootStack, { screen, params } as never)
  const openTab = <Name extends keyof BottomTabsParams>(screen: Name, params: BottomTabsParams[Name]) =>
    open(RootStackRoutes.BottomTabs, { screen, params } as RootStackParams['BottomTabs'])
  const openAccount = <Name extends keyof AccountStackParams>(
    screen: Name,
    params?: AccountStackParams[Name],
  ) => open(RootStackRoutes.AccountStack, { screen, params } as RootStackParams['AccountStack'])

  const comingSoon = () => open(RootStackRoutes.ComingSoon)
  const showLiveChat = () => {
    SheetManager.show('live-chat-webview-sheet').catch(record)
  }
  const getStarted = () =>
    openAccount(AccountStackRoutes.DynamicRegistration, {
      preselectedRadioButton: 'Join',
      flowName: 'EnhancedEcommRegistrationFlow',
      onSignInSuccessRoute: {
        name: DrawerRoutes.RootStack,
        params: {
          screen: RootStackRoutes.BottomTabs,
          params: {
            screen: BottomTabsRoutes.MyPetsStack,
            params: { screen: MyPetsStackRoutes.MyPetsLanding },
          },
        },
      },
    })
  const chooseCharity = () => openAccount(AccountStackRoutes.EditMyVipCharityScreen)

  const places = new Map<string, (options?: PressOptions) => void>([
    ['account', () => openAccount(AccountStackRoutes.AccountSelectorScreen)],
    ['add-a-pet-profile', () => openAccount(AccountStackRoutes.AddPetProfileScreen)],
    ['/beaver-scout-workshop', () => openAddress(LINK_TO_BEAVER_SCOUT_WORKSHOP)],
    ['/cub-scout-workshop', () => openAddress(LINK_TO_CUB_SCOUT_WORKSHOP)],
    ['charity-page', comingSoon],
    ['cta-great-deals', comingSoon],
    ['cta-read-more', comingSoon],
    ['cta-testing', comingSoon],
    ['/cta-testing', comingSoon],
    ['pet-insurance-show-me', comingSoon],
    ['chat-now', showLiveChat],
    ['navigation/live-chat', showLiveChat],
    ['/find-us', () => open(RootStackRoutes.StoreFinder, {})],
    ['get-started', getStarted],
    ['/get-started', getStarted],
    ['/clipwell', () => openAddress(LINK_TO_CLIPWELL)],
    ['/grooming-landing', () => open(RootStackRoutes.Grooming, { screen: GroomingStackRoutes.Main })],
    [
      '/health-plan',
      // The bookings stay beneath it, to go back to.
      () =>
        openTab(BottomTabsRoutes.BookingsStack, {
          screen: BookingsStackRoutes.HealthPlanScreen,
          initial: false,
        }),
    ],
    [
      'learn-more-tidewell-subscriptions',
      () => openTab(BottomTabsRoutes.MyPetsStack, { screen: MyPetsStackRoutes.Tidewell }),
    ],
    [
      'more-info-local-petcare-centre',
      () => {
        const locationId = customer?.preferredPetCareCentreId
        if (locationId) open(RootStackRoutes.PetCareCentre, { locationId })
      },
    ],
    ['more-info-tovenwick-club-page', () => (customer?.charityId ? comingSoon() : chooseCharity())],
    ['myaccount/settings/preferred-pet-care-centre/edit', chooseCharity],
    ['/my-pet-pals', () => openAddress(LINK_TO_CHILD_WORKSHOP)],
    ['/puppy-play-time', () => openAddress(LINK_TO_PUPPY_CLASSES)],
    ['sign-in', (options) => void signIn(options?.signInSuccessCallback)],
    ['/support', () => openTab(BottomTabsRoutes.SupportStack, { screen: SupportStackRoutes.Support })],
  ])

  /** A place that nobody knows is no error: nothing happens. */
  const handleButtonPress = (destination?: string, options?: PressOptions) => {
    if (!destination) return
    if (destination.startsWith('https://')) openAddress(destination)
    else if (destination.includes('product/listing'))
      openTab(BottomTabsRoutes.ShopStack, {
        screen: ShopStackRoutes.SearchResults,
        params: { initialFacets: destination },
      })
    else if (destination.includes('search?')) navigateToSearch(searchTermOf(destination), destination)
    else if (destination.includes('product/')) {
      const [path = ''] = destination.split('?')
      openTab(BottomTabsRoutes.ShopStack, {
        screen: ShopStackRoutes.ProductDetails,
        params: { baseProductId: path.slice(path.lastIndexOf('/') + 1) },
      })
    } else places.get(destination)?.(options)
  }

  return { handleButtonPress, customerDataLoaded: Boolean(customer) }
}
