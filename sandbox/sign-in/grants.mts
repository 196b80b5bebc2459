/*
 * Holds authorization codes and refresh tokens in memory, in two separate stores, each value under
 * a random key. Every value belongs to a session, and forgetSignIns clears both stores for one
 * session while leaving the others' alone.
 */
import { randomBytes } from 'node:crypto'

import type { Grant } from '../core/tokens.mts'

/** Codes and refresh tokens work once: taking one removes it. */
function oneUse<T extends Grant>() {
  const held = new Map<string, T>()
  return {
    give(value: T) {
      const key = randomBytes(24).toString('base64url')
      held.set(key, value)
      return key
    },
    take(key = '') {
      const value = held.get(key)
      held.delete(key)
      return value
    },
    forget(session: string) {
      // A Map may lose entries while it is being looped over.
      for (const [key, value] of held) if (value.session === session) held.delete(key)
    },
  }
}

export interface CodeGrant extends Grant {
  redirectUri: string
  challenge: string
}

export const codes = oneUse<CodeGrant>()
export const refreshTokens = oneUse<Grant>()

export function forgetSignIns(session: string) {
  codes.forget(session)
  refreshTokens.forget(session)
}
