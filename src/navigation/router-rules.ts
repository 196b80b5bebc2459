import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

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
 * Lets "navigate" return to a screen that is already open, closing what lies above it, instead of piling up a
 * second one: from the checkout back to the basket, from a plan back to the account.
 */
export const returnToExisting: Override = (original) => ({
  getStateForAction: (state, action, options) =>
    holdOnUpdate(original).getStateForAction?.(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ) ?? null,
})
