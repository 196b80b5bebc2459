import { alone } from '@/platform/lock'
import { createSecureStorage } from '@/platform/storage'

import type { SignInAccount } from './types'

export type HeldAccount = SignInAccount & {
  accessToken: string
  expiresAt: number
  refreshToken?: string
  /** A refresh token belongs to the policy that gave it. */
  authority: string
}

const storage = createSecureStorage('sign-in')

const parse = (text: string | null): HeldAccount[] => {
  try {
    const list: unknown = JSON.parse(text ?? '[]')
    return Array.isArray(list) ? (list as HeldAccount[]) : []
  } catch {
    return []
  }
}

/** The accounts signed in with one client id. */
export const createAccountList = (clientId: string) => {
  const key = `accounts.${clientId}`
  /** How many there were when last looked, for callers that can't wait. */
  let lastCount: number | undefined

  const read = async () => {
    const list = parse(await storage.getItem(key))
    lastCount = list.length
    return list
  }
  const change = (edit: (list: HeldAccount[]) => HeldAccount[]) =>
    alone(key, async () => {
      const list = edit(await read())
      lastCount = list.length
      // Even a full storage lets an entry go, so that signing out never fails for want of room.
      if (list.length) await storage.setItem(key, JSON.stringify(list))
      else await storage.removeItem(key)
    })

  return {
    key,
    read,
    isKnownToHoldOne: () => Boolean(lastCount),
    /** One customer at a time: anybody else is signed out, and it tells whether there was somebody. */
    put: async (account: HeldAccount) => {
      let hasEndedOther = false
      await change((list) => {
        const own = list.filter(({ claims }) => claims.sub === account.claims.sub)
        hasEndedOther = own.length < list.length
        // A new password ends what was granted before. Only where it brings nothing to renew, that is still of use.
        const older = account.refreshToken ? [] : own
        return [account, ...older.filter(({ identifier }) => identifier !== account.identifier)]
      })
      return hasEndedOther
    },
    /** Leaves the list alone when the account was signed out meanwhile, or has got another grant. */
    replace: async (before: HeldAccount, account: HeldAccount) => {
      let isHeld = false
      await change((list) =>
        list.map((held) => {
          if (held.refreshToken !== before.refreshToken) return held
          isHeld = true
          return account
        }),
      )
      return isHeld
    },
    remove: (identifier: string) => change((list) => list.filter((held) => held.identifier !== identifier)),
  }
}
