/*
 * Collects telemetry in the caller's session and keeps only the newest items, up to a fixed
 * number. It also accepts correlation sessions without storing them and reports the minimum app
 * version held in the session state.
 */
import { Refusal } from '../core/refusal.mts'
import { body, defineRouter, text } from '../core/router.mts'
import { defineState, sessionOf } from '../core/session.mts'

const mostKept = 5000
const version = defineState('version', () => ({ minimumVersion: '5.0.0' }))

/** One item, a list, or one item a line; a closing page sends it as plain text. */
function readItems(sent: unknown): unknown[] {
  if (typeof sent !== 'string') return [sent].flat()
  try {
    // Two items on two lines aren't valid JSON as a whole, so parsing fails here and the catch
    // reads them line by line.
    return [JSON.parse(sent) as unknown].flat()
  } catch {
    return sent
      .trim()
      .split('\n')
      .map((line) => JSON.parse(line) as unknown)
  }
}

export default defineRouter((app) => {
  app.post('/telemetry/v2/track', (request) => {
    const { telemetry } = sessionOf(request)
    let items: unknown[]
    try {
      items = readItems(request.body)
    } catch {
      throw new Refusal(400, 'The telemetry could not be read')
    }
    telemetry.push(...items)
    // Drops the oldest first: 5003 items lose 3. Below the limit the count is negative, which
    // splice treats as 0.
    telemetry.splice(0, telemetry.length - mostKept)
    return { itemsReceived: items.length, itemsAccepted: items.length, errors: [] }
  })
  app.post('/api/v1/analytics/correlation-session', body({ origin: text }), (_request, reply) =>
    reply.code(201).send(),
  )
  app.get('/api/v1/diagnostics/mobile-minimum-version', (request) => version(request))
})
