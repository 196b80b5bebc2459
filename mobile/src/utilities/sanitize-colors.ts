type ColourTable = Record<string, Record<string, { value: string }>>

/** Replaces each reference such as `{c.brand.base}` by the colour it names, in place. */
export function sanitizeColors<T extends ColourTable>(table: T): T {
  for (const group of Object.values(table)) {
    for (const leaf of Object.values(group)) {
      if (leaf.value.includes('#')) continue
      const [, groupName = '', leafName = ''] = leaf.value.replace('{', '').replace('}', '').split('.')
      const target = table[groupName]?.[leafName]
      if (!target) throw new Error(`No colour is called ${leaf.value}`)
      leaf.value = target.value
    }
  }
  return table
}
