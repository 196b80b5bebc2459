import type { FastifyInstance, FastifyRequest } from 'fastify'

import { problem } from './refusal.mts'
import { defineState } from './session.mts'
import { signToken } from './tokens.mts'

type Fields = Record<string, unknown>
/** `type` is that of a body that isn't JSON. */
interface Answer {
  status: number
  body?: unknown
  type?: string
}
interface Asked {
  /** Such as "GET /api/v1/basket/1/summary". */
  what: string
  request: FastifyRequest
}
type Change = (answer: Answer, asked: Asked) => Answer

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const isEmpty = (value: unknown) =>
  value === '' || (typeof value === 'object' && value !== null && Object.keys(value).length === 0)

/** Of these the app is told that there is nothing by an empty list. */
const toldByEmpty = /\/(addresses|search|closest)$/
const hasNothing = ({ status, body }: Answer, { what }: Asked) =>
  what.startsWith('GET') &&
  !toldByEmpty.test(what) &&
  (status === 200
    ? isEmpty(body) || (isRecord(body) && Object.values(body).every(isEmpty))
    : status === 404 && what.endsWith('/image'))

/** Changes each field that holds an empty list or record, but for the lists that every basket has. */
const changeEmpty = (value: unknown, what: string, instead?: null): unknown => {
  if (Array.isArray(value)) return value.map((entry) => changeEmpty(entry, what, instead))
  if (!isRecord(value)) return value
  const stays = (name: string) => what.endsWith('/summary') && /^(items|discounts)$/.test(name)
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      field !== '' && isEmpty(field) && !stays(name) ? instead : changeEmpty(field, what, instead),
    ]),
  )
}

/** Refusals that the app is promised to know by their status and JSON. */
const isPromised = ({ status, body }: Answer, { what }: Asked) =>
  status === 401 ||
  what.includes(' /idp/') ||
  body === 'ItemsUnavailable' ||
  what.endsWith('/create-ecomm-customer') ||
  (status === 404 && what.endsWith('/vip-account')) ||
  (status === 422 && what.endsWith('/weight'))
const detailOf = ({ body }: Answer) =>
  isRecord(body) && typeof body.detail === 'string' ? body.detail : 'It went wrong'

/** Only the status of these answers means something. */
const isUnread = /^POST .*\/(pets|orders|register-for-vip|request-account-deletion)$/

const isOfGone = ({ status, body }: Answer) =>
  status === 404 && isRecord(body) && /^The (basket|checkout) was/.test(String(body.detail))

/** Of registrations and baskets, by their ids. */
const ownStores = defineState('ownStores', () => ({}) as Record<string, unknown>)

/** Ways in which another server may answer that keeps the same promises. */
const habits = {
  /** What there is none of yet isn't found. */
  'none-404': (answer, asked) =>
    hasNothing(answer, asked) ? { status: 404, body: problem(404, 'There is none') } : answer,
  'none-204': (answer, asked) => (hasNothing(answer, asked) ? { status: 204 } : answer),
  /** Empty lists and records are left out. */
  absent: (answer, { what }) => ({ ...answer, body: changeEmpty(answer.body, what) }),
  null: (answer, { what }) => ({ ...answer, body: changeEmpty(answer.body, what, null) }),
  /** Ids of products are numbers. */
  numbers: (answer) => {
    if (!answer.body) return answer
    const text = JSON.stringify(answer.body).replace(/(?<="(?:p|baseP)roductId":)"([1-9]\d*)"/g, '$1')
    return { ...answer, body: JSON.parse(text) as unknown }
  },
  /** A card that is refused isn't an error. */
  failed: (answer) =>
    isRecord(answer.body) && answer.body.errorCode === 'PaymentRefused'
      ? { status: 200, body: { status: 'Failed', paymentId: crypto.randomUUID() } }
      : answer,
  /** Refusals have a status of their own nowhere, and no codes. */
  blunt: (answer, asked) =>
    answer.status < 400 ||
    answer.status >= 500 ||
    isPromised(answer, asked) ||
    (answer.status === 404 && asked.what.startsWith('GET'))
      ? answer
      : { status: 400, body: problem(400, detailOf(answer)) },
  /** A basket or checkout that there is no longer isn't unknown. */
  'gone-410': (answer) => (isOfGone(answer) ? { status: 410, body: problem(410, detailOf(answer)) } : answer),
  /** Only what is read is JSON. */
  text: (answer, asked) => {
    if (answer.status >= 500)
      return { ...answer, type: 'text/html', body: `<html><h1>${answer.status}</h1></html>` }
    if (answer.status >= 400 && !isPromised(answer, asked))
      return { ...answer, type: 'text/plain', body: detailOf(answer) }
    return isUnread.test(asked.what) && isEmpty(answer.body ?? '')
      ? { ...answer, type: 'text/plain', body: 'Done' }
      : answer
  },
  /**
   * A registration and a basket keep the store that was chosen for themselves, an order's number isn't its id, and a
   * renewed token doesn't say whose it is.
   */
  apart: (answer, { what, request }) => {
    const { body } = answer
    const stores = ownStores(request)
    const [, basketId = '', part] = /\/basket\/([^/]+)\/(\S+)$/.exec(what) ?? []
    if (part === 'delivery-preference') stores[basketId] = (request.body as Fields).clickAndCollectStoreId
    if (!isRecord(body)) return answer
    if (part === 'summary') return { ...answer, body: { ...body, clickAndCollectStoreId: stores[basketId] } }
    if (typeof body.orderNumber === 'string')
      return { ...answer, body: { ...body, orderNumber: `TW-${body.orderNumber}` } }
    if (what.endsWith('/registrations/details') && request.headers.authorization) {
      const id = String(body.globalCustomerId)
      const preferredPetCareCentreId = (stores[id] ??= body.preferredPetCareCentreId)
      return { ...answer, body: { ...body, preferredPetCareCentreId } }
    }
    if ((request.body as Fields | undefined)?.grant_type === 'refresh_token' && answer.status === 200) {
      const text = Buffer.from(String(body.id_token).split('.')[1] ?? '', 'base64url').toString()
      const { globalCustomerId: _, extension_GlobalCustomerId: __, ...claims } = JSON.parse(text) as Fields
      return { ...answer, body: { ...body, id_token: signToken(claims) } }
    }
    return answer
  },
} satisfies Record<string, Change>

/** Other ways to go on after an order. The shop asks for them where it closes a basket. */
const afterOrders = ['ordered-kept', 'one-basket'] as const

export type Habit = keyof typeof habits | (typeof afterOrders)[number]

const changes = Object.entries(habits) as [Habit, Change][]
const names = [...(Object.keys(habits) as Habit[]), ...afterOrders]
const asked = (process.env.HABITS ?? '').split(/[\s,]+/).filter(Boolean)
const unknown = asked.filter((name) => !names.some((known) => known === name))
if (unknown.length) throw new Error(`HABITS has ${unknown.join(', ')}, but there are ${names.join(', ')}`)

const taken = defineState(
  'habits',
  () => Object.fromEntries(names.map((name) => [name, asked.includes(name)])) as Record<Habit, boolean>,
)

export const hasHabit = (request: FastifyRequest, name: Habit) => taken(request)[name]

export function takeHabits(app: FastifyInstance) {
  app.addHook('onSend', async (request, reply, payload) => {
    if (!/^\/(api|idp)\//.test(request.url) || (payload && typeof payload !== 'string')) return payload
    const what = `${request.method} ${request.url.split('?')[0]}`
    const isText = String(reply.getHeader('content-type')).startsWith('text/')
    const before: Answer = {
      status: reply.statusCode,
      body: payload && !isText ? JSON.parse(payload as string) : payload,
    }
    let answer = before
    for (const [name, change] of changes)
      if (hasHabit(request, name)) answer = change(answer, { what, request })
    if (answer === before) return payload
    void reply.code(answer.status)
    if (answer.type) void reply.type(answer.type)
    const { body, type } = answer
    if (typeof body === 'string' && (type || isText)) return body
    return body === undefined ? null : JSON.stringify(body)
  })
}
