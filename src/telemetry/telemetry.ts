import { config, isOn } from '@/platform/config'
import { device } from '@/platform/device'

import { createTelemetryClient, type TelemetryItem } from './client'
import { events, type EventKey } from './events'

/** Traces are for test builds: elsewhere not even their texts are made. */
export const isEnhanced = isOn(config.ENABLE_ENHANCED_LOGGING)

/** Marks every record of this app. */
export const applicationInsightsTag = isEnhanced ? 'VORNE_ENHANCED_LOGGING_APP' : 'VORNE_APP'

/** Long enough for the first screen to be drawn without competition. */
const afterFirstScreen = () => new Promise((resolve) => setTimeout(resolve, 3000))

export const appInsights = createTelemetryClient(async () => {
  await afterFirstScreen()
  const { createSender } = await import('./sender')
  return createSender()
})

const tagged = (text: string) => `${applicationInsightsTag}: ${text}`

const stamp = (item: TelemetryItem, values: Record<string, unknown>) => {
  if (!item.baseData) return undefined
  item.data = { ...item.data, ...values }
  return item.data
}

export const setTelemetryProperties = (
  item: TelemetryItem,
  platformName: string,
  sessionCorrelationId: string,
  principalCorrelationId: string,
) =>
  stamp(item, {
    ApplicationName: `VORNE: ${platformName}`,
    'x-qdx-correlation-session-id': sessionCorrelationId,
    'x-qdx-principal-correlation-id': principalCorrelationId,
  })

export const addTelemetryProperty = (item: TelemetryItem, correlationId: string) =>
  stamp(item, { 'x-qdx-correlation-id': correlationId })

let session: [sessionId: string, principalId: string] | undefined
let requestId: string | undefined

appInsights.addTelemetryInitializer((item) => {
  if (session) setTelemetryProperties(item, device.platformName, ...session)
  if (requestId) addTelemetryProperty(item, requestId)
})

/** From now on every record carries this session. */
export const setAppInsightsTelemetry = (sessionCorrelationId: string, principalCorrelationId: string) => {
  session = [sessionCorrelationId, principalCorrelationId]
}

/** From now on every record carries the id of this request. */
export const addCorrelationIdTelemetryProperty = (correlationId: string) => {
  requestId = correlationId
}

export const logToAppInsights = (key: EventKey, properties?: unknown) =>
  appInsights.trackEvent({ name: tagged(events[key]) }, { properties, versionNumber: device.appVersion })

/** Takes whatever was caught: an error, or the answer of a failed request. */
export const logErrorToAppInsights = (error: unknown, properties?: unknown) => {
  const { name, message, stack } = (typeof error === 'object' && error ? error : {}) as Partial<Error>
  appInsights.trackException(
    { exception: { name, message: tagged(message ?? (typeof error === 'string' ? error : '')), stack } },
    { properties, versionNumber: device.appVersion },
  )
}

/** A text that takes work to make is handed over as a function. */
export const logTraceToAppInsights = (message: string | (() => string)) => {
  if (!isEnhanced) return
  const text = typeof message === 'string' ? message : message()
  appInsights.trackTrace({ message: tagged(text), severityLevel: 1 })
}

export const trackPageView = async (name: string, data?: unknown) => {
  const deviceName = await device.name()
  appInsights.trackPageView({ name, uri: `${device.platformName}: ${deviceName}` }, { data })
}
