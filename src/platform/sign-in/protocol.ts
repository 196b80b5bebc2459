import {
  AuthRequest,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  refreshAsync,
  type DiscoveryDocument,
  type TokenResponse,
} from 'expo-auth-session'

import { inTime } from '../in-time'
import type { HeldAccount } from './accounts'
import { SignInUnavailableError, type SignInClaims, type SignInPage } from './types'

type Grant = { clientId: string; scopes: string[] }
type PageRequest = Grant & { authority: string; redirectUri: string; extraParams?: Record<string, string> }

const patience = 30_000

/** Phones wait for an answer without end, and each further sign-in would wait behind it. */
const soon = <T>(answer: Promise<T>, limit = patience) =>
  inTime(answer, limit, () => new Error('The sign-in service does not answer'))

const documents = new Map<string, Promise<DiscoveryDocument>>()

const discover = (authority: string) => {
  const held = documents.get(authority)
  if (held) return held
  const found = soon(fetchDiscoveryAsync(`${authority}/v2.0`)).then((document) => {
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

const grantedBy = ({ accessToken, refreshToken, issuedAt, expiresIn }: TokenResponse) => {
  if (!accessToken) throw new Error('The sign-in service gave no token')
  return {
    accessToken,
    ...(refreshToken && { refreshToken }),
    // Some services send the seconds as text.
    expiresAt: (issuedAt + Number(expiresIn ?? 3600)) * 1000,
  }
}

const accountFrom = (tokens: TokenResponse, authority: string): HeldAccount => {
  const claims = claimsOf(tokens.idToken ?? tokens.accessToken)
  return {
    identifier: `${String(claims.sub)}-${policyOf(authority)}`,
    claims,
    authority,
    ...grantedBy(tokens),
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
  const service = await discover(authority)
  const tokens = await soon(
    exchangeCodeAsync({ clientId, redirectUri, scopes, code, extraParams: verifier }, service),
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

/** New tokens for an account. They needn't say again whose they are. */
export const refresh = async ({ clientId, scopes }: Grant, held: HeldAccount): Promise<HeldAccount> => {
  try {
    const service = await discover(held.authority)
    const { refreshToken } = held
    // The service may have used the token up, though it answers late.
    const tokens = await soon(
      refreshAsync({ clientId, scopes: allScopes(scopes), refreshToken }, service),
      2 * patience,
    )
    const claims = { ...held.claims, ...(tokens.idToken && claimsOf(tokens.idToken)) }
    return { ...held, ...grantedBy(tokens), claims }
  } catch (cause) {
    throw isRefusal(cause)
      ? new Error(messageOf(cause), { cause })
      : new SignInUnavailableError(messageOf(cause), { cause })
  }
}
