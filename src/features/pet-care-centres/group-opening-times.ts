import type { OpeningTime } from '@/api/contract/pet-care-centres'

/** Folds days that follow each other with the same hours into one row, such as "Monday - Friday". */
export const groupOpeningTimes = (openingTimes: readonly OpeningTime[] = []): OpeningTime[] => {
  const groups: OpeningTime[][] = []
  for (const row of openingTimes) {
    const group = groups.at(-1)
    const [first] = group ?? []
    const isAlike =
      first &&
      first.isClosed === row.isClosed &&
      first.opensAt === row.opensAt &&
      first.closesAt === row.closesAt
    if (group && isAlike) group.push(row)
    else groups.push([row])
  }
  return groups.flatMap((group) => {
    const [first] = group
    const last = group.at(-1)
    if (!first || !last) return []
    return [{ ...first, day: first === last ? first.day : `${first.day} - ${last.day}` }]
  })
}
