/*
 * Tests the server as a whole by injecting requests, so no port is opened. One server is shared by
 * all tests except that of the built app, which makes its own. State, planned answers, logs and
 * telemetry belong to a session, so the tests that use them pick session names of their own and
 * don't disturb each other. The caller helper sends that name along with each request.
 */
import assert from 'node:assert/strict'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, describe, test } from 'node:test'

import { makeServer } from './core/server.mts'

const app = await makeServer()
after(() => app.close())

/**
 * The first refusal leaves this header out and expects 401; the other cases send it to get past
 * that check.
 */
const key = { 'ocp-apim-subscription-key': 'any' }
const version = '/api/v1/diagnostics/mobile-minimum-version'

/** A caller with a session of its own. */
function caller(session: string) {
  const headers = { ...key, 'x-sandbox-session': session }
  return {
    get: (url: string) => app.inject({ url, headers }),
    post: (url: string, payload?: object) => app.inject({ method: 'POST', url, headers, payload }),
    patch: (url: string, payload: object) => app.inject({ method: 'PATCH', url, headers, payload }),
  }
}

describe('refusals', () => {
  // Each case has one thing wrong, so that its status can't come from another check. The
  // unreadable JSON is sent as a string, which inject doesn't label, hence the content type given
  // by hand.
  const cases = [
    { title: 'no gateway key', url: version, status: 401 },
    { title: 'an unknown token', url: version, headers: { ...key, authorization: 'Bearer x' }, status: 401 },
    { title: 'an unknown path', url: '/api/v1/nowhere', headers: key, status: 404 },
    { title: 'a wrong method', method: 'DELETE' as const, url: version, headers: key, status: 405 },
    {
      title: 'a body of the wrong shape',
      method: 'POST' as const,
      url: '/api/v1/customers',
      headers: key,
      payload: { email: 5 },
      status: 400,
    },
    {
      title: 'unreadable JSON',
      method: 'POST' as const,
      url: '/api/v1/customers',
      headers: { ...key, 'content-type': 'application/json' },
      payload: '{',
      status: 400,
    },
    {
      title: 'a customer’s data without a token',
      url: '/api/v1/customers/me/payment-cards',
      headers: key,
      status: 401,
    },
  ]
  // Title and status are taken off here; what remains is exactly the request for inject.
  for (const { title, status, ...request } of cases)
    test(`${title}: ${status}`, async () => {
      const answer = await app.inject(request)
      assert.equal(answer.statusCode, status)
      // The error body must repeat the status of the response.
      assert.equal(answer.json<{ status: number }>().status, status)
    })
})

describe('sessions and state', () => {
  test('a change is seen in its own session only, until the reset', async () => {
    // The second session changes nothing. It shows that the first one's change doesn't leak.
    const [one, other] = [caller('state-1'), caller('state-2')]
    await one.patch('/sandbox/state/version', { minimumVersion: '9.0.0' })
    assert.deepEqual((await one.get(version)).json(), { minimumVersion: '9.0.0' })
    assert.deepEqual((await other.get(version)).json(), { minimumVersion: '5.0.0' })
    await one.post('/sandbox/reset')
    assert.deepEqual((await one.get(version)).json(), { minimumVersion: '5.0.0' })
  })

  test('the cookie names the session, and its page leads to no other site', async () => {
    // inject doesn't follow redirects, so the location can be read from the answer itself.
    const inside = await app.inject('/sandbox/session/me?next=/shop')
    assert.equal(inside.headers.location, '/shop')
    // Only the part before the first semicolon is the name and value that a browser sends back;
    // the rest are attributes.
    const cookie = String(inside.headers['set-cookie']).split(';')[0]
    const state = '/sandbox/state/version'
    await app.inject({ method: 'PATCH', url: state, headers: { cookie }, payload: { minimumVersion: '7' } })
    // Written with the cookie and read with the header: both must lead to the session "me".
    assert.deepEqual((await caller('me').get(state)).json(), { minimumVersion: '7' })
    // Three ways to point at another host. Browsers read the backslash in the second as a slash,
    // which makes it the same as the first.
    for (const next of ['//elsewhere.example', '/\\elsewhere.example', 'https://elsewhere.example'])
      assert.equal(
        (await app.inject({ url: '/sandbox/session/me', query: { next } })).headers.location,
        undefined,
      )
  })
})

describe('planned answers', () => {
  test('change only as many answers as asked', async () => {
    const { get, post } = caller('plan')
    // Both plans match the version path and each counts for one answer, as no times is given. The
    // first match in the list wins, so the first request uses up the 503, the second gets the
    // merged body and the third is ordinary.
    await post('/sandbox/answers', { path: '/api/v1/*', status: 503, body: { title: 'Busy' } })
    await post('/sandbox/answers', { path: version, merge: { extra: true } })
    // The awaits in the array run one after another, which fixes which request meets which plan.
    const answers = [await get(version), await get(version), await get(version)]
    assert.deepEqual(
      answers.map(({ statusCode }) => statusCode),
      [503, 200, 200],
    )
    assert.deepEqual(answers[1]?.json(), { minimumVersion: '5.0.0', extra: true })
    assert.deepEqual(answers[2]?.json(), { minimumVersion: '5.0.0' })
  })

  test('“afterwards” carries the request out and still fails', async () => {
    const { get, post } = caller('afterwards')
    await post('/sandbox/answers', { path: '/api/v1/customers', status: 500, afterwards: true })
    assert.equal((await post('/api/v1/customers', { email: 'new@example.com' })).statusCode, 500)
    // The caller was told 500, yet the account exists: the request was carried out before its
    // answer was replaced.
    assert.match((await get('/sandbox/state/accounts')).body, /new@example\.com/)
  })

  test('a held answer waits for its release', async () => {
    const { get, post } = caller('hold')
    await post('/sandbox/answers', { path: version, hold: true })
    let isAnswered = false
    // Not awaited here, since this answer can't come before the release further down.
    const pending = get(version).then(() => (isAnswered = true))
    // A full round trip, to give the held request time to arrive. Without it the check below could
    // pass simply because nothing had happened yet.
    await get('/sandbox/state')
    assert.equal(isAnswered, false)
    await post('/sandbox/answers/release')
    await pending

    // A request that arrives after the release isn't held any more.
    await post('/sandbox/answers', { path: version, hold: true, status: 503 })
    // No request has taken this plan yet. The release settles its promise but leaves it in the
    // list, so the next request still gets the 503, only without waiting.
    await post('/sandbox/answers/release')
    assert.equal((await get(version)).statusCode, 503)
  })
})

test('the request log holds what was sent, without its secrets', async () => {
  const { get, post } = caller('log')
  await post('/api/v1/customers', { email: 'log@example.com', password: 'Hush-hush1' })
  // The password is searched for in the raw text of the log, so it would be found under any field.
  const log = await get('/sandbox/requests')
  assert.doesNotMatch(log.body, /Hush-hush1/)
  const [entry] = log.json<{ path: string; status: number; body: { email: string } }[]>()
  assert.deepEqual(
    [entry?.path, entry?.status, entry?.body.email],
    ['/api/v1/customers', 201, 'log@example.com'],
  )
})

test('the built app answers at every address but those of files that are missing', async () => {
  const dist = mkdtempSync(join(tmpdir(), 'app-'))
  // The folder holds the start page alone, so any other file address is missing.
  writeFileSync(join(dist, 'index.html'), 'the app')
  const server = await makeServer({ dist })
  const statusOf = async (url: string) => (await server.inject(url)).statusCode
  // The last address has a dot in it but is a search, so a dot alone must not make an address
  // count as a file. The url is passed as the message to show which one failed.
  for (const url of ['/', '/basket', '/shop/search/1.5kg']) assert.equal(await statusOf(url), 200, url)
  for (const url of ['/gone.ico', '/assets/gone.png', '/_expo/static/js/web/gone.js'])
    assert.equal(await statusOf(url), 404, url)
  // The server is closed before its folder is deleted.
  await server.close()
  rmSync(dist, { recursive: true })
})

test('telemetry is taken as a list, or as one item a line', async () => {
  const { get, post } = caller('telemetry')
  await post('/telemetry/v2/track', [{ name: 'one' }, { name: 'two' }])
  // These headers are written out because the caller has no way to set a content type. The gateway
  // key is left out too.
  const headers = { 'x-sandbox-session': 'telemetry', 'content-type': 'text/plain' }
  await app.inject({
    method: 'POST',
    url: '/telemetry/v2/track',
    headers,
    payload: '{"name":"three"}\n{"name":"four"}',
  })
  // Both forms must end up in one list, in the order they were sent: two items from the array,
  // then one for each line of text.
  const items = (await get('/sandbox/telemetry')).json<{ name: string }[]>()
  assert.deepEqual(
    items.map(({ name }) => name),
    ['one', 'two', 'three', 'four'],
  )
})
