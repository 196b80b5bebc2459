import type { events } from '@/telemetry/events'
import { logErrorToAppInsights, logToAppInsights } from '@/telemetry/telemetry'

/** Records that a request has started and, should it end in an exception, that exception. Never fails. */
export const appInsightsApiLogger = async (
  eventKey: keyof typeof events,
  pendingResult: PromiseLike<unknown>,
  properties?: unknown,
) => {
  logToAppInsights(eventKey, properties)
  try {
    await pendingResult
  } catch (error) {
    if (error instanceof Error) logErrorToAppInsights(error, properties)
  }
}
