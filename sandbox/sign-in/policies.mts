/*
 * Knows the sign-in policies and decides whether a request to authorize may go on. A route finds
 * the policy by the name in its address, then lets checkAuthorize compare the query with it. What
 * passes comes back as the redirect address and the challenge, which a code grant also holds.
 */
import { notFound, Refusal } from '../core/refusal.mts'
import type { Account } from '../customers/accounts.mts'

interface Policy {
  name: string
  clientId: string
  changesPassword: boolean
  serves: (account: Account) => boolean
}

/**
 * Two prefixes with two policies each make four. "varnel_" gives b2c_1a_varnel_signinsignup and
 * b2c_1a_varnel_passwordchange, both for app-varnel.
 */
const policies: Policy[] = ['', 'varnel_'].flatMap((prefix) => {
  const isVarnel = prefix !== ''
  const shared = {
    clientId: isVarnel ? 'app-varnel' : 'app-main',
    // An account without the isVarnel mark counts as false, so the policies without a prefix serve
    // it.
    serves: (account: Account) => Boolean(account.isVarnel) === isVarnel,
  }
  return [
    { ...shared, name: `b2c_1a_${prefix}signinsignup`, changesPassword: false },
    { ...shared, name: `b2c_1a_${prefix}passwordchange`, changesPassword: true },
  ]
})

export function findPolicy(name: string): Policy {
  // The known names are in lower case, so any spelling of B2C_1A_SignInSignUp finds its policy.
  const policy = policies.find((known) => known.name === name.toLowerCase())
  if (!policy) throw notFound(`The policy ${name}`)
  return policy
}

export interface AuthorizeQuery {
  client_id?: string
  redirect_uri?: string
  response_type?: string
  code_challenge?: string
  code_challenge_method?: string
  scope?: string
  state?: string
  nonce?: string
  prompt?: string
  view?: string
}

/** The browser app's page on this machine, or an app's own scheme on a phone. */
const isRegistered = (address: string) => {
  // new URL throws on text it can't parse, so this has to come first.
  if (!URL.canParse(address)) return false
  const { protocol, hostname, pathname } = new URL(address)
  if (!protocol.startsWith('http')) return /^[a-z][a-z0-9.+-]*:$/.test(protocol) && protocol !== 'javascript:'
  return ['localhost', '127.0.0.1', '[::1]'].includes(hostname) && pathname.endsWith('/auth.html')
}

/** What can't be sent back to the app, as the address to send it to isn't trusted yet. */
export function checkAuthorize(policy: Policy, query: AuthorizeQuery) {
  const wrong = (message: string) => new Refusal(400, message, { error: 'invalid_request' })
  const { redirect_uri: redirectUri = '', code_challenge: challenge } = query
  if (query.client_id !== policy.clientId)
    throw wrong(`client_id must be ${policy.clientId} for ${policy.name}`)
  if (!isRegistered(redirectUri)) throw wrong('redirect_uri is not registered for this client')
  if (query.response_type !== 'code') throw wrong('response_type must be code')
  if (!challenge || query.code_challenge_method !== 'S256')
    throw wrong('A code_challenge with S256 is needed')
  return { redirectUri, challenge }
}
