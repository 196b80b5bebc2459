import { setTimeout as wait } from 'node:timers/promises'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'

import { merge } from './merge.mts'
import { sessionOf, type Session } from './session.mts'

/** How the next answers of a path differ from the ordinary one. */
export interface AnswerPlan {
  method?: string
  /** Path; "*" stands for any text. The query is compared only when the pattern has a "?". */
  path: string
  /** How many answers it changes: 1 when left out, 0 for all until it is removed. */
  times?: number
  /** Milliseconds to wait first. */
  delay?: number
  /** Wait until POST /sandbox/answers/release. */
  hold?: boolean
  /** Close the connection without an answer. */
  drop?: boolean
  status?: number
  headers?: Record<string, string>
  body?: unknown
  /** Laid over the ordinary answer's body. */
  merge?: unknown
  /** Carry the request out first, then give this answer instead of the real one. */
  afterwards?: boolean
}

export interface PlannedAnswer {
  plan: AnswerPlan
  pattern: RegExp
  left: number
  released: Promise<void>
  release: () => void
}

export function planAnswer(plan: AnswerPlan): PlannedAnswer {
  const pattern = new RegExp(
    `^${plan.path
      .split('*')
      .map((part) => RegExp.escape(part))
      .join('.*')}$`,
  )
  const { promise, resolve } = Promise.withResolvers<void>()
  return { plan, pattern, left: plan.times ?? 1, released: promise, release: resolve }
}

function takeAnswer(request: FastifyRequest) {
  const { answers } = sessionOf(request)
  const [path = ''] = request.url.split('?')
  const found = answers.find(
    ({ plan, pattern }) =>
      (!plan.method || plan.method.toUpperCase() === request.method) &&
      pattern.test(plan.path.includes('?') ? request.url : path),
  )
  if (found && found.left > 0 && --found.left === 0) answers.splice(answers.indexOf(found), 1)
  return found
}

function replace(reply: FastifyReply, answer: AnswerPlan) {
  if (answer.drop) {
    reply.hijack()
    reply.raw.destroy()
    return true
  }
  if (answer.status === undefined && answer.body === undefined) return false
  void reply.code(answer.status ?? 200).headers(answer.headers ?? {})
  return true
}

/** Held answers keep their connection: they must be remembered so that "release" reaches them. */
const held = new Map<string, Set<PlannedAnswer>>()

/** Also those whose request is still on its way: a slow machine may bring it after its release. */
export function releaseAnswers({ id, answers }: Session) {
  for (const answer of [...answers, ...(held.get(id) ?? [])]) answer.release()
  held.delete(id)
}

async function pause(request: FastifyRequest, answer: PlannedAnswer) {
  if (answer.plan.delay) await wait(answer.plan.delay)
  if (!answer.plan.hold) return
  const { id } = sessionOf(request)
  held.set(id, (held.get(id) ?? new Set()).add(answer))
  await answer.released
}

export function changeAnswers(app: FastifyInstance) {
  const planned = new WeakMap<FastifyRequest, AnswerPlan>()
  app.addHook('preValidation', async (request, reply) => {
    if (request.url.startsWith('/sandbox')) return
    const answer = takeAnswer(request)
    if (!answer) return
    await pause(request, answer)
    const { plan } = answer
    if (plan.merge !== undefined || plan.afterwards) planned.set(request, plan)
    else if (replace(reply, plan) && !plan.drop) return reply.send(plan.body)
  })
  app.addHook('onSend', async (request, reply, payload) => {
    const answer = planned.get(request)
    if (!answer) return payload
    if (answer.afterwards && replace(reply, answer)) {
      if (answer.drop) return undefined
      void reply.type('application/json')
      return answer.body === undefined ? '' : JSON.stringify(answer.body)
    }
    if (answer.merge === undefined || typeof payload !== 'string') return payload
    return JSON.stringify(merge(payload ? JSON.parse(payload) : {}, answer.merge))
  })
}
