/** @jest-environment node */
import { configureStore } from '@reduxjs/toolkit'
import { setupListeners } from '@reduxjs/toolkit/query'

import { reducers } from '@/app/reducers'
import type { AppDispatch } from '@/app/store'
import { setAppActive, setAppBackgrounded } from '@/store/global-slice'
import { listenerMiddleware } from '@/store/listener'

import { api } from './api'
import { answerWith, type Reply } from './fake-server'
import { readFailedAgain } from './read-again'

jest.mock('@/telemetry/telemetry')

const { endpoints } = api.injectEndpoints({
  endpoints: (build) => ({
    getList: build.query<string, void>({ query: () => 'api/v1/list' }),
    getOther: build.query<string, void>({ query: () => 'api/v1/other' }),
    askOnce: build.query<string, void>({
      extraOptions: { isAskedOnce: true },
      query: () => 'api/v1/list',
    }),
  }),
})
const fails = { status: 500 }
const old = { body: '"old"' }
const seconds = (number: number) => jest.advanceTimersByTimeAsync(number * 1000)

/** Somebody looks at a list whose answers these are. */
const show = async (...answers: Reply[]) => {
  jest.useFakeTimers()
  const sent = answerWith({ 'GET list': answers, 'GET other': { body: '"other"' } })
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ serializableCheck: false }).prepend(listenerMiddleware.middleware).concat(api.middleware),
  })
  const dispatch = store.dispatch as AppDispatch
  readFailedAgain()
  const list = dispatch(endpoints.getList.initiate())
  await list
  return {
    dispatch,
    list,
    tries: () => sent.filter(({ line }) => line === 'GET list').length,
    shown: () => endpoints.getList.select()(store.getState()),
    readOther: () => dispatch(endpoints.getOther.initiate(undefined, { forceRefetch: true })),
  }
}

afterEach(() => {
  listenerMiddleware.clearListeners()
  jest.useRealTimers()
})

test('a list that can’t be read anew is read until it can be, ever more rarely', async () => {
  const { list, tries, shown } = await show(old, fails, fails, fails, { body: '"new"' })
  await list.refetch()
  expect(shown().data).toBe('old')
  await seconds(2)
  expect(tries()).toBe(3)
  await seconds(3)
  expect(tries()).toBe(3)
  await seconds(10)
  expect(shown().data).toBe('new')
  await seconds(600)
  expect(tries()).toBe(5)
})

test('nothing is asked while nobody looks, nor for what is gone', async () => {
  const { dispatch, list, tries } = await show(old, fails, { status: 404 })
  await list.refetch()
  dispatch(setAppBackgrounded())
  await seconds(30)
  dispatch(setAppActive())
  list.unsubscribe()
  await seconds(30)
  expect(tries()).toBe(2)
  void dispatch(endpoints.getList.initiate())
  await seconds(600)
  expect(tries()).toBe(3)
})

test.each<[string, Reply, times: number]>([
  ['the server fails', fails, 2],
  ['the sign-in has ended', { status: 401 }, 2],
  ['there is too much to do', { status: 429 }, 2],
  ['there is none', { status: 404 }, 1],
  ['it is refused', { status: 422 }, 1],
  ['it can’t be read', { body: '<h1>Sorry</h1>' }, 1],
])(
  'a list that doesn’t arrive because %s is asked for as often as that can help',
  async (_, answer, times) => {
    const never = await show(answer, old)
    await seconds(600)
    expect(never.tries()).toBe(times)
    const anew = await show(old, answer, old)
    await anew.list.refetch()
    await seconds(600)
    expect(anew.tries()).toBe(1 + times)
  },
)

test('what nothing on the screen waits for is asked for once', async () => {
  const { dispatch, tries } = await show(old, fails, fails)
  void dispatch(endpoints.askOnce.initiate())
  await seconds(600)
  expect(tries()).toBe(2)
})

test('its failure stays on the screen while it is read again, until somebody asks for it', async () => {
  const { list, shown } = await show(fails)
  let answer = (_: Response) => {}
  jest
    .mocked(fetch)
    .mockClear()
    .mockReturnValue(new Promise((resolve) => (answer = resolve)))
  await seconds(2)
  expect(shown().isError).toBe(true)
  void list.refetch()
  expect(shown().isLoading).toBe(true)
  answer(Response.json('new'))
  await seconds(0)
  expect(shown().data).toBe('new')
  expect(fetch).toHaveBeenCalledTimes(1)
})

test('a reconnection and the first answer to anything end a long pause, but not for a list that fails alone', async () => {
  const { dispatch, tries, readOther } = await show(...Array<Reply>(20).fill(fails))
  await seconds(70)
  const before = tries()
  await readOther()
  await seconds(0)
  expect(tries()).toBe(before + 1)
  await readOther()
  await seconds(5)
  expect(tries()).toBe(before + 1)
  setupListeners(dispatch, (_, { onOffline, onOnline }) => {
    dispatch(onOffline())
    dispatch(onOnline())
    return () => undefined
  })
  await seconds(0)
  expect(tries()).toBe(before + 2)
})
