import { customerReplaced, initialize, setB2cInstance, type B2cInstance } from '@/api/sign-in/auth-slice'
import { signInConfigurations } from '@/api/sign-in/clients'
import { endSession } from '@/api/sign-in/end-session'
import type { AppDispatch, RootState } from '@/app/store'
import { SignInUnavailableError } from '@/platform/sign-in/types'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import { acceptSignIn, fetchBarcode, prepareSignIn, updateLastLoggedIn } from './accept-sign-in'
import { selectIsReturning } from './who-is-here'

/** Signs a customer in whom the sign-in library still knows. Fails when that can't be found out now. */
export const restoreSignIn =
  (b2cInstance: B2cInstance) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { client, scopes } = signInConfigurations[b2cInstance]
    const isCurrent = () => getState().auth.b2cInstance === b2cInstance
    await client.init()
    if (await client.isSignedIn()) {
      const result = await client.acquireTokenSilent({ scopes }).catch((error: unknown) => {
        if (error instanceof SignInUnavailableError) throw error
        // Nobody may be left with the card of a customer who can't be signed in any more.
        if (isCurrent()) endSession(dispatch, client)
        logErrorToAppInsights(error)
      })
      if (result) await dispatch(prepareSignIn())
      if (!isCurrent()) return
      // Pages wait to be told who is here, also when that is nobody.
      if (!result) return void dispatch(initialize())
      // A refused request may have renewed the token in the meantime.
      const customerId = dispatch(acceptSignIn(getState().auth.authResult ?? result, true))
      appInsights.setAuthenticatedUserContext(customerId)
      void dispatch(fetchBarcode(customerId))
      dispatch(updateLastLoggedIn()).unwrap().catch(logErrorToAppInsights)
    } else if (b2cInstance === 'Varnel') dispatch(setB2cInstance('QDX'))
    else if (isCurrent() && selectIsReturning(getState())) {
      // The app ended before the record of a customer who signed out was erased.
      dispatch(customerReplaced(null))
    }
    // Otherwise the other configuration has yet to be looked at.
    if (isCurrent()) dispatch(initialize())
  }

/** Signs a customer in who has signed in elsewhere, as in another tab. */
export const lookForSignIn = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { authResult, isSigningIn, b2cInstance } = getState().auth
  if (!authResult && !isSigningIn) await dispatch(restoreSignIn(b2cInstance))
}
