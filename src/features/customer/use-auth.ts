import { Platform } from 'react-native'

import {
  logOut,
  setAuthResult,
  setB2cInstance,
  setIsSigningIn,
  setSignInFailure,
  shopperChanged,
  type AuthResult,
} from '@/api/sign-in/auth-slice'
import { signInConfigurations } from '@/api/sign-in/clients'
import { withCustomerId } from '@/api/sign-in/customer-id'
import type { AppDispatch, RootState } from '@/app/store'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { mmkvStorage, stateKey } from '@/store/storage'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import { acceptSignIn, fetchBarcode, prepareSignIn, updateLastLoggedIn } from './accept-sign-in'
import { getCustomerId } from './customer-slice'

type Step = () => unknown

const nothing: Step = () => undefined

/** A phone shows one sign-in page, and a second press would fail. A browser's may have got lost behind other windows. */
const isPageOpen = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  Platform.OS !== 'web' && getState().auth.isSigningIn

const record = (error: unknown) => {
  if (error instanceof Error) logErrorToAppInsights(error)
}

const isCancel = (error: unknown) =>
  error instanceof Error && /user cancelled|usercancel/i.test(error.message)

/** Nobody may take a sign-in that failed for a press that did nothing. */
const tell = (error: unknown) => (dispatch: AppDispatch) => {
  record(error)
  const isBlocked = error instanceof Error && error.message.includes('blocked')
  dispatch(setSignInFailure(isBlocked ? 'blocked' : 'failed'))
}

/** Signs the owner of a token in, and brings what belongs to them. */
const welcome = (result: AuthResult) => async (dispatch: AppDispatch) => {
  await dispatch(prepareSignIn())
  const customerId = dispatch(acceptSignIn(result))
  dispatch(shopperChanged())
  appInsights.setAuthenticatedUserContext(customerId)
  await dispatch(fetchBarcode(customerId))
  await dispatch(updateLastLoggedIn())
}

/** The signed-in state, and what a customer can do about it. No operation fails: failures are recorded, and told. */
export const useAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, hasInitialized, b2cInstance } = useAppSelector((state) => state.auth)
  const { client, scopes } = signInConfigurations[b2cInstance]

  /** Call it straight from a press: browsers open the sign-in page only then. */
  const signIn = async (
    onSuccess = nothing,
    extraParameters: Record<string, string> = {},
    onCancel = nothing,
    onFailed: (error: unknown) => void = (error) => dispatch(tell(error)),
  ) => {
    if (dispatch(isPageOpen())) return
    dispatch(setIsSigningIn(true))
    try {
      const result = await client.signIn({
        scopes,
        webviewParameters: { ios_prefersEphemeralWebBrowserSession: false },
        extraQueryParameters: { prompt: 'login', source: 'app', ...extraParameters },
      })
      await dispatch(welcome(result))
      await onSuccess()
    } catch (error) {
      if (isCancel(error)) await onCancel()
      else onFailed(error)
    } finally {
      dispatch(setIsSigningIn(false))
    }
  }

  const signOut = async () => {
    try {
      await client.signOut()
      // Whoever loads the page again at once must not find it. The state is forgotten, and saved, right after this.
      await mmkvStorage.removeItem(stateKey).catch(record)
      // The store forgets all else of the customer in answer to this, at once.
      dispatch(logOut())
      if (b2cInstance === 'Varnel') dispatch(setB2cInstance('QDX'))
    } catch (error) {
      record(error)
    }
  }

  const changePassword = async (onSuccess = nothing) => {
    if (dispatch(isPageOpen())) return
    dispatch(setIsSigningIn(true))
    try {
      const webviewParameters = { ios_prefersEphemeralWebBrowserSession: false }
      const result = withCustomerId(await client.changePassword({ scopes, webviewParameters }))
      const customerId = result.account.claims.extension_GlobalCustomerId
      // The page takes any account's address, a partner's for instance.
      if (customerId && customerId !== dispatch(getCustomerId())) await dispatch(welcome(result))
      else dispatch(setAuthResult(result))
      void onSuccess()
    } catch (error) {
      if (!isCancel(error)) dispatch(tell(error))
    } finally {
      dispatch(setIsSigningIn(false))
    }
  }

  const acquireToken = async () => {
    try {
      dispatch(acceptSignIn(await client.acquireTokenSilent({ scopes, forceRefresh: true }), true))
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
