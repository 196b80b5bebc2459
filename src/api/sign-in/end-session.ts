import type { Dispatch } from '@reduxjs/toolkit'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { logOut } from './auth-slice'

/** Signs a customer out whose grant the sign-in service refuses. The store forgets their data in answer. */
export const endSession = (dispatch: Dispatch, client: { signOut: () => Promise<unknown> }) => {
  dispatch(logOut())
  // Otherwise the next press on "Sign in" would try the same account again and show no page.
  client.signOut().catch((error: unknown) => {
    if (error instanceof Error) logErrorToAppInsights(error)
  })
}
