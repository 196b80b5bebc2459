const partsOf = (version: string) => version.match(/\d+|\D/g) ?? []

/**
 * Below zero when `a` is the older version. Runs of digits compare as numbers, anything else letter by
 * letter; where one version is the beginning of the other, the shorter one is older.
 */
export const compareVersions = (a: string, b: string) => {
  const [partsOfA, partsOfB] = [partsOf(a), partsOf(b)]
  for (const [i, part] of partsOfA.entries()) {
    const other = partsOfB[i]
    if (other === undefined) return 1
    const inNumbers = Number(part) - Number(other)
    const difference = Number.isNaN(inNumbers)
      ? part.localeCompare(other, 'en', { sensitivity: 'base' })
      : inNumbers
    if (difference) return difference
  }
  return partsOfA.length - partsOfB.length
}
