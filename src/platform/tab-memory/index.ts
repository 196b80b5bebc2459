/** A phone has no tabs that are loaded again: each start is a new one. */
const memory = new Map<string, string>()

export const tabMemory = {
  outlivesPages: false,
  startedAt: undefined as string | undefined,
  read: (key: string): string | null => memory.get(key) ?? null,
  write: (key: string, value: string | null) => {
    if (value === null) memory.delete(key)
    else memory.set(key, value)
  },
}
