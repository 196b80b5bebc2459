import type { events } from '@/telemetry/events'
import { logErrorToAppInsights, logToAppInsights } from '@/telemetry/telemetry'

/** What was thrown, if anything was. An error answer of the server is none: it has a status and a body. */
const exceptionOf = (failure: unknown) => {
  // The request layer wraps what an endpoint threw.
  const error: unknown =
    typeof failure === 'object' && failure && 'error' in failure ? failure.error : failure
  return typeof error === 'object' && error && 'stack' in error ? error : undefined
}

/** Records that a request has started and, should it end in an exception, that exception. Never fails. */
export const appInsightsApiLogger = async (
  eventKey: keyof typeof events,
  pendingResult: PromiseLike<unknown>,
  properties?: unknown,
) => {
  logToAppInsights(eventKey, properties)
  try {
    await pendingResult
  } catch (failure) {
    const exception = exceptionOf(failure)
    if (exception) logErrorToAppInsights(exception, properties)
  }
}

/** Records the start of an endpoint's request, with whatever its argument may tell: `onQueryStarted: records(…)`. */
export const records =
  <Argument>(eventKey: keyof typeof events, propertiesOf?: (argument: Argument) => unknown) =>
  (argument: Argument, { queryFulfilled }: { queryFulfilled: PromiseLike<unknown> }) =>
    appInsightsApiLogger(eventKey, queryFulfilled, propertiesOf?.(argument))
