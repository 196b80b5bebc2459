import { scrub, scrubText } from './scrub'

/** One record as the telemetry service's client takes it. */
export type TelemetryItem = {
  name: string
  time: string
  baseType: string
  baseData?: object
  data?: Record<string, unknown>
}

/** The service's own client, which batches, retries and delivers. */
export type TelemetrySender = {
  track: (item: TelemetryItem) => void
  setUser: (id: string) => void
  clearUser: () => void
}

type Properties = Record<string, unknown>
type Initializer = (item: TelemetryItem) => unknown

const present = (properties: Properties = {}) =>
  Object.fromEntries(Object.entries(properties).filter(([, value]) => value !== undefined))

/**
 * Takes records from the first moment on and hands them over once the service's client is there. That
 * client is heavy, so `load` brings it when the first screen is drawn.
 */
export const createTelemetryClient = (load: () => Promise<TelemetrySender>) => {
  const initializers: Initializer[] = []
  let waiting: ((sender: TelemetrySender) => void)[] = []
  let sender: TelemetrySender | undefined
  let loading = false

  const start = () => {
    if (loading) return
    loading = true
    load().then(
      (loaded) => {
        sender = loaded
        for (const send of waiting) send(loaded)
        waiting = []
      },
      () => {
        // Offline, most likely: the next record tries again.
        loading = false
        waiting = waiting.slice(-200)
      },
    )
  }

  const run = (send: (sender: TelemetrySender) => void) => {
    if (sender) {
      send(sender)
      return
    }
    waiting.push(send)
    start()
  }

  const track = (kind: string, baseType: string, baseData: object, properties?: Properties) => {
    const item: TelemetryItem = {
      name: `Microsoft.ApplicationInsights.{0}.${kind}`,
      time: new Date().toISOString(),
      baseType,
      baseData,
      data: Object.fromEntries(
        Object.entries(present(properties)).map(([key, value]) => [key, scrub(value)]),
      ),
    }
    for (const initialize of initializers) initialize(item)
    run((to) => to.track(item))
  }

  return {
    addTelemetryInitializer: (initialize: Initializer) => void initializers.push(initialize),
    trackEvent: ({ name }: { name: string }, properties?: Properties) =>
      track('Event', 'EventData', { name }, properties),
    trackException: (
      { exception: { name, message, stack } }: { exception: Partial<Error> },
      properties?: Properties,
    ) => {
      const details = {
        typeName: name ?? 'Error',
        message: scrubText(message ?? ''),
        stack: stack && scrubText(stack),
        hasFullStack: !!stack,
      }
      track('Exception', 'ExceptionData', { ver: '4.0', exceptions: [details] }, properties)
    },
    trackTrace: ({ message, severityLevel }: { message: string; severityLevel: number }) =>
      track('Message', 'MessageData', { message: scrubText(message), severityLevel }),
    trackPageView: ({ name, uri }: { name: string; uri: string }, properties?: Properties) =>
      track('Pageview', 'PageviewData', { name, uri: scrubText(uri) }, properties),
    setAuthenticatedUserContext: (id?: string) => run((to) => (id ? to.setUser(id) : to.clearUser())),
    clearAuthenticatedUserContext: () => run((to) => to.clearUser()),
  }
}
