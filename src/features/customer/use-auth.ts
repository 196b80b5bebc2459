import { logOut, setAuthResult, setB2cInstance, shopperChanged } from '@/api/sign-in/auth-slice'
import { signInConfigurations } from '@/api/sign-in/clients'
import { withCustomerId } from '@/api/sign-in/customer-id'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import { acceptSignIn, fetchBarcode, updateLastLoggedIn } from './accept-sign-in'

type Step = () => unknown

const nothing: Step = () => undefined

const record = (error: unknown) => {
  if (error instanceof Error) logErrorToAppInsights(error)
}

const isCancel = (error: unknown) =>
  error instanceof Error && /user cancelled|usercancel/i.test(error.message)

/** The signed-in state, and what a customer can do about it. No operation fails: failures are recorded. */
export const useAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, hasInitialized, b2cInstance } = useAppSelector((state) => state.auth)
  const { client, scopes } = signInConfigurations[b2cInstance]

  /** Call it straight from a press: browsers open the sign-in page only then. */
  const signIn = async (
    onSuccess = nothing,
    extraParameters: Record<string, string> = {},
    onCancel = nothing,
  ) => {
    try {
      const result = await client.signIn({
        scopes,
        webviewParameters: { ios_prefersEphemeralWebBrowserSession: false },
        extraQueryParameters: { prompt: 'login', source: 'app', ...extraParameters },
      })
      const customerId = dispatch(acceptSignIn(result))
      dispatch(shopperChanged())
      appInsights.setAuthenticatedUserContext(customerId)
      await dispatch(fetchBarcode(customerId))
      await dispatch(updateLastLoggedIn())
      await onSuccess()
    } catch (error) {
      if (isCancel(error)) await onCancel()
      else record(error)
    }
  }

  const signOut = async () => {
    try {
      await client.signOut()
      // The store forgets all else of the customer in answer to this, at once.
      dispatch(logOut())
      appInsights.clearAuthenticatedUserContext()
      if (b2cInstance === 'Varnel') dispatch(setB2cInstance('QDX'))
    } catch (error) {
      record(error)
    }
  }

  const changePassword = async (onSuccess = nothing) => {
    try {
      const webviewParameters = { ios_prefersEphemeralWebBrowserSession: false }
      dispatch(setAuthResult(withCustomerId(await client.changePassword({ scopes, webviewParameters }))))
      void onSuccess()
    } catch (error) {
      record(error)
    }
  }

  const acquireToken = async () => {
    try {
      dispatch(setAuthResult(await client.acquireTokenSilent({ scopes, forceRefresh: true })))
    } catch (error) {
      record(error)
    }
  }

  return {
    authResult,
    signIn,
    signOut,
    acquireToken,
    isSignedIn: Boolean(authResult),
    hasInitialized,
    changePassword,
  }
}
