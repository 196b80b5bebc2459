/*
 * Issues tokens, trades a token and a card number for a device session id, and checks that id when
 * a payment comes. Both sets belong to the process, not to a session, and a check removes nothing,
 * so an id can serve again.
 */
import { randomBytes } from 'node:crypto'

import { Refusal } from '../core/refusal.mts'
import { signToken } from '../core/tokens.mts'

const mostKept = 5000
const tokens = new Set<string>()
const collected = new Set<string>()

/**
 * A Set keeps the order of insertion, so its first value is the oldest. At 5000 that one makes
 * room for the newcomer.
 */
const remember = (kept: Set<string>, value: string) => {
  const [oldest] = kept
  if (kept.size >= mostKept && oldest) kept.delete(oldest)
  kept.add(value)
  return value
}

export const issueCollectionToken = () =>
  remember(tokens, signToken({ jti: randomBytes(8).toString('hex'), iss: 'device-data' }))

export const collectDeviceData = (token = '', cardNumber = '') => {
  if (!tokens.has(token) || !/^\d{6,19}$/.test(cardNumber))
    throw new Refusal(400, 'The device data can’t be collected')
  return { ddcSessionId: remember(collected, `0_${randomBytes(16).toString('hex')}`), status: true }
}

export const requireDeviceData = ({ ddcSessionId }: { ddcSessionId?: unknown }) => {
  if (typeof ddcSessionId !== 'string' || !collected.has(ddcSessionId))
    throw new Refusal(400, 'ddcData holds no collected session')
}
