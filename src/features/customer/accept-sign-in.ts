import { fresh } from '@/api/api'
import { customerReplaced, setAuthResult, type AuthResult } from '@/api/sign-in/auth-slice'
import { withCustomerId } from '@/api/sign-in/customer-id'
import { replaceCustomer } from '@/api/sign-in/replace-customer'
import type { AppDispatch, RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { setCustomerId } from '@/features/customer/customer-slice'

type Step = () => (dispatch: AppDispatch, getState: () => RootState) => Promise<void>

let prepare: Step = () => async () => undefined

/** A feature that has something to do before anybody is signed in tells it at start. */
export const beforeSignIn = (chosen: Step) => {
  prepare = chosen
}

export const prepareSignIn = () => prepare()

/** Makes a sign-in result the app's present customer, and gives that customer's id. */
export const acceptSignIn =
  (signedIn: AuthResult, isRenewed = false) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const result = withCustomerId(signedIn)
    const { auth, customer } = getState()
    // A renewed token may not say whose it is: it is still the same customer's.
    const former = isRenewed ? customer.customerId : null
    const customerId = result.account.claims.extension_GlobalCustomerId ?? former ?? undefined
    const isOther = customer.customerId !== null && customer.customerId !== customerId
    if (isOther && auth.authResult && customerId) replaceCustomer(dispatch, auth, customerId)
    // The card and the address kept on this phone are the former customer's; a guest's basket goes with them.
    else if (isOther) dispatch(customerReplaced(customerId ?? null))
    else dispatch(setCustomerId(customerId))
    dispatch(setAuthResult(result))
    return customerId
  }

/** The club card's barcode, kept with the customer so that it can be shown without a connection. */
export const fetchBarcode =
  (globalCustomerId?: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    const vipNumber = getState().customer.vipNumber ?? undefined
    const wanted = { globalCustomerId, vipNumber, height: 300, width: 400 }
    return dispatch(customerApi.endpoints.getVipBarcode.initiate(wanted, fresh))
  }

export const updateLastLoggedIn = () => (dispatch: AppDispatch) =>
  dispatch(customerApi.endpoints.updateLastLoggedIn.initiate(undefined, { track: false }))
