import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'

import {
  AccountStackRoutes,
  BasketStackRoutes,
  BookingsStackRoutes,
  BottomTabsRoutes,
  CheckoutStackRoutes,
  DevStackRoutes,
  GroomingStackRoutes,
  HomeStackRoutes,
  MyPetsStackRoutes,
  PetPlanStackRoutes,
  ShopStackRoutes,
  SupportStackRoutes,
  type ScreenName,
} from './routes'

type Navigator = { screens: object; way: string[] }

const navigators: Navigator[] = [
  { screens: HomeStackRoutes, way: ['BottomTabs', 'HomeStack'] },
  { screens: ShopStackRoutes, way: ['BottomTabs', 'ShopStack'] },
  { screens: MyPetsStackRoutes, way: ['BottomTabs', 'MyPetsStack'] },
  { screens: BookingsStackRoutes, way: ['BottomTabs', 'BookingsStack'] },
  { screens: SupportStackRoutes, way: ['BottomTabs', 'SupportStack'] },
  { screens: BottomTabsRoutes, way: ['BottomTabs'] },
  { screens: AccountStackRoutes, way: ['AccountStack'] },
  { screens: BasketStackRoutes, way: ['BasketStack'] },
  { screens: CheckoutStackRoutes, way: ['CheckoutStack'] },
  { screens: DevStackRoutes, way: ['DevStack'] },
  { screens: GroomingStackRoutes, way: ['Grooming'] },
  { screens: PetPlanStackRoutes, way: ['PetPlan'] },
]

const firstScreens: Record<string, ScreenName | undefined> = {
  RootStack: 'HomeScreen',
  BottomTabs: 'HomeScreen',
  HomeStack: 'HomeScreen',
  ShopStack: 'ExploreScreen',
  MyPetsStack: 'MyPetsLanding',
  BookingsStack: 'BookingsScreen',
  SupportStack: 'Support',
  AccountStack: 'LoginScreen',
  BasketStack: 'Basket',
  CheckoutStack: 'CheckoutScreen',
  DevStack: 'Dev',
  Grooming: 'Main',
  PetPlan: 'PetPlanHome',
}

/** What a navigator shows when it isn't asked for a screen. */
export const firstScreenOf = (navigator: string) => firstScreens[navigator]

/** The names from the root stack's route down to the screen. */
export const wayTo = (name: string) => [
  ...(navigators.find(({ screens }) => Object.values(screens).includes(name))?.way ?? []),
  name,
]

type Target = { screen: string; params?: object | undefined; initial?: boolean }

/** The way to a screen as the root stack takes it. It is made anew each time: the navigators ignore one they have seen. */
export const targetOf = (name: string, params?: object) => {
  const [root = name, ...inner] = wayTo(name)
  const last: Target = { screen: name, params: params && { ...params } }
  // A tab opened by one of its inner screens keeps its own first screen beneath, to go back to.
  if (inner.length > 1) last.initial = false
  const navigators = inner.length ? [root, ...inner.slice(0, -1)] : []
  return navigators.reduceRight<Target>((inner, screen) => ({ screen, params: inner }), last)
}

/** The action that opens a screen from anywhere. */
export const openingOf = (name: string, params?: object) =>
  CommonActions.navigate('RootStack', targetOf(name, params))

/** The key of the navigator whose side menu is open. */
export const openDrawerIn = (state?: NavigationState | PartialState<NavigationState>): string | undefined => {
  if (!state) return undefined
  // A drawer notes its opening in its history.
  const history = (state.history ?? []) as { type: string; status?: string }[]
  if (history.some(({ type, status }) => type === 'drawer' && status === 'open')) return state.key
  return openDrawerIn(state.routes[state.index ?? state.routes.length - 1]?.state)
}
