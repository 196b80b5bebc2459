import type { FastifyRequest } from 'fastify'

import type { PlannedAnswer } from './answers.mts'
import { merge } from './merge.mts'
import type { ReceivedRequest } from './requests.mts'
import { tokenOf } from './tokens.mts'

/** Everything that one test, or one person at the browser, sees and changes. */
export interface Session {
  id: string
  state: Map<string, unknown>
  answers: PlannedAnswer[]
  requests: ReceivedRequest[]
  telemetry: unknown[]
  /** Life of new access tokens in seconds. */
  tokenLife: number
}

const mostSessions = 500
const sessions = new Map<string, Session>()
const chosen = new WeakMap<FastifyRequest, Session>()
const seeds = new Map<string, () => unknown>()

export function openSession(id: string): Session {
  const held = sessions.get(id)
  if (held) return held
  const session = { id, state: new Map(), answers: [], requests: [], telemetry: [], tokenLife: 3600 }
  sessions.set(id, session)
  const oldest = sessions.keys().next().value
  if (sessions.size > mostSessions && oldest) sessions.delete(oldest)
  return session
}

export const closeSession = (id: string) => sessions.delete(id)

const cookie = (request: FastifyRequest, name: string) =>
  new RegExp(`(?:^|; )${name}=([^;]+)`).exec(request.headers.cookie ?? '')?.[1]

/** By header, then by cookie, then the one in which the token was issued. */
export function sessionOf(request: FastifyRequest): Session {
  const known = chosen.get(request)
  if (known) return known
  const header = request.headers['x-sandbox-session']
  const id =
    (typeof header === 'string' && header) || cookie(request, 'sandbox-session') || tokenOf(request)?.session
  const session = openSession(id || 'default')
  chosen.set(request, session)
  return session
}

/**
 * Declares a named piece of state and returns its reader. Each session gets its own deep copy
 * of the seed when it first asks; handlers change that copy in place.
 */
export function defineState<T extends object>(name: string, seed: () => T) {
  if (seeds.has(name)) throw new Error(`The state "${name}" is defined twice`)
  seeds.set(name, seed)
  return (from: FastifyRequest | Session) =>
    readState('telemetry' in from ? from : sessionOf(from), name) as T
}

export const stateNames = () => [...seeds.keys()]

export function readState(session: Session, name: string): unknown {
  if (!session.state.has(name)) session.state.set(name, structuredClone(seeds.get(name)?.()))
  return session.state.get(name)
}

export function changeState(session: Session, name: string, patch: unknown) {
  session.state.set(name, merge(readState(session, name), patch))
}
