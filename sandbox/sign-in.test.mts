/*
 * Drives the sign-in pages and the token endpoint through one in-process server, with no network
 * port needed. A submitted form leads to a code in the redirect address, redeem trades that code
 * or a refresh token for tokens, and me shows whether an access token is accepted. The helpers
 * don't check success themselves, so that the tests can look at refusals too.
 */
import assert from 'node:assert/strict'
import { createHash, randomBytes } from 'node:crypto'
import { after, describe, test } from 'node:test'

import { makeServer } from './core/server.mts'
import { demoPassword } from './customers/accounts.mts'

const app = await makeServer()
after(() => app.close())

const redirect = 'http://localhost:4000/auth.html'
const base = '/idp/b2c_1a_signinsignup/oauth2/v2.0'
const formType = { 'content-type': 'application/x-www-form-urlencoded' }
const form = (fields: Record<string, string>) => new URLSearchParams(fields).toString()

interface Tokens {
  access_token: string
  refresh_token: string
  id_token: string
  error?: string
  error_description?: string
}

/** A browser that opens the sign-in page and sends its form. */
async function submit(fields: Record<string, string>, more: Record<string, string> = {}) {
  // A fresh verifier for each visit; only its SHA-256 hash goes along with the form. The verifier
  // itself is returned, because redeeming the code needs it.
  const verifier = randomBytes(32).toString('base64url')
  const query = {
    client_id: 'app-main',
    redirect_uri: redirect,
    response_type: 'code',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    state: 'kept',
    ...more,
  }
  const answer = await app.inject({
    method: 'POST',
    url: `${base}/authorize`,
    query,
    headers: formType,
    payload: form(fields),
  })
  // Without a location header the server showed a page instead of redirecting, and back stays
  // undefined. The tests tell the two outcomes apart by this.
  const back = answer.headers.location ? new URL(String(answer.headers.location)) : undefined
  return { answer, back, verifier, code: back?.searchParams.get('code') ?? '' }
}

/**
 * Sends client and redirect address with every grant, and puts the HTTP status beside the fields
 * of the JSON answer. A refusal therefore has error filled in and no usable tokens, whatever the
 * type says.
 */
const redeem = async (fields: Record<string, string>) => {
  const payload = form({ client_id: 'app-main', redirect_uri: redirect, ...fields })
  const answer = await app.inject({ method: 'POST', url: `${base}/token`, headers: formType, payload })
  return { status: answer.statusCode, ...answer.json<Tokens>() }
}

const hannah = { email: 'hannah.whitcombe@example.com', password: demoPassword }

async function signIn() {
  const { code, verifier } = await submit(hannah)
  return redeem({ grant_type: 'authorization_code', code, code_verifier: verifier })
}

const me = (token: string) =>
  app.inject({
    url: '/api/v1/customers/me',
    headers: { 'ocp-apim-subscription-key': 'any', authorization: `Bearer ${token}` },
  })

describe('signing in', () => {
  test('leads back with a code, which gives tokens for the customer once', async () => {
    const { back, code, verifier } = await submit(hannah)
    assert.equal(back?.searchParams.get('state'), 'kept')
    const grant = { grant_type: 'authorization_code', code, code_verifier: verifier }
    const tokens = await redeem(grant)
    assert.equal((await me(tokens.access_token)).json<{ firstName: string }>().firstName, 'Hannah')
    // The very same grant a second time: the first redemption used up the code, though verifier
    // and address still fit.
    assert.equal((await redeem(grant)).error, 'invalid_grant')
  })

  test('refuses another verifier than the one the code was made for', async () => {
    // The code is fresh and unused, so the verifier is the only thing that can be refused.
    const { code } = await submit(hannah)
    const wrong = await redeem({ grant_type: 'authorization_code', code, code_verifier: 'another' })
    assert.deepEqual([wrong.status, wrong.error], [400, 'invalid_grant'])
  })

  test('shows the page again for a wrong password', async () => {
    const { answer, back } = await submit({ ...hannah, password: 'wrong' })
    assert.equal(back, undefined)
    assert.match(answer.body, /role="alert"/)
  })

  test('tells the app that the customer cancelled', async () => {
    const { back } = await submit({ cancel: '1' })
    assert.match(back?.searchParams.get('error_description') ?? '', /^AADB2C90091/)
  })

  test('sends nobody to an address that isn’t registered', async () => {
    // A web address on another host, and a scheme that would run as script. The form itself is
    // right in both cases, so the 400 comes from the address alone.
    for (const address of ['https://elsewhere.example/auth.html', 'javascript:alert(1)'])
      assert.equal((await submit(hannah, { redirect_uri: address })).answer.statusCode, 400)
  })
})

test('an expired token is refused; the refresh token renews it once', async () => {
  const first = await signIn()
  // Ends the access token without waiting for its time to run out. The refresh token must outlive
  // this, as the renewal below shows.
  await app.inject({ method: 'POST', url: '/sandbox/tokens/expire' })
  assert.equal((await me(first.access_token)).statusCode, 401)
  const renewal = { grant_type: 'refresh_token', refresh_token: first.refresh_token }
  const second = await redeem(renewal)
  assert.equal((await me(second.access_token)).statusCode, 200)
  // The first renewal used up the refresh token, so repeating it fails.
  assert.match((await redeem(renewal)).error_description ?? '', /^AADB2C90080/)
})
