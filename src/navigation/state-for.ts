import {
  CommonActions,
  type InitialState,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import {
  AccountStackRoutes,
  BasketStackRoutes,
  BookingsStackRoutes,
  CheckoutStackRoutes,
  GroomingStackRoutes,
  HomeStackRoutes,
  MyPetsStackRoutes,
  PetPlanStackRoutes,
  ShopStackRoutes,
  SupportStackRoutes,
} from './routes'

type State = NavigationState | PartialState<NavigationState> | InitialState
type Route = { name: string; params?: object; state?: State }

const navigators: [routes: object, navigator: string[]][] = [
  [HomeStackRoutes, ['BottomTabs', 'HomeStack']],
  [ShopStackRoutes, ['BottomTabs', 'ShopStack']],
  [MyPetsStackRoutes, ['BottomTabs', 'MyPetsStack']],
  [BookingsStackRoutes, ['BottomTabs', 'BookingsStack']],
  [SupportStackRoutes, ['BottomTabs', 'SupportStack']],
  [AccountStackRoutes, ['AccountStack']],
  [BasketStackRoutes, ['BasketStack']],
  [CheckoutStackRoutes, ['CheckoutStack']],
  [GroomingStackRoutes, ['Grooming']],
  [PetPlanStackRoutes, ['PetPlan']],
]

/** The names from the root stack's route down to the screen. */
const wayTo = (name: string) => [
  ...(navigators.find(([routes]) => Object.values(routes).includes(name))?.[1] ?? []),
  name,
]

/** The navigation as it stands when a screen is opened from outside: the tabs lie below whatever covers them. */
export const stateFor = (name: string, params?: object): PartialState<NavigationState> => {
  const [top, ...inner] = wayTo(name).toReversed()
  let route: Route = { name: top ?? name, ...(params && { params }) }
  for (const navigator of inner) route = { name: navigator, state: { routes: [route] } }
  const routes = route.name === 'BottomTabs' ? [route] : [{ name: 'BottomTabs' }, route]
  return { routes: [{ name: 'RootStack', state: { routes } }] } as PartialState<NavigationState>
}

/** The screen in front. A navigator that isn't drawn yet tells it by what it was asked to open. */
export const focusedRoute = (state: State): Route | undefined => {
  const route = state.routes[state.index ?? state.routes.length - 1] as Route | undefined
  if (route?.state) return focusedRoute(route.state)
  let asked = route
  for (;;) {
    const { screen, params } = (asked?.params ?? {}) as { screen?: unknown; params?: object }
    if (typeof screen !== 'string') return asked
    asked = { name: screen, params }
  }
}

/** Opens the screen of an outside link over what the running app shows. */
export const openFromState = (state: State) => {
  const route = focusedRoute(state)
  if (!route) return undefined
  let target: { screen: string; params?: object } = { screen: route.name, params: route.params }
  for (const navigator of wayTo(route.name).toReversed().slice(1))
    target = { screen: navigator, params: target }
  return CommonActions.navigate('RootStack', target)
}
