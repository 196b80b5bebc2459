import { useEffect } from 'react'

import { initialize, setB2cInstance } from '@/api/sign-in/auth-slice'
import type { B2cInstance } from '@/api/sign-in/auth-slice'
import { signInConfigurations } from '@/api/sign-in/clients'
import type { AppDispatch, RootState } from '@/app/store'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import { acceptSignIn, fetchBarcode, updateLastLoggedIn } from './accept-sign-in'

const record = (error: unknown) => logErrorToAppInsights(error)

/** Signs a customer in whom the sign-in library still knows. */
const restore = (b2cInstance: B2cInstance) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { client, scopes } = signInConfigurations[b2cInstance]
  try {
    await client.init()
    if (await client.isSignedIn()) {
      const result = await client.acquireTokenSilent({ scopes })
      const now = getState().auth
      if (now.b2cInstance === b2cInstance) {
        // A refused request may have renewed the token in the meantime.
        const customerId = dispatch(acceptSignIn(now.authResult ?? result))
        appInsights.setAuthenticatedUserContext(customerId)
        void dispatch(fetchBarcode(customerId))
        dispatch(updateLastLoggedIn()).unwrap().catch(record)
      }
    } else if (b2cInstance === 'Varnel') dispatch(setB2cInstance('QDX'))
    dispatch(initialize())
  } catch (error) {
    if (error instanceof Error) record(error)
  }
}

/** The silent sign-in at start-up, run again when the sign-in configuration changes. */
export const useInitAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, b2cInstance } = useAppSelector((state) => state.auth)
  useEffect(() => {
    void dispatch(restore(b2cInstance))
  }, [dispatch, b2cInstance])
  return { authResult }
}
