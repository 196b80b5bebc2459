/**
 * An encrypted key-value store that makes and keeps its own key. Its operations never fail: what can't be
 * stored is held in memory until the app ends.
 */
export type SecureStorage = {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
  clearAll: () => Promise<void>
}
