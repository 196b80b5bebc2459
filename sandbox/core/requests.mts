import { createHash } from 'node:crypto'
import type { FastifyInstance, FastifyRequest } from 'fastify'

import { sessionOf } from './session.mts'

export interface ReceivedRequest {
  at: string
  method: string
  /** Path with its query. */
  path: string
  headers: Record<string, string>
  body?: unknown
  status?: number
}

const mostKept = 2000
const secretHeaders = new Set(['authorization', 'cookie'])
const secretFields =
  /^(password.*|newPassword|accessToken|access_token|refresh_token|id_token|code|code_verifier|cardNumber|cvv|cvc|securityCode)$/i

/** Lets a reader tell two secrets apart without seeing either. */
const fingerprint = (text: string) => `#${createHash('sha256').update(text).digest('hex').slice(0, 8)}`

const withoutSecrets = (key: string, value: unknown) => {
  if (value instanceof File) return { file: value.name, type: value.type, size: value.size }
  return typeof value === 'string' && secretFields.test(key) ? fingerprint(value) : value
}

const readableHeaders = (request: FastifyRequest) =>
  Object.fromEntries(
    Object.entries(request.headers).map(([name, value]) => {
      const text = String(value)
      return [name, secretHeaders.has(name) ? fingerprint(text) : text]
    }),
  )

const isOurs = (url: string) => /^\/(api|bank|cms|cdn|3ds|paypal|idp|web)\//.test(url)

/** The device-data page is told the card's number in its address. */
const readablePath = (url: string) =>
  url.replace(/([?&]pan=)([^&]+)/g, (_, key: string, pan: string) => key + fingerprint(pan))

export function recordRequests(app: FastifyInstance) {
  const records = new WeakMap<FastifyRequest, ReceivedRequest>()
  app.addHook('onRequest', async (request) => {
    if (request.method === 'OPTIONS' || !isOurs(request.url)) return
    const { method, url } = request
    const path = readablePath(url)
    const record = { at: new Date().toISOString(), method, path, headers: readableHeaders(request) }
    records.set(request, record)
    const { requests } = sessionOf(request)
    requests.push(record)
    if (requests.length > mostKept) requests.shift()
  })
  app.addHook('preValidation', async (request) => {
    const record = records.get(request)
    // A copy: handlers may change what they were sent.
    if (record && request.body !== undefined && request.body !== null)
      record.body = JSON.parse(JSON.stringify(request.body, withoutSecrets))
  })
  app.addHook('onResponse', async (request, reply) => {
    const record = records.get(request)
    if (record) record.status = reply.statusCode
  })
}
