/** @jest-environment node */
import { configureStore } from '@reduxjs/toolkit'

import { reducers } from '@/app/reducers'
import type { AppDispatch } from '@/app/store'
import { setAppActive, setAppBackgrounded } from '@/store/global-slice'
import { listenerMiddleware } from '@/store/listener'

import { api } from './api'
import { answerWith, type Reply } from './fake-server'
import { readStaleAgain } from './read-again'

jest.mock('@/telemetry/telemetry')

const { endpoints } = api.injectEndpoints({
  endpoints: (build) => ({ getList: build.query<string, void>({ query: () => 'api/v1/list' }) }),
})
const fails = { status: 500 }
const seconds = (number: number) => jest.advanceTimersByTimeAsync(number * 1000)

/** Somebody looks at a list whose answers these are, and a change has it read anew. */
const show = async (...answers: Reply[]) => {
  jest.useFakeTimers()
  const sent = answerWith({ 'GET list': [{ body: '"old"' }, ...answers] })
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ serializableCheck: false }).prepend(listenerMiddleware.middleware).concat(api.middleware),
  })
  const dispatch = store.dispatch as AppDispatch
  readStaleAgain()
  const list = dispatch(endpoints.getList.initiate())
  await list
  await list.refetch()
  return { sent, dispatch, list, shown: () => endpoints.getList.select()(store.getState()).data }
}

afterEach(() => {
  listenerMiddleware.clearListeners()
  jest.useRealTimers()
})

test('a list that can’t be read anew is read until it can be, ever more rarely', async () => {
  const { sent, shown } = await show(fails, fails, fails, { body: '"new"' })
  expect(shown()).toBe('old')
  await seconds(2)
  expect(sent).toHaveLength(3)
  await seconds(3)
  expect(sent).toHaveLength(3)
  await seconds(10)
  expect(shown()).toBe('new')
  await seconds(600)
  expect(sent).toHaveLength(5)
})

test('nothing is asked while nobody looks, nor for what is gone', async () => {
  const { sent, dispatch, list } = await show(fails, { status: 404 })
  dispatch(setAppBackgrounded())
  await seconds(30)
  dispatch(setAppActive())
  list.unsubscribe()
  await seconds(30)
  expect(sent).toHaveLength(2)
  void dispatch(endpoints.getList.initiate())
  await seconds(600)
  expect(sent).toHaveLength(3)
})
