/*
 * Plays an OpenID Connect identity provider with sign-in, account creation and password change
 * under /idp. The authorize route shows a page or, once somebody is signed in, redirects back to
 * the app with a code. The token route exchanges that code, or a refresh token, for new tokens.
 * What the code was issued for travels in the stored grant, so the token route takes session and
 * customer from there and not from its own request. A cookie remembers the e-mail address between
 * visits until logout clears it.
 */
import { createHash, randomUUID } from 'node:crypto'
import { createReadStream } from 'node:fs'
import type { FastifyReply, FastifyRequest } from 'fastify'

import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { openSession, sessionOf } from '../core/session.mts'
import { issueAccessToken, signingKey, signToken, type Grant } from '../core/tokens.mts'
import { accountByEmail, accounts, addAccount } from '../customers/customers.mts'
import { codes, refreshTokens } from '../sign-in/grants.mts'
import { changePasswordPage, createAccountPage, signedOutPage, signInPage } from '../sign-in/pages.mts'
import { checkAuthorize, findPolicy, type AuthorizeQuery } from '../sign-in/policies.mts'

type Form = Partial<
  Record<
    'email' | 'password' | 'newPassword' | 'confirmPassword' | 'firstName' | 'lastName' | 'person' | 'cancel',
    string
  >
>
interface Authorize {
  Params: { policy: string }
  Querystring: AuthorizeQuery
  Body: Form
}

const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`

const errorCodes = {
  cancelled: 'AADB2C90091: The user has cancelled entering self-asserted information.',
  expired: 'AADB2C90080: The provided grant has expired. Please re-authenticate and try again.',
}

/**
 * Adds the result to the app's redirect address and keeps parameters already there. Empty values
 * are left out, so a request without state gets none back. Callers run checkAuthorize first, since
 * new URL throws on a missing redirect_uri.
 */
function sendBack(reply: FastifyReply, query: AuthorizeQuery, result: Record<string, string>) {
  const address = new URL(query.redirect_uri ?? '')
  for (const [name, value] of Object.entries({ ...result, state: query.state }))
    if (value) address.searchParams.set(name, value)
  return reply.redirect(address.toString())
}

/** Who is still signed in at this service, though the app may have forgotten them. */
const rememberedEmail = (request: FastifyRequest) =>
  decodeURIComponent(/(?:^|; )sandbox-sso=([^;]+)/.exec(request.headers.cookie ?? '')?.[1] ?? '')

function grant(request: FastifyRequest<Authorize>, reply: FastifyReply, email: string) {
  const policy = findPolicy(request.params.policy)
  const { redirectUri, challenge } = checkAuthorize(policy, request.query)
  const account = accountByEmail(request, email)
  if (!account) throw notFound('The account')
  // Everything the token route must compare or repeat later is stored with the code: policy,
  // client, redirect address and challenge are checked there, and the nonce ends up in the claims.
  const code = codes.give({
    session: sessionOf(request).id,
    policy: policy.name,
    clientId: policy.clientId,
    customerId: account.customer.globalCustomerId,
    nonce: request.query.nonce,
    redirectUri,
    challenge,
  })
  // The address is encoded because a semicolon in it would end the cookie value; rememberedEmail
  // decodes it again. The path limits the cookie to the routes of this service.
  const cookie = `sandbox-sso=${encodeURIComponent(email)}; Path=/idp; HttpOnly; SameSite=Lax`
  return sendBack(reply.header('set-cookie', cookie), request.query, { code })
}

/**
 * Serves both the first visit and a failed form, which passes its error along.
 */
function showPage(request: FastifyRequest<Authorize>, reply: FastifyReply, error?: string) {
  const policy = findPolicy(request.params.policy)
  // Returns only the query string, so the link stays on the same path and keeps state, nonce and
  // challenge when the user switches between signing in and creating an account.
  const linkTo = (view?: string) => {
    const address = new URL(request.url, originOf(request))
    address.searchParams.delete('view')
    if (view) address.searchParams.set('view', view)
    return address.search
  }
  // A GET has no body, hence the optional access. After a failed form the typed address is filled
  // in again.
  const email = request.body?.email ?? (policy.changesPassword ? rememberedEmail(request) : undefined)
  const people = Object.values(accounts(request)).filter((account) => account.about && policy.serves(account))
  void reply.type('text/html').header('cache-control', 'no-store')
  if (policy.changesPassword) return reply.send(changePasswordPage({ error, email }))
  if (request.query.view === 'create')
    return reply.send(createAccountPage({ error, email, signInLink: linkTo() }))
  return reply.send(signInPage({ error, email, people, createLink: linkTo('create') }))
}

/** Does what the form asks for: the e-mail address that is now signed in, or what was wrong. */
function submit(request: FastifyRequest<Authorize>): { email: string } | { error: string } {
  const policy = findPolicy(request.params.policy)
  const {
    email = '',
    password,
    newPassword = '',
    confirmPassword,
    firstName,
    lastName,
    person,
  } = request.body
  // A person picked from the list takes precedence over a typed address.
  const account = accountByEmail(request, person ?? email)
  if (policy.changesPassword) {
    // An unknown address and a wrong password give the same message. The current password is
    // checked before the new one is looked at.
    if (!account || account.password !== password)
      return { error: 'Your email address or password is incorrect.' }
    if (newPassword.length < 8) return { error: 'The new password needs at least 8 characters.' }
    if (newPassword !== confirmPassword) return { error: 'The two new passwords are not the same.' }
    account.password = newPassword
    return { email }
  }
  if (request.query.view === 'create') {
    // Tested before the other fields, so a taken address is reported even when the form is
    // incomplete.
    if (account) return { error: 'There is an account with this email address already. Sign in instead.' }
    if (!email.includes('@') || !firstName || !lastName) return { error: 'Please fill in every field.' }
    if (newPassword.length < 8) return { error: 'The password needs at least 8 characters.' }
    const created = addAccount(request, email)
    Object.assign(created.customer, { firstName, lastName })
    // Password and isVarnel belong to the account, the names to the customer record inside it.
    Object.assign(created, { password: newPassword, isVarnel: policy.clientId === 'app-varnel' })
    return { email }
  }
  // The account must be one this policy serves, however it was chosen. The password is compared
  // only for a typed address.
  const isKnown = account && policy.serves(account) && (person || account.password === password)
  return isKnown ? { email: person ?? email } : { error: 'Your email address or password is incorrect.' }
}

/**
 * Returns undefined when the customer is no longer in the session the grant came from; both
 * callers turn that into invalid_grant.
 */
function tokens(request: FastifyRequest, held: Grant) {
  const session = openSession(held.session)
  const customer = accounts(session)[held.customerId]?.customer
  if (!customer) return undefined
  // JWT times count in seconds while Date.now gives milliseconds. With a tokenLife of 3600, a
  // token issued at 1000 expires at 4600.
  const now = Math.floor(Date.now() / 1000)
  // The customer id appears twice: as sub, and under a claim name that depends on the client.
  const claims = {
    iss: `${originOf(request)}/idp/${held.policy}/v2.0`,
    aud: held.clientId,
    sub: held.customerId,
    iat: now,
    nbf: now,
    exp: now + session.tokenLife,
    tfp: held.policy,
    nonce: held.nonce,
    given_name: customer.firstName,
    family_name: customer.lastName,
    emails: [customer.email.emailAddress],
    [held.clientId === 'app-varnel' ? 'extension_GlobalCustomerId' : 'globalCustomerId']: held.customerId,
  }
  // Access and ID token carry the same claims. Each call also stores the grant under a new refresh
  // token, so a client must keep the latest one.
  return {
    token_type: 'Bearer',
    access_token: issueAccessToken(held, claims, session.tokenLife),
    id_token: signToken(claims),
    refresh_token: refreshTokens.give(held),
    expires_in: session.tokenLife,
    scope: `openid offline_access ${held.clientId}`,
  }
}

export default defineRouter((app) => {
  app.get<{ Params: { weight: string } }>('/idp/fonts/:weight', (request, reply) => {
    // A weight other than these three finds nothing and is answered as not found.
    const file = { 400: '400Regular', 700: '700Bold', 800: '800ExtraBold' }[request.params.weight]
    if (!file) throw notFound('The font')
    const path = `@expo-google-fonts/nunito/${file}/Nunito_${file}.ttf`
    const font = createReadStream(new URL(import.meta.resolve(path)))
    return reply.type('font/ttf').header('cache-control', 'max-age=86400').send(font)
  })

  app.get<Authorize>('/idp/:policy/v2.0/.well-known/openid-configuration', (request) => {
    // Uses the policy's own name and not the spelling in the path, because the iss claim is built
    // from that name too and clients compare the two. Both also depend on the host of the request.
    const base = `${originOf(request)}/idp/${findPolicy(request.params.policy).name}`
    return {
      issuer: `${base}/v2.0`,
      authorization_endpoint: `${base}/oauth2/v2.0/authorize`,
      token_endpoint: `${base}/oauth2/v2.0/token`,
      end_session_endpoint: `${base}/oauth2/v2.0/logout`,
      jwks_uri: `${base}/discovery/v2.0/keys`,
      response_types_supported: ['code'],
      subject_types_supported: ['pairwise'],
      id_token_signing_alg_values_supported: ['RS256'],
    }
  })
  app.get('/idp/:policy/discovery/v2.0/keys', () => ({ keys: [signingKey] }))

  app.get<Authorize>('/idp/:policy/oauth2/v2.0/authorize', (request, reply) => {
    const policy = findPolicy(request.params.policy)
    checkAuthorize(policy, request.query)
    const remembered = accountByEmail(request, rememberedEmail(request))
    // Skips the page only if the remembered account is served by this policy. A prompt parameter
    // forces the page, and changing a password always needs the form.
    if (remembered && policy.serves(remembered) && !request.query.prompt && !policy.changesPassword)
      return grant(request, reply, remembered.customer.email.emailAddress)
    return showPage(request, reply)
  })
  app.post<Authorize>('/idp/:policy/oauth2/v2.0/authorize', (request, reply) => {
    checkAuthorize(findPolicy(request.params.policy), request.query)
    // Handled before submit, so cancelling works with an empty or invalid form and changes
    // nothing. The app receives the cancellation as an error on its redirect address.
    if (request.body.cancel)
      return sendBack(reply, request.query, {
        error: 'access_denied',
        error_description: `${errorCodes.cancelled}\r\nCorrelation ID: ${randomUUID()}`,
      })
    const result = submit(request)
    return 'email' in result ? grant(request, reply, result.email) : showPage(request, reply, result.error)
  })

  app.post<{ Params: { policy: string }; Body: Partial<Record<string, string>> | null }>(
    '/idp/:policy/oauth2/v2.0/token',
    (request, reply) => {
      const policy = findPolicy(request.params.policy).name
      const form = request.body ?? {}
      const refuse = (error: string, text: string) => reply.code(400).send({ error, error_description: text })
      if (form.grant_type === 'authorization_code') {
        const code = codes.take(form.code)
        // This is PKCE with S256: the app sent the hash as its challenge when it asked for the
        // code and now proves itself with the text behind it.
        const proof = createHash('sha256')
          .update(form.code_verifier ?? '')
          .digest('base64url')
        // The code has to come back through the policy, client and redirect address it was issued
        // for.
        if (
          !code ||
          code.policy !== policy ||
          code.clientId !== form.client_id ||
          code.redirectUri !== form.redirect_uri
        )
          return refuse(
            'invalid_grant',
            'AADB2C90085: The code is unknown, used or meant for another client.',
          )
        if (proof !== code.challenge)
          return refuse('invalid_grant', 'AADB2C90183: The code_verifier does not match.')
        // Challenge and redirect address have served their purpose; the rest is the grant that the
        // refresh token will carry.
        const { challenge: _, redirectUri: __, ...held } = code
        return tokens(request, held) ?? refuse('invalid_grant', errorCodes.expired)
      }
      if (form.grant_type !== 'refresh_token')
        return refuse('unsupported_grant_type', 'grant_type must be authorization_code or refresh_token')
      const held = refreshTokens.take(form.refresh_token)
      const isMeant = held && held.policy === policy && held.clientId === form.client_id
      // Refuses in both cases: when the token is unknown or meant for another client or policy,
      // and when tokens finds no customer.
      return (isMeant && tokens(request, held)) || refuse('invalid_grant', errorCodes.expired)
    },
  )

  app.get<{ Querystring: { post_logout_redirect_uri?: string } }>(
    '/idp/:policy/oauth2/v2.0/logout',
    (request, reply) => {
      // Name and path must match those of the cookie set at sign-in, or the browser would keep the
      // old one. Set before the branch, so it goes out with the redirect as well as with the page.
      void reply.header('set-cookie', 'sandbox-sso=; Path=/idp; Max-Age=0')
      const next = request.query.post_logout_redirect_uri
      // canParse comes first because new URL throws on bad input. A relative address doesn't parse
      // either and gets the signed-out page, as does one on another host.
      if (next && URL.canParse(next) && new URL(next).hostname === request.hostname)
        return reply.redirect(next)
      return reply.type('text/html').send(signedOutPage())
    },
  )
})
