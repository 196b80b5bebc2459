import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  Router,
  TabNavigationState,
} from '@react-navigation/native'

import { focusedRoute } from './state-for'

type Override = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => Partial<Router<State, Action>>

/** Nothing leads away from the update screen: no link, no press, no step back in the browser. */
export const holdOnUpdate: Override = (original) => ({
  getStateForAction: (state, action, options) =>
    focusedRoute(state)?.name === 'ForcedUpdate' ? state : original.getStateForAction(state, action, options),
})

/**
 * A browser's "back" goes to the page before, also after a tab was pressed. Its history grows with that of the tabs,
 * and by two at a time it takes a step back for a return to all that was open then, not for a step within a tab.
 */
export const rememberPages = <Params extends ParamListBase, Action extends NavigationAction>(
  original: Router<TabNavigationState<Params>, Action>,
): Partial<typeof original> => ({
  getStateForAction: (state, action, options) => {
    const next = original.getStateForAction(state, action, options)
    const index = next?.index ?? state.index
    if (!next || (action.type !== 'NAVIGATE' && action.type !== 'JUMP_TO')) return next
    const isNewPage = index !== state.index || action.type === 'JUMP_TO'
    const page = { type: 'route' as const, key: next.routes[index]?.key ?? '' }
    return { ...next, history: isNewPage ? [...state.history, page, page] : state.history } as typeof next
  },
})

/**
 * Lets "navigate" return to a screen that is already open, closing what lies above it, instead of piling up a
 * second one: from the checkout back to the basket, from a plan back to the account. "Push" always adds a screen, also
 * one like those that are open.
 */
export const returnToExisting: Override = (original) => ({
  getStateForAction: (state, action, options) =>
    holdOnUpdate(original).getStateForAction?.(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      action.type === 'PUSH' ? { ...options, routeGetIdList: {} } : options,
    ) ?? null,
})
