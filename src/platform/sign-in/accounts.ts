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
const tails = new Map<string, Promise<unknown>>()

/** One at a time: over all tabs in a browser, within the app elsewhere. */
export const alone = <T>(name: string, work: () => Promise<T>): Promise<T> => {
  const locks = (globalThis.navigator as { locks?: LockManager } | undefined)?.locks
  if (locks) return locks.request(name, work) as Promise<T>
  const run = (tails.get(name) ?? Promise.resolve()).then(work)
  tails.set(
    name,
    run.catch(() => undefined),
  )
  return run
}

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
      await storage.setItem(key, JSON.stringify(list))
    })

  return {
    key,
    read,
    isKnownToHoldOne: () => Boolean(lastCount),
    put: (account: HeldAccount) =>
      change((list) => [account, ...list.filter(({ identifier }) => identifier !== account.identifier)]),
    /** Leaves the list alone when the account was signed out meanwhile. */
    replace: async (account: HeldAccount) => {
      let isHeld = false
      await change((list) =>
        list.map((held) => {
          if (held.identifier !== account.identifier) return held
          isHeld = true
          return account
        }),
      )
      return isHeld
    },
    remove: (identifier: string) => change((list) => list.filter((held) => held.identifier !== identifier)),
  }
}
