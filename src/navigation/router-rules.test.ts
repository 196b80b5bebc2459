/*
 * Runs a real stack router, wrapped by the override, through lists of actions and compares the
 * slugs of the pages left open.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native'

import { returnToExisting } from './router-rules'

test('"navigate" returns to a page that is open, "push" adds another of it', () => {
  // The slug is the page's id, so two pushes of "dog" ask for the same id.
  const options = {
    routeNames: ['Category'],
    routeParamList: {},
    routeGetIdList: { Category: ({ params }: { params?: { slug?: string } }) => params?.slug },
  }
  const original = StackRouter({})
  // An override is partial by its type, so the router's own method is the fallback.
  const { getStateForAction = original.getStateForAction } = returnToExisting(original)
  const slugsAfter = (...actions: Parameters<typeof getStateForAction>[1][]) => {
    const end = actions.reduce<ReturnType<typeof original.getInitialState>>(
      (state, action) => getStateForAction(state, action, options) as typeof state,
      original.getInitialState(options),
    )
    // The router starts with one `Category` that has no params; reading its slug would throw, so
    // it is cut off.
    return end.routes.slice(1).map(({ params }) => (params as { slug: string }).slug)
  }
  const push = (slug: string) => StackActions.push('Category', { slug })
  expect(slugsAfter(push('dog'), push('food'), push('dog'))).toEqual(['dog', 'food', 'dog'])
  // "dog" lies below "food": going back to it closes "food" and leaves one page.
  expect(slugsAfter(push('dog'), push('food'), CommonActions.navigate('Category', { slug: 'dog' }))).toEqual([
    'dog',
  ])
})
