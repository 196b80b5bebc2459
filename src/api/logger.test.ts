import { configureStore } from '@reduxjs/toolkit'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { api } from './api'
import { appInsightsApiLogger } from './logger'

jest.mock('@/telemetry/telemetry', () => ({
  ...jest.requireActual<object>('@/telemetry/telemetry'),
  logErrorToAppInsights: jest.fn(),
}))

const failingApi = api.injectEndpoints({
  endpoints: (build) => ({
    refused: build.query<void, void>({
      queryFn: () => ({ error: { status: 500, data: 'down' } }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('PRODUCT_API_QUERY_STARTED', queryFulfilled),
    }),
    broken: build.query<void, void>({
      queryFn: () => {
        throw new TypeError('no prices')
      },
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('PRODUCT_API_QUERY_STARTED', queryFulfilled),
    }),
  }),
})

test('an exception in an endpoint is recorded, an error answer is not', async () => {
  const store = configureStore({
    reducer: { api: api.reducer },
    middleware: (defaults) => defaults().concat(api.middleware),
  })
  jest.spyOn(console, 'error').mockImplementation()
  await store.dispatch(failingApi.endpoints.refused.initiate())
  await store.dispatch(failingApi.endpoints.broken.initiate())
  expect(jest.mocked(logErrorToAppInsights).mock.calls.map(([error]) => error)).toEqual([
    expect.objectContaining({ name: 'TypeError', message: 'no prices' }),
  ])
})
