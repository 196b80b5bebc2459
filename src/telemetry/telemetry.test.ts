import { device } from '@/platform/device'

import type { TelemetryItem } from './client'
import { apiEvents, events } from './events'

const sent: TelemetryItem[] = []
const users: (string | undefined)[] = []

/** The module as it starts in a build with these settings. */
const start = (settings: Record<string, string> = {}) => {
  jest.resetModules()
  sent.length = users.length = 0
  jest.doMock('@/platform/config', () => ({
    config: { ENABLE_ENHANCED_LOGGING: 'false', ...settings },
    isOn: (value: string) => value === 'true',
  }))
  jest.doMock('./sender', () => ({
    createSender: () => ({
      track: (item: TelemetryItem) => sent.push(item),
      setUser: (id: string) => users.push(id),
      clearUser: () => users.push(undefined),
    }),
  }))
  return require('./telemetry') as typeof import('./telemetry')
}

const delivered = async () => {
  await jest.advanceTimersByTimeAsync(10_000)
  return sent
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('no two events share a name', () => {
  expect(new Set(Object.values(apiEvents)).size).toBe(Object.keys(apiEvents).length)
  expect(events).toEqual(apiEvents)
})

test('records from before the first screen arrive in order, with the ids of their own moment', async () => {
  const telemetry = start()
  telemetry.logToAppInsights('BASKET_ADD_ITEM_API_QUERY_STARTED')
  telemetry.setAppInsightsTelemetry('session-1', 'principal')
  telemetry.addCorrelationIdTelemetryProperty('request-1')
  telemetry.logToAppInsights('PRODUCT_API_QUERY_STARTED', { baseProductId: 'P1' })
  telemetry.setAppInsightsTelemetry('session-2', 'principal')
  telemetry.addCorrelationIdTelemetryProperty('request-2')
  telemetry.logToAppInsights('PRODUCT_API_QUERY_STARTED')
  expect(sent).toHaveLength(0)

  const [first, second, third] = await delivered()
  expect(first?.baseData).toEqual({ name: 'VORNE_APP: Basket add item API query started' })
  expect(Object.keys(first?.data ?? {})).toEqual(['versionNumber'])
  expect(second?.data).toMatchObject({
    properties: { baseProductId: 'P1' },
    ApplicationName: 'VORNE: WEB',
    'x-qdx-correlation-session-id': 'session-1',
    'x-qdx-correlation-id': 'request-1',
  })
  expect(third?.data).toMatchObject({
    'x-qdx-correlation-session-id': 'session-2',
    'x-qdx-correlation-id': 'request-2',
  })
})

test('an exception keeps its name; whatever else was caught is recorded too', async () => {
  const telemetry = start()
  telemetry.logErrorToAppInsights(new TypeError('no token for anna@mail.example'))
  telemetry.logErrorToAppInsights({ status: 500, data: {} }, { description: 'refresh' })
  telemetry.logErrorToAppInsights(undefined)
  const [error, answer, nothing] = await delivered()
  expect(error?.baseData).toMatchObject({
    exceptions: [{ typeName: 'TypeError', message: 'VORNE_APP: no token for [removed]' }],
  })
  expect(answer?.baseData).toMatchObject({ exceptions: [{ message: 'VORNE_APP: ' }] })
  expect(answer?.data).toMatchObject({ properties: { description: 'refresh' } })
  expect(nothing?.baseData).toMatchObject({ exceptions: [{ message: 'VORNE_APP: ' }] })
})

test.each([
  ['true', 'VORNE_ENHANCED_LOGGING_APP', 1],
  ['TRUE', 'VORNE_APP', 0],
  ['1', 'VORNE_APP', 0],
])('enhanced logging %s marks records with %s', async (ENABLE_ENHANCED_LOGGING, tag, traces) => {
  const telemetry = start({ ENABLE_ENHANCED_LOGGING })
  const makeText = jest.fn(() => 'step 2')
  telemetry.logTraceToAppInsights(makeText)
  expect(makeText).toHaveBeenCalledTimes(traces)
  expect(telemetry.applicationInsightsTag).toBe(tag)
  expect(await delivered()).toHaveLength(traces)
})

test('a page view names the platform and the device; a signed-out user is forgotten', async () => {
  const telemetry = start()
  await telemetry.trackPageView('HomeScreen')
  telemetry.appInsights.setAuthenticatedUserContext('c1')
  telemetry.appInsights.setAuthenticatedUserContext(undefined)
  const [view] = await delivered()
  expect(view?.baseData).toMatchObject({ name: 'HomeScreen', uri: `WEB: ${await device.name()}` })
  expect(users).toEqual(['c1', undefined])
})
