/*
 * Turns a short table of plans and weight bands into products shaped like those of the catalogue,
 * with one variant for each band of each pet. Prices are worked out from the band and the plan's
 * surcharge, and the list is built once, when the module loads. The treatment on each variant is
 * what marks the product as a health plan elsewhere.
 */
import { findCategory } from './categories.mts'
import type { Product, Treatment, Variant } from './products.mts'
import type { Range } from './ranges.mts'

type Band = [label: string, lowerWeight: number, upperWeight: number, pounds: number]

/**
 * Each band starts 0.1 above the end of the one before, so weights with one decimal never fit two
 * bands.
 */
const bands: Record<Treatment['pet'], Band[]> = {
  Dog: [
    ['Up to 4kg', 1, 4, 9.5],
    ['4kg to 10kg', 4.1, 10, 10.5],
    ['10kg to 25kg', 10.1, 25, 12],
    ['25kg to 40kg', 25.1, 40, 13.5],
  ],
  Cat: [
    ['Up to 2.5kg', 0.6, 2.5, 8.5],
    ['2.5kg to 8kg', 2.6, 8, 9.5],
  ],
}

type Plan = { id: string; name: string; pets: Treatment['pet'][]; types: Treatment['types']; extra?: number }

/** Monthly treatments for one pet each. Other parts of the shop know them by these numbers. */
const plans: Plan[] = [
  { id: '900100', name: 'Flea & Worm Health Plan', pets: ['Dog', 'Cat'], types: ['Flea', 'Worm'], extra: 3 },
  { id: '900200', name: 'Flea Health Plan', pets: ['Dog', 'Cat'], types: ['Flea'] },
  { id: '900300', name: 'Worming Health Plan for Dogs', pets: ['Dog'], types: ['Worm'] },
]

/**
 * The position across all pets goes into the id, so reordering pets or bands renumbers variants:
 * plan 900100 has 90010001 to 90010004 for dogs, then 90010005 and 90010006 for cats. Its first
 * band costs 9.5 + 3 pounds, 1250 pence.
 */
const variantsOf = ({ id, pets, types, extra = 0 }: Plan): Variant[] =>
  pets
    .flatMap((pet) => bands[pet].map((band) => ({ pet, band })))
    .map(({ pet, band: [label, lowerWeight, upperWeight, pounds] }, index) => ({
      id: `${id}0${index + 1}`,
      label,
      pence: Math.round((pounds + extra) * 100),
      stock: label === '25kg to 40kg' && types.length === 1 && types[0] === 'Worm' ? 'none' : 'plenty',
      tint: '#005F73',
      isColour: false,
      treatment: { pet, lowerWeight, upperWeight, types },
    }))

export const healthPlans: Product[] = plans.map((plan, place) => {
  // The first pet decides, so a plan for both is listed under dogs.
  const isForCats = plan.pets[0] === 'Cat'
  const range: Range = {
    in: isForCats ? 'Cat health & flea care' : 'Dog health & flea care',
    brand: 'Veltano',
    name: plan.name,
    picture: 'spotOn',
    animal: isForCats ? 'cat' : 'dog',
    title: 'Monthly Plan',
    recipes: { 'Vet Recommended': 'shield' },
    options: {},
    alsoKnownAs: 'fleas ticks worms subscription cat kitten puppy',
  }
  const category = findCategory(range.in)
  if (!category) throw new Error(`There is no category ${range.in}`)
  return {
    id: plan.id,
    name: `Veltano ${plan.name}`,
    brand: 'Veltano',
    kind: 'Vet Recommended',
    range,
    category,
    variants: variantsOf(plan),
    rating: 4.7,
    reviews: 412 - place * 90,
    popularity: 880 - place * 40,
    age: 120,
  }
})
