type Fields = Record<string, unknown>
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Lays a patch over a value: records merge, everything else (lists, null) replaces.
 * A record laid over a list changes the entries with those indexes.
 */
export function merge(target: unknown, patch: unknown): unknown {
  if (!isRecord(patch)) return patch
  if (Array.isArray(target)) {
    const list: unknown[] = [...(target as unknown[])]
    for (const [index, value] of Object.entries(patch))
      list[Number(index)] = merge(list[Number(index)], value)
    return list
  }
  const merged: Fields = isRecord(target) ? { ...target } : {}
  for (const [key, value] of Object.entries(patch)) merged[key] = merge(merged[key], value)
  return merged
}
