import { act, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { setAuthResult, setB2cInstance } from '@/api/sign-in/auth-slice'
import { useInitAuth } from '@/features/auth/use-init-auth'
import { setCheckoutId } from '@/features/checkout/checkout-slice'
import { setCustomerEmail, setCustomerId } from '@/features/customer/customer-slice'
import {
  SignInUnavailableError,
  type AuthResult,
  type PublicClient,
  type PublicClientConfig,
} from '@/platform/sign-in/types'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useAuth } from '../features/customer/use-auth'
import { store } from './store'

jest.mock('@/telemetry/telemetry', () => ({
  ...jest.requireActual<object>('@/telemetry/telemetry'),
  logErrorToAppInsights: jest.fn(),
}))
jest.mock('@/platform/sign-in', () => {
  const clients: Record<string, unknown> = {}
  return {
    clients,
    createPublicClient: ({ auth }: PublicClientConfig) =>
      (clients[auth.clientId] = {
        init: jest.fn(),
        preparePage: () => ({ close: () => undefined }),
        getAccounts: jest.fn(async () => []),
        acquireToken: jest.fn(),
        acquireTokenSilent: jest.fn(),
        signOut: jest.fn(),
      }),
  }
})

const { clients } = jest.requireMock<{
  clients: Record<'app-main' | 'app-varnel', jest.Mocked<PublicClient>>
}>('@/platform/sign-in')
const result: AuthResult = {
  accessToken: 'token',
  account: {
    identifier: 'b2c_1a_signinsignup b2c_1a_varnel_signinsignup',
    claims: { globalCustomerId: '7' },
  },
}

const asked: string[] = []
const use = <T,>(hook: () => T) =>
  renderHook(hook, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  }).result

beforeEach(() => {
  asked.length = 0
  jest.mocked(logErrorToAppInsights).mockClear()
  globalThis.fetch = jest.fn(async (request: Request) => {
    asked.push(`${request.method} ${new URL(request.url).pathname}`)
    return request.method === 'PATCH'
      ? new Response(null, { status: 204 })
      : Response.json({ content: 'bars' })
  }) as unknown as typeof fetch
})

test('a start without an account looks at both configurations, and forgets whom the record is of', async () => {
  store.dispatch(setCustomerId('6'))
  store.dispatch(setAuthResult(result))
  store.dispatch(setAuthResult(null))
  // Until that one has answered, nobody knows whether somebody is signed in.
  const known: boolean[] = []
  clients['app-main'].init.mockImplementation(async () => known.push(store.getState().auth.hasInitialized))
  use(useInitAuth)
  await waitFor(() =>
    expect(store.getState().auth).toMatchObject({ b2cInstance: 'QDX', hasInitialized: true }),
  )
  expect(store.getState()).toMatchObject({ auth: { authResult: null }, customer: { customerId: null } })
  expect(known).toEqual([false])
})

test('signing in brings the card, ends a guest’s checkout and tells the server', async () => {
  clients['app-main'].acquireToken.mockResolvedValueOnce(result)
  store.dispatch(setCheckoutId('guest'))
  const onSuccess = jest.fn()
  const auth = use(useAuth)
  await act(() => auth.current.signIn(onSuccess))
  expect(onSuccess).toHaveBeenCalled()
  expect(asked).toEqual([
    'GET /api/v1/customers/me/vip-account/barcode',
    'PATCH /api/v1/customers/me/last-logged-in',
  ])
  expect(store.getState()).toMatchObject({
    customer: { customerId: '7', vipBarcode: { content: 'bars' } },
    checkout: { checkoutId: null },
  })
  expect(auth.current.isSignedIn).toBe(true)
})

test('signing in as somebody else leaves nothing of the customer before', async () => {
  clients['app-main'].acquireToken.mockResolvedValueOnce(result)
  store.dispatch(setCustomerId('6'))
  store.dispatch(setCustomerEmail('six@example.com'))
  const auth = use(useAuth)
  await act(() => auth.current.signIn())
  expect(store.getState().customer).toMatchObject({ customerId: '7', customerEmail: null })
})

test('a sign-out that fails changes nothing; one that works forgets the customer', async () => {
  const auth = use(useAuth)
  clients['app-main'].getAccounts.mockRejectedValueOnce(new Error('locked'))
  await act(() => auth.current.signOut())
  expect(auth.current.isSignedIn).toBe(true)
  await act(() => auth.current.signOut())
  expect(store.getState().customer).toMatchObject({ customerId: null, vipBarcode: null })
  expect(auth.current).toMatchObject({ isSignedIn: false, hasInitialized: false })
})

test('a customer whom the service refuses at the start leaves nothing behind; an outage takes nothing', async () => {
  const main = clients['app-main']
  main.getAccounts.mockResolvedValue([result.account])
  store.dispatch(setCustomerId('7'))
  main.acquireTokenSilent.mockRejectedValueOnce(new SignInUnavailableError('502'))
  use(useInitAuth)
  await waitFor(() => expect(main.acquireTokenSilent).toHaveBeenCalledTimes(1))
  expect(store.getState().customer.customerId).toBe('7')
  main.acquireTokenSilent.mockRejectedValueOnce(new Error('The grant was revoked'))
  // The next try comes with the connection.
  act(() => void window.dispatchEvent(new Event('online')))
  await waitFor(() => expect(store.getState().customer.customerId).toBeNull())
  main.getAccounts.mockResolvedValue([])
})

test.each([
  ['closed by the customer', new Error('User cancelled'), 1, 0],
  ['that fails', new Error('The service is down'), 0, 1],
])('a sign-in page %s', async (_, error, cancels, records) => {
  clients['app-main'].acquireToken.mockRejectedValueOnce(error)
  const [onSuccess, onCancel] = [jest.fn(), jest.fn()]
  const auth = use(useAuth)
  await act(() => auth.current.signIn(onSuccess, {}, onCancel))
  expect(onSuccess).not.toHaveBeenCalled()
  expect(onCancel).toHaveBeenCalledTimes(cancels)
  expect(logErrorToAppInsights).toHaveBeenCalledTimes(records)
})

test('a customer of the previous app is restored, and continues as a main one after signing out', async () => {
  const varnel = clients['app-varnel']
  varnel.getAccounts.mockResolvedValue([result.account])
  // A renewed token may not say whose it is.
  varnel.acquireTokenSilent.mockResolvedValue({ ...result, account: { ...result.account, claims: {} } })
  store.dispatch(setCustomerId('7'))
  store.dispatch(setB2cInstance('Varnel'))
  use(useInitAuth)
  const auth = use(useAuth)
  await waitFor(() => expect(auth.current.isSignedIn).toBe(true))
  expect(store.getState().customer.customerId).toBe('7')
  varnel.getAccounts.mockResolvedValue([])
  await act(() => auth.current.signOut())
  await waitFor(() =>
    expect(store.getState().auth).toMatchObject({
      authResult: null,
      b2cInstance: 'QDX',
      hasInitialized: true,
    }),
  )
})
