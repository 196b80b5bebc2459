import { alone } from '@/platform/lock'
import { otherTabs } from '@/platform/tabs'

import { inTime } from '../in-time'
import { createAccountList, type HeldAccount } from './accounts'
import { backgroundPage, defaultRedirectUri, preparePage } from './page'
import { SignInUnavailableError, type AuthResult, type PublicClient, type PublicClientConfig } from './types'

/** Loaded when first needed: somebody who only looks around never signs in. */
const protocol = () => import('./protocol')

/** Fetches the protocol's code ahead of a press on "Sign in". */
export const preloadSignIn = () => {
  void protocol().catch(() => undefined)
}

const resultOf = ({ accessToken, identifier, claims }: HeldAccount): AuthResult => ({
  accessToken,
  account: { identifier, claims: { ...claims } },
})

const freshFor = 60_000
const patience = 30_000

export const createPublicClient = ({ auth }: PublicClientConfig): PublicClient => {
  const { clientId } = auth
  const accounts = createAccountList(clientId)

  return {
    init: accounts.read,
    preparePage: (isNeeded = false) => preparePage(!isNeeded && accounts.isKnownToHoldOne()),
    getAccounts: async () => (await accounts.read()).map((held) => resultOf(held).account),
    signOut: ({ account }) => accounts.remove(account.identifier),

    acquireToken: async (
      { scopes, authority = auth.authority, extraQueryParameters },
      page = backgroundPage(),
    ) => {
      const redirectUri = auth.redirectUri ?? defaultRedirectUri(auth.bundleId)
      const { signInOnPage } = await protocol()
      const account = await signInOnPage(page, {
        clientId,
        redirectUri,
        scopes,
        authority,
        extraParams: extraQueryParameters,
      })
      if (await accounts.put(account)) otherTabs.announceSignOut()
      return resultOf(account)
    },

    // A refresh token can be used once, so refreshes of one client go one after the other. Whoever waits gives up before
    // the renewal does: what it still brings is kept for the next try.
    acquireTokenSilent: ({ scopes, forceRefresh, account }) => {
      const known = accounts.read().catch(() => [])
      const answer = alone(`${accounts.key}.refresh`, async () => {
        const before = await accounts.read()
        const held = before.find(({ identifier }) => identifier === account.identifier)
        if (!held?.refreshToken) throw new Error('-50002: the account is not in the cache')
        // What came while this one waited its turn is new enough, also for whom the server has refused the former.
        const isNew = (await known).every(({ accessToken }) => accessToken !== held.accessToken)
        if ((isNew || !forceRefresh) && held.expiresAt > Date.now() + freshFor) return resultOf(held)
        const { refresh } = await protocol().catch((cause: unknown) => {
          throw new SignInUnavailableError('The sign-in code could not be loaded', { cause })
        })
        try {
          const renewed = await refresh({ clientId, scopes }, held)
          if (await accounts.replace(held, renewed)) return resultOf(renewed)
          // Without the code that would ask for a new sign-in: leaving was the customer's wish.
          throw new Error('The account was signed out meanwhile')
        } catch (error) {
          // A new password, as in another tab, has ended the grant meanwhile, and brought another.
          const newer = (await accounts.read()).find(
            ({ claims, refreshToken }) =>
              claims.sub === held.claims.sub && before.every((one) => one.refreshToken !== refreshToken),
          )
          if (newer) return resultOf(newer)
          throw error
        }
      })
      return inTime(answer, patience, () => new SignInUnavailableError('The sign-in service does not answer'))
    },
  }
}
