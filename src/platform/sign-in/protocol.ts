import {
  AuthRequest,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  refreshAsync,
  type DiscoveryDocument,
  type TokenResponse,
} from 'expo-auth-session'

import type { HeldAccount } from './accounts'
import { SignInUnavailableError, type SignInClaims, type SignInPage } from './types'

type Grant = { clientId: string; scopes: string[]; authority: string }
type PageRequest = Grant & { redirectUri: string; extraParams?: Record<string, string> }

const documents = new Map<string, Promise<DiscoveryDocument>>()

const discover = (authority: string) => {
  const held = documents.get(authority)
  if (held) return held
  const found = fetchDiscoveryAsync(`${authority}/v2.0`).then((document) => {
    if (!document.tokenEndpoint) throw new Error('The sign-in service did not describe itself')
    return document
  })
  documents.set(authority, found)
  found.catch(() => documents.delete(authority))
  return found
}

const claimsOf = (token: string): SignInClaims => {
  const body = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/')
  const bytes = Uint8Array.from(atob(body), (character) => character.charCodeAt(0))
  return JSON.parse(new TextDecoder().decode(bytes)) as SignInClaims
}

const policyOf = (authority: string) => authority.slice(authority.lastIndexOf('/') + 1).toLowerCase()

const accountFrom = (tokens: TokenResponse, authority: string): HeldAccount => {
  const claims = claimsOf(tokens.idToken ?? tokens.accessToken)
  return {
    identifier: `${String(claims.sub)}-${policyOf(authority)}`,
    claims,
    accessToken: tokens.accessToken,
    refreshToken: tokens.refreshToken,
    // Some services send the seconds as text.
    expiresAt: (tokens.issuedAt + Number(tokens.expiresIn ?? 3600)) * 1000,
    authority,
  }
}

/** The service's own words, which hold its error code. */
const messageOf = (error: unknown) => {
  const { description, message } = error as { description?: string; message?: string }
  return description ?? message ?? 'Signing in failed'
}

/** Offers OpenID Connect scopes beside the client's own, for an id token and a refresh token. */
const allScopes = (scopes: string[]) => ['openid', 'offline_access', ...scopes]

export const signInOnPage = async (page: SignInPage, { redirectUri, extraParams, ...grant }: PageRequest) => {
  const { clientId, authority } = grant
  const scopes = allScopes(grant.scopes)
  const request = new AuthRequest({ clientId, redirectUri, scopes, extraParams })
  const makeUrl = async () => request.makeAuthUrlAsync(await discover(authority))
  const url = await page.show(request.state, redirectUri, makeUrl)
  if (!url) throw new Error('User cancelled')

  const answer = request.parseReturnUrl(url)
  if (answer.type !== 'success') {
    const text = 'error' in answer && answer.error ? messageOf(answer.error) : 'Signing in failed'
    throw new Error(text.includes('AADB2C90091') ? `User cancelled: ${text}` : text)
  }
  const code = answer.params.code ?? ''
  const verifier = { code_verifier: request.codeVerifier ?? '' }
  const tokens = await exchangeCodeAsync(
    { clientId, redirectUri, scopes, code, extraParams: verifier },
    await discover(authority),
  )
  return accountFrom(tokens, authority)
}

const refusals = ['invalid_grant', 'interaction_required', 'login_required', 'consent_required']
/** The service's own codes for a grant that has expired, was revoked, or belongs to nobody any more. */
const grantCodes = /AADB2C90(080|088|128|129)/

/** The service has looked at the grant and said no. Anything else, also an answer of another kind, says nothing. */
const isRefusal = (error: unknown) => {
  const { code } = error as { code?: string }
  return refusals.includes(code ?? '') || grantCodes.test(messageOf(error))
}

export const refresh = async ({ clientId, scopes, authority }: Grant, refreshToken: string) => {
  try {
    const tokens = await refreshAsync(
      { clientId, scopes: allScopes(scopes), refreshToken },
      await discover(authority),
    )
    const account = accountFrom(tokens, authority)
    return { ...account, refreshToken: account.refreshToken ?? refreshToken }
  } catch (cause) {
    throw isRefusal(cause)
      ? new Error(messageOf(cause), { cause })
      : new SignInUnavailableError(messageOf(cause), { cause })
  }
}
