import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'

import type { SecureStorage } from './types'

const storageKey = () => {
  const held = SecureStore.getItem('storage.key')
  if (held) return held
  const made = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
  SecureStore.setItem('storage.key', made, {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  })
  return made
}

export const createSecureStorage = (id: string): SecureStorage => {
  let opened: ReturnType<typeof createMMKV> | undefined
  const open = () => (opened ??= createMMKV({ id, encryptionKey: storageKey(), encryptionType: 'AES-256' }))
  const unsaved = new Map<string, string | null>()
  let isRefused = false
  const write = (key: string, value: string | null) => {
    try {
      if (value === null) open().remove(key)
      else if (isRefused) throw new Error('There is no storage')
      else open().set(key, value)
      unsaved.delete(key)
    } catch {
      unsaved.set(key, value)
    }
    return Promise.resolve()
  }
  return {
    getItem: (key) => {
      const held = unsaved.get(key)
      if (held !== undefined) return Promise.resolve(held)
      try {
        return Promise.resolve(open().getString(key) ?? null)
      } catch {
        // What can't be read now must not be overwritten either.
        isRefused = true
        return Promise.resolve(null)
      }
    },
    setItem: write,
    removeItem: (key) => write(key, null),
    clearAll: () => {
      unsaved.clear()
      try {
        open().trim()
        open().clearAll()
      } catch {
        // Nothing could be read, so there is nothing to clear.
      }
      return Promise.resolve()
    },
  }
}
