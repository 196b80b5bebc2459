import type { AuthResult, PublicClient, SignInAccount } from '@/platform/sign-in/types'

import { B2CClient } from './b2c-client'
import type { B2cConfig } from './b2c-config'

const scopes = ['app']
const account: SignInAccount = { identifier: '7-b2c_1a_signinsignup', claims: {} }
const result = (accessToken: string): AuthResult => ({ accessToken, account })

const setUp = (accounts: SignInAccount[] = [], policies: Partial<B2cConfig['auth']['policies']> = {}) => {
  let held = accounts
  const page = { show: jest.fn(), close: jest.fn() }
  const library = {
    init: jest.fn(async () => undefined),
    preparePage: jest.fn(() => page),
    acquireToken: jest.fn<Promise<AuthResult | undefined>, unknown[]>(async () => result('page')),
    acquireTokenSilent: jest.fn<Promise<AuthResult | undefined>, unknown[]>(async () => result('silent')),
    getAccounts: jest.fn(async () => held),
    signOut: jest.fn(async (gone: { account: SignInAccount }) => {
      held = held.filter((one) => one !== gone.account)
    }),
  }
  const make = jest.fn(() => library as PublicClient)
  const config: B2cConfig = {
    auth: {
      clientId: 'app',
      bundleId: 'bundle',
      policies: {
        signInSignUp: 'https://idp/B2C_1A_SignInSignUp',
        passwordChange: 'https://idp/change',
        ...policies,
      },
    },
    androidConfigOptions: { broker_redirect_uri_registered: false, authorization_user_agent: 'DEFAULT' },
  }
  return { client: new B2CClient(config, make), library, make, page }
}

test('the library gets the sign-in policy as its authority, and knows all policies', () => {
  expect(setUp().make).toHaveBeenCalledWith(
    expect.objectContaining({
      auth: {
        clientId: 'app',
        bundleId: 'bundle',
        authority: 'https://idp/B2C_1A_SignInSignUp',
        knownAuthorities: ['https://idp/B2C_1A_SignInSignUp', 'https://idp/change'],
      },
    }),
  )
})

test('signing in opens a page at once, and none stays open', async () => {
  const { client, library, page } = setUp()
  const signingIn = client.signIn({ scopes })
  // Before anything is awaited: later the browser would block it.
  expect(library.preparePage).toHaveBeenCalled()
  await expect(signingIn).resolves.toEqual(result('page'))
  expect(page.close).toHaveBeenCalled()
})

test('who is signed in already sees no page', async () => {
  const { client, library } = setUp([account])
  await expect(client.signIn({ scopes })).resolves.toEqual(result('silent'))
  expect(library.acquireTokenSilent).toHaveBeenCalledWith({ scopes, forceRefresh: true, account })
  expect(library.acquireToken).not.toHaveBeenCalled()
})

test.each([
  ['AADB2C90080: The provided grant has expired', true],
  ['-50002', true],
  ['The network is down', false],
])('a silent renewal that fails with "%s" asks for a new sign-in: %s', async (message, asks) => {
  const { client, library } = setUp([account])
  library.acquireTokenSilent.mockRejectedValue(new Error(message))
  library.acquireToken.mockImplementation(async () => result(client.isAsking ? 'page' : 'unannounced'))
  const renewal = client.acquireTokenSilent({ scopes, forceRefresh: true })
  if (asks) await expect(renewal).resolves.toEqual(result('page'))
  else await expect(renewal).rejects.toThrow(message)
  expect(library.signOut).toHaveBeenCalledTimes(asks ? 1 : 0)
  expect(client.isAsking).toBe(false)
})

test('a forgotten password leads through the reset, where there is a policy for it', async () => {
  const forgotten = new Error('AADB2C90118: The user has forgotten their password')
  const without = setUp()
  without.library.acquireToken.mockRejectedValueOnce(forgotten)
  await expect(without.client.signIn({ scopes })).rejects.toBe(forgotten)

  const { client, library } = setUp([], { passwordReset: 'https://idp/reset' })
  library.acquireToken.mockRejectedValueOnce(forgotten)
  await expect(client.signIn({ scopes })).resolves.toEqual(result('page'))
  expect(library.acquireToken.mock.calls[1]?.[0]).toMatchObject({ authority: 'https://idp/reset' })
})

test.each<[string, (client: B2CClient) => Promise<unknown>]>([
  ['Could not change password: no policy found', (client) => client.changePassword({ scopes })],
  [
    'Could not find existing account for sign in sign up policy',
    (client) => client.acquireTokenSilent({ scopes }),
  ],
  ['B2CClient missing password reset policy', (client) => client.resetPassword({ scopes })],
])('fails with "%s"', async (message, run) => {
  await expect(run(setUp([], { passwordChange: undefined }).client)).rejects.toThrow(message)
})

test('signs every account out, and finds one only under its lower-case policy name', async () => {
  const shouting = { identifier: '7-B2C_1A_SIGNINSIGNUP', claims: {} }
  const { client, library } = setUp([shouting, account])
  await expect(client.getAccountForPolicy('https://idp/B2C_1A_SignInSignUp')).resolves.toBe(account)
  await expect(client.signOut()).resolves.toBe(true)
  expect(library.signOut).toHaveBeenCalledTimes(2)
  await expect(client.signOut()).resolves.toBe(true)
})
