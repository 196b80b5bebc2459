import { alone } from '@/platform/lock'
import type { SecureStorage } from '@/platform/storage/types'

/** Each slice as text, as the persistence hands it over. */
type Slices = Record<string, string>

const parse = (text: string | null): Slices | undefined => {
  try {
    const record: unknown = JSON.parse(text ?? 'null')
    return typeof record === 'object' && record ? (record as Slices) : undefined
  } catch {
    return undefined
  }
}

const versionOf = (record: Slices | undefined) =>
  (parse(record?._persist ?? null) as { version?: number } | undefined)?.version ?? -1

/**
 * The persisted record in a storage that several tabs may share. A tab writes only the slices that it changed
 * itself: what another tab has saved meanwhile stays. Once a tab of a later release has saved, those of this one
 * save no more: they would spoil a record that has another shape.
 */
export const createPersistedRecord = (storage: SecureStorage) => {
  let known: Slices = {}
  return {
    getItem: async (key: string) => {
      const text = await storage.getItem(key)
      known = parse(text) ?? {}
      return text
    },
    setItem: (key: string, text: string) =>
      alone(`record.${key}`, async () => {
        const own = parse(text) ?? {}
        const stored = parse(await storage.getItem(key))
        if (versionOf(stored) > versionOf(own)) return
        const changed = Object.entries(own).filter(([slice, value]) => value !== known[slice])
        known = own
        await storage.setItem(
          key,
          stored && versionOf(stored) === versionOf(own)
            ? JSON.stringify({ ...own, ...stored, ...Object.fromEntries(changed) })
            : text,
        )
      }),
    removeItem: (key: string) => alone(`record.${key}`, () => storage.removeItem(key)),
  }
}
