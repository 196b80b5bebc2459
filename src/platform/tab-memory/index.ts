/** A phone has no tabs that are loaded again: each start is a new one. */
export const tabMemory = {
  read: (_key: string): string | null => null,
  write: (_key: string, _value: string | null) => undefined,
}
