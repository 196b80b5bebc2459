import type { Dispatch } from '@reduxjs/toolkit'

import { customerReplaced, initialize, logOut, type AuthState } from './auth-slice'

/** Somebody else's token takes the place of the signed-in customer's: nothing of theirs stays, the basket included. */
export const replaceCustomer = (dispatch: Dispatch, { hasInitialized }: AuthState, customerId: string) => {
  dispatch(logOut())
  dispatch(customerReplaced(customerId))
  if (hasInitialized) dispatch(initialize())
}
