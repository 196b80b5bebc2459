import { useEffect } from 'react'

import { customerReplaced, initialize, setB2cInstance, type B2cInstance } from '@/api/sign-in/auth-slice'
import { signInConfigurations } from '@/api/sign-in/clients'
import { endSession } from '@/api/sign-in/end-session'
import type { AppDispatch, RootState } from '@/app/store'
import { SignInUnavailableError } from '@/platform/sign-in/types'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import { acceptSignIn, fetchBarcode, updateLastLoggedIn } from '../customer/accept-sign-in'
import { selectIsReturning } from '../customer/who-is-here'
import { nextChance } from './next-chance'

const record = (error: unknown) => {
  logErrorToAppInsights(error)
}

/** Signs a customer in whom the sign-in library still knows. Fails when that can't be found out now. */
const restore = (b2cInstance: B2cInstance) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { client, scopes } = signInConfigurations[b2cInstance]
  const isCurrent = () => getState().auth.b2cInstance === b2cInstance
  await client.init()
  if (await client.isSignedIn()) {
    const result = await client.acquireTokenSilent({ scopes }).catch((error: unknown) => {
      if (error instanceof SignInUnavailableError) throw error
      // Nobody may be left with the card of a customer who can't be signed in any more.
      if (isCurrent()) endSession(dispatch, client)
      record(error)
    })
    if (!result || !isCurrent()) return
    // A refused request may have renewed the token in the meantime.
    const customerId = dispatch(acceptSignIn(getState().auth.authResult ?? result))
    appInsights.setAuthenticatedUserContext(customerId)
    void dispatch(fetchBarcode(customerId))
    dispatch(updateLastLoggedIn()).unwrap().catch(record)
  } else if (b2cInstance === 'Varnel') dispatch(setB2cInstance('QDX'))
  else if (isCurrent() && selectIsReturning(getState())) {
    // The app ended before the record of a customer who signed out was erased.
    dispatch(customerReplaced(null))
  }
  // Otherwise the other configuration has yet to be looked at.
  if (isCurrent()) dispatch(initialize())
}

/** The silent sign-in at start-up, run again when the sign-in configuration changes. */
export const useInitAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, b2cInstance } = useAppSelector((state) => state.auth)
  useEffect(() => {
    let isWanted = true
    const attempt = async (isFirst: boolean): Promise<void> => {
      try {
        await dispatch(restore(b2cInstance))
      } catch (error) {
        if (isFirst) record(error)
        await nextChance()
        if (isWanted) await attempt(false)
      }
    }
    void attempt(true)
    return () => {
      isWanted = false
    }
  }, [dispatch, b2cInstance])
  return { authResult }
}
