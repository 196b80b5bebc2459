/** @jest-environment node */
import { api } from './api'
import { answerWith, type Reply } from './fake-server'
import { testStore } from './test-store'

jest.mock('@/telemetry/telemetry')

const { getList, makeEntry } = api.injectEndpoints({
  endpoints: (build) => ({
    getList: build.query<unknown, void>({ query: () => 'api/v1/list' }),
    makeEntry: build.mutation<unknown, void>({ query: () => ({ url: 'api/v1/list', method: 'POST' }) }),
  }),
}).endpoints

const page = '<h1>Sorry</h1>'
const ask = async (answer: Reply) => {
  answerWith({ 'GET list': answer, 'POST list': answer })
  const { dispatch } = testStore()
  return [await dispatch(getList.initiate()), await dispatch(makeEntry.initiate())] as const
}

test.each([
  ['a gateway’s page', 502, page],
  ['a refusal in words', 422, 'ItemsUnavailable'],
  ['a refusal without any', 404, ''],
])('%s keeps its status', async (_, status, body) => {
  for (const { error } of await ask({ status, body })) {
    expect(error).toEqual({ status, data: body || null })
  }
})

test('a change that was made is a success in whatever words, a list that can’t be read a failure', async () => {
  const [list, change] = await ask({ status: 201, body: page })
  expect(list.error).toMatchObject({ status: 'PARSING_ERROR' })
  expect(change).toEqual({ data: null })
})

test('an answer that breaks off is lost to whoever reads it', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const broken = new ReadableStream({ start: (body) => body.error(new TypeError('network error')) })
    return new Response(broken, { status: 200 })
  })
  const { dispatch } = testStore()
  expect((await dispatch(getList.initiate())).error).toMatchObject({ status: 'FETCH_ERROR' })
  expect((await dispatch(makeEntry.initiate())).error).toBeUndefined()
})

test('nobody waits for an answer for more than a minute', async () => {
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    async (request) =>
      new Promise((_resolve, reject) => {
        const { signal } = request as Request
        signal.addEventListener('abort', () => reject(signal.reason as Error))
      }),
  )
  const answer = testStore().dispatch(getList.initiate())
  await jest.advanceTimersByTimeAsync(60_000)
  jest.useRealTimers()
  expect((await answer).error).toMatchObject({ status: 'TIMEOUT_ERROR' })
})
