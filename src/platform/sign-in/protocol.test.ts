import { refresh } from './protocol'
import { SignInUnavailableError } from './types'

const discovery = Response.json({ token_endpoint: 'https://idp/token' })
const refusal = (error: string, error_description = '') =>
  Response.json({ error, error_description }, { status: 400 })
const page = (status: number) => new Response('<h1>Bad gateway</h1>', { status })

/** Each case has an authority of its own: what one describes itself as is remembered. */
const accountOf = (name: string) => ({
  identifier: '7-signin',
  claims: { sub: '7', globalCustomerId: '42', given_name: 'Hannah' },
  accessToken: 'old',
  refreshToken: 'token',
  expiresAt: 0,
  authority: `https://idp/${name}`,
})
const renew = (name: string, described: Response, answer?: Response | Error | 'silence') => {
  const answers = [described, answer]
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const next = answers.shift()
    if (next instanceof Response) return next.clone()
    return next === 'silence' ? new Promise(() => undefined) : Promise.reject(next as Error)
  })
  return refresh({ clientId: 'app', scopes: [] }, accountOf(name))
}

test.each<[string, Response]>([
  ['a grant that ended', refusal('invalid_grant', 'AADB2C90080: The provided grant has expired')],
  ['a customer who must act', refusal('interaction_required')],
  ['a grant that was revoked', refusal('access_denied', 'AADB2C90129: The grant has been revoked')],
])('%s is a refusal', async (name, answer) => {
  const error: unknown = await renew(name, discovery, answer).catch((thrown: unknown) => thrown)
  expect(error).toBeInstanceOf(Error)
  expect(error).not.toBeInstanceOf(SignInUnavailableError)
})

test.each<[string, Response, (Response | Error)?]>([
  ['no connection in a browser', discovery, new TypeError('Failed to fetch')],
  ['no connection on a phone', discovery, new Error('The network request failed')],
  ['a gateway without a service', discovery, page(502)],
  ['a busy service', discovery, refusal('temporarily_unavailable')],
  ['an answer without tokens', discovery, Response.json({})],
  ['a missing description', page(503)],
  ['an empty description', Response.json({})],
])('%s says nothing about the grant', async (...answers) => {
  await expect(renew(...answers)).rejects.toBeInstanceOf(SignInUnavailableError)
})

test.each([
  ['names nobody', { sub: '7', given_name: 'Anna' }, 'Anna'],
  ['is missing', undefined, 'Hannah'],
])('a renewed id token that %s leaves the account whose it is', async (name, claims, firstName) => {
  const tokens = {
    access_token: 'new',
    ...(claims && { id_token: `.${btoa(JSON.stringify(claims))}.` }),
  }
  const before = accountOf(name)
  expect(await renew(name, discovery, Response.json(tokens))).toMatchObject({
    ...before,
    accessToken: 'new',
    expiresAt: expect.any(Number) as number,
    claims: { ...before.claims, given_name: firstName },
  })
})

test('a service that says nothing is unavailable after a minute', async () => {
  jest.useFakeTimers()
  const failure = renew('silent', discovery, 'silence').catch((error: unknown) => error)
  await jest.advanceTimersByTimeAsync(60_000)
  jest.useRealTimers()
  expect(await failure).toBeInstanceOf(SignInUnavailableError)
})
