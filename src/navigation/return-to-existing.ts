import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

/**
 * Lets "navigate" return to a screen that is already open, closing what lies above it, instead of piling up a
 * second one: from the checkout back to the basket, from a plan back to the account.
 */
export const returnToExisting = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
})
