import type { BaseQueryApi } from '@reduxjs/toolkit/query'

import type { RootState } from '@/app/store'
import { SignInUnavailableError } from '@/platform/sign-in/types'
import { appInsights, logErrorToAppInsights } from '@/telemetry/telemetry'

import type { Query } from './request-options'
import { setAuthResult, setSignInFailure, type B2cInstance } from './sign-in/auth-slice'
import { signInConfigurations } from './sign-in/clients'
import { hasMovedOn, withCustomerId } from './sign-in/customer-id'
import { endSession } from './sign-in/end-session'
import { replaceCustomer } from './sign-in/replace-customer'

type StoreApi = Pick<BaseQueryApi, 'dispatch' | 'getState'>

/** What the refresh needs of a sign-in client. */
type Configuration = {
  client: {
    isAsking: boolean
    init: () => Promise<unknown>
    acquireTokenSilent: (request: {
      scopes: string[]
      forceRefresh: boolean
    }) => ReturnType<(typeof signInConfigurations)['QDX']['client']['acquireTokenSilent']>
    signOut: () => Promise<unknown>
  }
  scopes: string[]
}

/**
 * A silent sign-in service holds no request up for longer: its screen then offers to try again. A customer who is asked
 * to sign in takes the time that it takes.
 */
const patience = 10_000

const description = 'Error occured after attempting to acquire a token after detecting a 401'

const record = (error: unknown) => {
  if (error instanceof Error) logErrorToAppInsights(error, { description })
}

/** The end of a session aborts all requests. Those that the server has refused hear of that first. */
const afterRefusals = (step: () => void) => void setTimeout(step)

/** Renews the token and stores it. Never fails: callers look at the state to see what came of it. */
const renewToken = async ({ client, scopes }: Configuration, { dispatch, getState }: StoreApi) => {
  const state = () => getState() as RootState
  const before = state().auth
  try {
    await client.init()
    const result = withCustomerId(await client.acquireTokenSilent({ scopes, forceRefresh: true }))
    const { auth, customer } = state()
    if (hasMovedOn(before, auth)) return

    const customerId = result.account.claims.extension_GlobalCustomerId
    if (customerId && customer.customerId && customerId !== customer.customerId) {
      return afterRefusals(() => {
        if (hasMovedOn(auth, state().auth)) return
        replaceCustomer(dispatch, auth, customerId)
        appInsights.setAuthenticatedUserContext(customerId)
        dispatch(setAuthResult(result))
      })
    }
    dispatch(setAuthResult(result))
  } catch (error) {
    record(error)
    const { auth } = state()
    // Without an answer nothing is known about the customer's grant: they stay signed in.
    if (!auth.authResult || hasMovedOn(before, auth) || error instanceof SignInUnavailableError) return
    afterRefusals(() => {
      if (hasMovedOn(auth, state().auth)) return
      endSession(dispatch, client)
      // What the customer has just asked for, such as a save, may have been refused.
      dispatch(setSignInFailure('ended'))
    })
  }
}

/** Refreshes under way. Requests refused at about the same time wait for the same one. */
const renewals = new WeakMap<Configuration, Promise<void>>()

const renewTokenOnce = (configuration: Configuration, storeApi: StoreApi) => {
  const running = renewals.get(configuration)
  if (running) return running
  const renewal = renewToken(configuration, storeApi).finally(() => renewals.delete(configuration))
  renewals.set(configuration, renewal)
  return renewal
}

/** Renews the token when a request is refused with a 401, and sends that request once more. */
export const createBaseQueryWithReauth =
  (baseQuery: Query, configurations: Record<B2cInstance, Configuration> = signInConfigurations): Query =>
  async (args, storeApi, extraOptions) => {
    const state = () => storeApi.getState() as RootState
    const sent = state()
    const first = await baseQuery(args, storeApi, extraOptions)
    if (first.error?.status !== 401) return first

    // Another request may have renewed the token while this one was on its way.
    if (state().auth.authResult === sent.auth.authResult) {
      const configuration = configurations[state().auth.b2cInstance]
      let timer: ReturnType<typeof setTimeout> | undefined
      const timeUp = new Promise<void>((resolve) => {
        timer = setTimeout(() => configuration.client.isAsking || resolve(), patience)
      })
      await Promise.race([renewTokenOnce(configuration, storeApi), timeUp])
      clearTimeout(timer)
    }

    const { auth, customer } = state()
    const isOtherCustomer =
      sent.customer.customerId !== null && sent.customer.customerId !== customer.customerId
    if (!auth.authResult || auth.authResult === sent.auth.authResult || isOtherCustomer) return first
    return baseQuery(args, storeApi, extraOptions)
  }
