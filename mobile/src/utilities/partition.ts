/** Cuts a list into groups of `size`; the last one holds the rest. */
export function partition<T>(list: readonly T[], size: number): T[][] {
  const groups: T[][] = []
  for (let start = 0; start < list.length; start += Math.max(size, 1))
    groups.push(list.slice(start, start + Math.max(size, 1)))
  return groups
}
