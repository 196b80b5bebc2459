import { createPublicClient } from '.'
import type { HeldAccount } from './accounts'
import { refresh, signInOnPage } from './protocol'
import { SignInUnavailableError, type SignInPage } from './types'

jest.mock('./protocol', () => ({ refresh: jest.fn(), signInOnPage: jest.fn() }))
jest.mock('@/platform/storage', () => {
  const entries = new Map<string, string>()
  return {
    createSecureStorage: () => ({
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      removeItem: async (key: string) => void entries.delete(key),
    }),
  }
})

const grant = (name: string, more: Partial<HeldAccount> = {}): HeldAccount => ({
  identifier: '7-signin',
  claims: { sub: '7' },
  authority: 'https://idp/signin',
  accessToken: name,
  refreshToken: name,
  expiresAt: 0,
  ...more,
})
const newPassword = grant('new password', { identifier: '7-change' })

let clients = 0
/** Somebody who has signed in, in a browser with two tabs. */
const setUp = async () => {
  const auth = { clientId: `app-${(clients += 1)}`, authority: '', knownAuthorities: [] }
  const client = createPublicClient({ auth })
  const otherTab = createPublicClient({ auth })
  const signIn = async (account: HeldAccount) => {
    jest.mocked(signInOnPage).mockResolvedValueOnce(account)
    await otherTab.acquireToken({ scopes: [] }, {} as SignInPage)
  }
  await signIn(grant('old'))
  const account = { identifier: '7-signin', claims: {} }
  // As after an answer that refuses the token held.
  const renew = async () =>
    (await client.acquireTokenSilent({ scopes: [], account, forceRefresh: true }))?.accessToken
  const held = async () => (await client.getAccounts()).map(({ identifier }) => identifier)
  return { signIn, renew, held, signOut: () => otherTab.signOut({ account }) }
}

test('whoever waits gives a late renewal up, and the next try finds what it brought', async () => {
  const { renew } = await setUp()
  jest.useFakeTimers()
  const renewed = grant('late', { expiresAt: Date.now() + 3_600_000 })
  jest
    .mocked(refresh)
    .mockImplementationOnce(() => new Promise((resolve) => void setTimeout(() => resolve(renewed), 45_000)))
  const first = renew().catch((error: unknown) => error)
  await jest.advanceTimersByTimeAsync(30_000)
  expect(await first).toBeInstanceOf(SignInUnavailableError)
  const second = renew()
  await jest.advanceTimersByTimeAsync(15_000)
  expect(await second).toBe('late')
  jest.useRealTimers()
})

test.each([
  ['is refused', () => Promise.reject(new Error('AADB2C90129'))],
  ['comes back all the same', () => Promise.resolve(grant('renewed'))],
])('a new password counts, though a renewal from before it %s', async (_, answer) => {
  const { signIn, renew, held } = await setUp()
  jest.mocked(refresh).mockImplementationOnce(async () => {
    await signIn(newPassword)
    return answer()
  })
  expect(await renew()).toBe('new password')
  expect(await held()).toEqual(['7-change'])
})

test('a renewal brings nobody back who has signed out', async () => {
  const { renew, held, signOut } = await setUp()
  jest.mocked(refresh).mockImplementationOnce(async () => {
    await signOut()
    return grant('renewed')
  })
  await expect(renew()).rejects.toThrow('signed out meanwhile')
  expect(await held()).toEqual([])
})

test('a new password without anything to renew leaves what can be renewed', async () => {
  const { signIn, held } = await setUp()
  await signIn({ ...newPassword, refreshToken: undefined })
  expect(await held()).toEqual(['7-change', '7-signin'])
})
