import { type InitialState, type NavigationState, type PartialState } from '@react-navigation/native'

import type { ScreenName } from './routes'
import { firstScreenOf, openingOf, wayTo } from './way-to'

type State = NavigationState | PartialState<NavigationState> | InitialState
type Route = { name: string; params?: object; state?: State }

/**
 * The navigation as it stands when a screen is opened from outside: the tabs lie below whatever
 * covers them, a tab's own first screen below its others, and `beneath` below a page that belongs to it.
 */
export const stateFor = (
  name: string,
  params?: object,
  beneath?: ScreenName,
): PartialState<NavigationState> => {
  const way = wayTo(name)
  const isInTab = way.length > 2
  const screen: Route = { name, ...(params && { params }) }
  const hub = isInTab ? firstScreenOf(way.at(-2) ?? '') : beneath
  let routes = hub && hub !== name ? [{ name: hub }, screen] : [screen]
  for (const navigator of way.slice(0, -1).reverse()) routes = [{ name: navigator, state: { routes } }]
  if (!isInTab) routes.unshift({ name: 'BottomTabs' })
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

/** Its name. A navigator is never in front itself, though its own screens may still be loading. */
export const screenIn = (state: State) => {
  const name = focusedRoute(state)?.name
  return name && (firstScreenOf(name) ?? name)
}

/** Opens the screen of an outside link over what the running app shows. */
export const openFromState = (state: State) => {
  const route = focusedRoute(state)
  return route && openingOf(route.name, route.params)
}
