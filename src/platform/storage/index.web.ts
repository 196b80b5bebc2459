import { quietTime } from '../quiet-time'
import type { SecureStorage } from './types'

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer }
type Vault = { database: IDBDatabase; key: CryptoKey }

const keyEntry = '#key'
const openingLimit = 4000

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error ?? new Error('The storage refused'))
  })

/**
 * Asks in a transaction of its own, and is done once that is through: a full disk may refuse it at the very end. It is
 * committed at once, since Safari keeps the open ones of a page that was left, and every other page waits for them.
 */
const ask = <T>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  requestOf: (entries: IDBObjectStore) => IDBRequest,
) =>
  new Promise<T>((resolve, reject) => {
    const transaction = database.transaction('entries', mode)
    const request = requestOf(transaction.objectStore('entries'))
    transaction.oncomplete = () => resolve(request.result as T)
    transaction.onabort = () => reject(transaction.error ?? new Error('The storage refused'))
    transaction.commit()
  })

const openVault = async (id: string): Promise<Vault> => {
  const request = indexedDB.open(id, 1)
  request.onupgradeneeded = () => request.result.createObjectStore('entries')
  const database = await answerOf(request)
  const findKey = () => ask<CryptoKey | undefined>(database, 'readonly', (entries) => entries.get(keyEntry))
  const makeKey = async () => {
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ])
    // Of two tabs opened together, the second is refused, and takes the first one's.
    await ask(database, 'readwrite', (entries) => entries.add(fresh, keyEntry)).catch(() => undefined)
    return findKey()
  }
  const key = (await findKey()) ?? (await makeKey())
  if (!key) throw new Error('The storage refused')
  return { database, key }
}

const inTime = async <T>(work: Promise<T>) => {
  let isOver = false
  const limit = quietTime(openingLimit, () => !isOver).then((): never => {
    throw new Error('The storage did not answer')
  })
  try {
    return await Promise.race([work, limit])
  } finally {
    isOver = true
  }
}

const utf8 = new TextEncoder()
/** The entry's name is sealed in, so that one entry can't be passed off as another. */
const cipher = (key: string, iv: Uint8Array<ArrayBuffer>) => ({
  name: 'AES-GCM',
  iv,
  additionalData: utf8.encode(key),
})

export const createSecureStorage = (id: string): SecureStorage => {
  let vault: Promise<Vault> | undefined
  let isRefused = false
  let queue: Promise<unknown> = Promise.resolve()
  const unsaved = new Map<string, string | null>()

  /** One after the other. A browser may drop an idle connection, so a failed piece of work gets a second try. */
  const inTurn = <T>(work: (vault: Vault) => Promise<T>, isRemoval = false): Promise<T> => {
    const attempt = async () => work(await (vault ??= inTime(openVault(id))))
    const run = queue.then(async () => {
      if (isRefused && !isRemoval) throw new Error('There is no storage')
      try {
        return await attempt()
      } catch {
        vault = undefined
        return attempt()
      }
    })
    queue = run.catch(() => undefined)
    return run
  }

  const write = async (key: string, value: string | null) => {
    unsaved.set(key, value)
    try {
      await inTurn(async (opened) => {
        const iv = crypto.getRandomValues(new Uint8Array(12))
        const sealed: Sealed | null =
          value === null
            ? null
            : { iv, data: await crypto.subtle.encrypt(cipher(key, iv), opened.key, utf8.encode(value)) }
        await ask(opened.database, 'readwrite', (entries) =>
          sealed ? entries.put(sealed, key) : entries.delete(key),
        )
      }, value === null)
      if (unsaved.get(key) === value) unsaved.delete(key)
    } catch {
      // The value stays in memory, and the entry stays as it was saved before.
    }
  }

  return {
    getItem: async (key) => {
      const held = unsaved.get(key)
      if (held !== undefined) return held
      try {
        return await inTurn(async (opened) => {
          const sealed = await ask<Sealed | undefined>(opened.database, 'readonly', (entries) =>
            entries.get(key),
          )
          if (!sealed) return null
          try {
            return new TextDecoder().decode(
              await crypto.subtle.decrypt(cipher(key, sealed.iv), opened.key, sealed.data),
            )
          } catch {
            return null // Damaged: as good as absent.
          }
        })
      } catch {
        // What can't be read now must not be overwritten either.
        isRefused = true
        return null
      }
    },
    setItem: write,
    removeItem: (key) => write(key, null),
    clearAll: async () => {
      unsaved.clear()
      await inTurn(async ({ database }) => {
        await ask(database, 'readwrite', (entries) => {
          entries.delete(IDBKeyRange.upperBound(keyEntry, true))
          return entries.delete(IDBKeyRange.lowerBound(keyEntry, true))
        })
      }, true).catch(() => undefined)
    },
  }
}
