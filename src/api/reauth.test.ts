import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit'
import type { BaseQueryApi } from '@reduxjs/toolkit/query'

import { SignInUnavailableError } from '@/platform/sign-in/types'
import { globalReducer } from '@/store/global-slice'

import { setCommonApiHeaders } from './headers'
import { createBaseQueryWithReauth } from './reauth'
import type { RequestOptions } from './request-options'
import {
  authReducer,
  customerReplaced,
  logOut,
  setAuthResult,
  setB2cInstance,
  type AuthResult,
} from './sign-in/auth-slice'

const setCustomerId = createAction<string>('setCustomerId')

/** As much of the app's state as requests look at. */
const reducers = combineReducers({
  auth: authReducer,
  global: globalReducer,
  customer: createReducer({ customerId: null as string | null }, (builder) =>
    builder
      .addCase(setCustomerId, (_, { payload }) => ({ customerId: payload }))
      .addCase(customerReplaced, (_, { payload }) => ({ customerId: payload }))
      .addCase(logOut, () => ({ customerId: null })),
  ),
})

const signedIn = (accessToken: string, globalCustomerId = '7'): AuthResult => ({
  accessToken,
  account: { identifier: 'policy', claims: { globalCustomerId } },
})

/** A server that knows one token, and a customer whose token it doesn't know any more. */
const setUp = ({ as = signedIn('old') as AuthResult | null, accepts = 'new' } = {}) => {
  let state = reducers(undefined, { type: 'start' })
  const storeApi = {
    getState: () => state,
    dispatch: (action: { type: string }) => {
      state = reducers(state, action)
      return action
    },
    endpoint: 'getBasket',
  }
  storeApi.dispatch(setB2cInstance('QDX'))
  storeApi.dispatch(setAuthResult(as))
  if (as) storeApi.dispatch(setCustomerId('7'))

  const sent: (string | null)[] = []
  const send = async () => {
    const headers = setCommonApiHeaders({ headers: new Headers(), storeApi })
    const token = headers.get('authorization')
    sent.push(token)
    return token === `Bearer ${accepts}` ? { data: 'fine' } : { error: { status: 401, data: '' } }
  }
  const client = {
    isAsking: false,
    init: jest.fn(async () => undefined),
    acquireTokenSilent: jest.fn(async () => signedIn('new')),
    signOut: jest.fn(async () => true),
  }
  const configuration = { client, scopes: [] }
  const query = createBaseQueryWithReauth(send, { QDX: configuration, Varnel: configuration })
  const run = () => query('basket', storeApi as unknown as BaseQueryApi, {})
  return { run, client, sent, storeApi, auth: () => state.auth, customer: () => state.customer }
}

const nextTurn = () =>
  new Promise((resolve) => {
    setTimeout(resolve)
  })

const refused = { error: { status: 401, data: '' } }

test('requests refused together wait for one renewal, and are sent once more', async () => {
  const { run, client, sent, auth } = setUp()
  await expect(Promise.all([run(), run(), run()])).resolves.toEqual(Array(3).fill({ data: 'fine' }))
  expect(client.acquireTokenSilent).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(6)
  expect(auth().authResult?.account.claims.extension_GlobalCustomerId).toBe('7')
})

test('a second refusal goes back to the caller', async () => {
  const { run, sent } = setUp({ accepts: 'another' })
  await expect(run()).resolves.toEqual(refused)
  expect(sent).toEqual(['Bearer old', 'Bearer new'])
})

test.each([
  ['ends the session', new Error('AADB2C90080'), null],
  ['for want of an answer keeps it', new SignInUnavailableError('502'), 'old'],
])('a renewal that fails %s', async (_, error, token) => {
  const { run, client, auth } = setUp()
  client.acquireTokenSilent.mockRejectedValue(error)
  await expect(run()).resolves.toEqual(refused)
  // Its end aborts requests, so whoever was refused hears of that first.
  expect(auth().authResult?.accessToken).toBe('old')
  await nextTurn()
  expect(auth().authResult?.accessToken ?? null).toBe(token)
  // Or the next press on "Sign in" would show no page.
  expect(client.signOut).toHaveBeenCalledTimes(token ? 0 : 1)
})

test('a guest stays one', async () => {
  const { run, client, auth } = setUp({ as: null })
  client.acquireTokenSilent.mockRejectedValue(new Error('Could not find existing account'))
  const before = auth()
  await expect(run()).resolves.toEqual(refused)
  expect(auth()).toBe(before)
})

test.each([
  ['signed out', logOut(), null],
  ['changed the sign-in configuration', setB2cInstance('Varnel'), 'old'],
])('a token that comes after the customer %s is not kept', async (_, action, token) => {
  const { run, client, storeApi, auth } = setUp()
  client.acquireTokenSilent.mockImplementation(async () => {
    storeApi.dispatch(action)
    return signedIn('new')
  })
  await expect(run()).resolves.toEqual(refused)
  expect(auth().authResult?.accessToken ?? null).toBe(token)
})

test('a request of one customer is never repeated as another', async () => {
  const { run, client, sent, customer } = setUp()
  client.acquireTokenSilent.mockResolvedValue(signedIn('new', '8'))
  await expect(run()).resolves.toEqual(refused)
  await nextTurn()
  expect(sent).toEqual(['Bearer old'])
  expect(customer().customerId).toBe('8')
})

test('a customer known by id alone is named to the endpoints that serve them', () => {
  const { storeApi } = setUp({ as: null })
  const named = (extraOptions?: RequestOptions) =>
    setCommonApiHeaders({ headers: new Headers(), storeApi: { ...storeApi, extraOptions } }).get(
      'x-qdx-globalcustomerid',
    )
  expect(named({ knowsById: true })).toBeNull()
  storeApi.dispatch(setCustomerId('7'))
  expect([named({ knowsById: true }), named()]).toEqual(['7', null])
  storeApi.dispatch(setAuthResult(signedIn('token')))
  expect(named({ knowsById: true })).toBeNull()
})

test('every attempt has an id of its own, and ids that are not there are left out', () => {
  const { storeApi } = setUp()
  const headers = () => Object.fromEntries(setCommonApiHeaders({ headers: new Headers(), storeApi }))
  const [first, second] = [headers(), headers()]
  expect(first['x-qdx-correlation-id']).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/)
  expect(first['x-qdx-correlation-id']).not.toBe(second['x-qdx-correlation-id'])
  expect(first).not.toHaveProperty('x-qdx-principal-correlation-id')
  expect(first).toMatchObject({ 'x-qdx-origin': 'app/qdx', 'accept-language': 'en' })
})

test('a sign-in service that says nothing holds no request up for ever', async () => {
  jest.useFakeTimers()
  const { run, client, auth } = setUp()
  client.acquireTokenSilent.mockReturnValue(new Promise(() => undefined))
  const answer = run()
  await jest.advanceTimersByTimeAsync(15_000)
  jest.useRealTimers()
  expect(await answer).toEqual(refused)
  expect(auth().authResult).toEqual(signedIn('old'))
})

test('a request waits for a customer who is asked to sign in', async () => {
  jest.useFakeTimers()
  const { run, client } = setUp()
  client.isAsking = true
  client.acquireTokenSilent.mockReturnValue(
    new Promise((resolve) => {
      setTimeout(() => resolve(signedIn('new')), 300_000)
    }),
  )
  const answer = run()
  await jest.advanceTimersByTimeAsync(300_000)
  jest.useRealTimers()
  expect(await answer).toEqual({ data: 'fine' })
})
