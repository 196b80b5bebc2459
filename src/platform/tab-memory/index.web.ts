/** What this browser tab remembers until it is closed, also when its page is loaded again. */
export const tabMemory = {
  outlivesPages: true,
  /** The path that this page was loaded at. */
  startedAt: globalThis.location?.pathname,
  read: (key: string): string | null => {
    try {
      return sessionStorage.getItem(key)
    } catch {
      // A browser may forbid storage altogether.
      return null
    }
  },
  write: (key: string, value: string | null) => {
    try {
      if (value === null) sessionStorage.removeItem(key)
      else sessionStorage.setItem(key, value)
    } catch {
      // Then the page starts without it next time.
    }
  },
}
