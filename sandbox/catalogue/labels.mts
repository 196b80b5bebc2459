/*
 * Sorts products by the wording of their range, above all its category name, so renaming a
 * category can change what counts as food, as medical or as made for a stage of life.
 */
import type { Product } from './products.mts'
import type { Promotion } from './promotions.mts'

export const offerNameOf = ({ name }: Promotion): string => name

export const isFood = ({ range }: Product): boolean =>
  /food|treat|biscuit|chew|hay &|feed &|wildlife/i.test(range.in) && Boolean(range.recipes)

export const isMedical = ({ range }: Product): boolean => /health/i.test(range.in)

const stages: [stage: string, pattern: RegExp][] = [
  ['Puppy', /\bpuppy\b/i],
  ['Kitten', /\bkitten\b/i],
  ['Senior', /\bsenior\b/i],
]

/** Only food is made for a stage of life. */
export const lifeStageOf = ({ range }: Product): string[] => {
  if (!/food$/i.test(range.in)) return []
  const found = stages
    .filter(([, pattern]) => pattern.test(`${range.in} ${range.title}`))
    .map(([stage]) => stage)
  // Food whose category and title name none of the stages counts as adult.
  return found.length ? found : ['Adult']
}
