import { findBrand } from './brands.mts'
import { catRanges } from './cat-ranges.mts'
import { findCategory, lineage, type Category } from './categories.mts'
import { dogFoodRanges } from './dog-food-ranges.mts'
import { dogRanges } from './dog-ranges.mts'
import { healthPlans } from './health-plans.mts'
import { otherRanges } from './other-ranges.mts'
import { promotions, type Promotion } from './promotions.mts'
import type { Range, StockKind } from './ranges.mts'
import { tintOf } from './tints.mts'

/** What a health-plan treatment suits. */
export type Treatment = {
  pet: 'Dog' | 'Cat'
  /** Kilograms, both included. */
  lowerWeight: number
  upperWeight: number
  types: ('Flea' | 'Worm')[]
}

export type Variant = {
  id: string
  label: string
  /** The regular price; null: it can't be bought. */
  pence: number | null
  stock: StockKind
  tint: string
  /** Its colour is what tells it from the others. */
  isColour: boolean
  treatment?: Treatment
}

export type Product = {
  id: string
  name: string
  brand: string
  /** What tells it from the others of its range: a recipe or a model. */
  kind: string
  range: Range
  category: Category
  variants: Variant[]
  promotion?: Promotion
  /** Out of five; absent while nobody has rated it. */
  rating?: number
  reviews: number
  /** Its place among the best sellers: higher sells more. */
  popularity: number
  /** Its place among the newest. */
  age: number
}

/** A number that only depends on the text, below `limit`. */
export const numberFor = (text: string, limit: number): number => {
  let hash = 2_166_136_261
  for (const char of text) hash = Math.imul(hash ^ (char.codePointAt(0) ?? 0), 16_777_619) >>> 0
  // The lowest bits alone are alike for texts that differ in their last letters.
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_519) >>> 0
  return ((hash ^ (hash >>> 13)) >>> 0) % limit
}

const taken = new Set<string>()

/** Six digits that stay the same when other rows of the catalogue change. */
const idFor = (name: string): string => {
  let number = 100_000 + numberFor(name, 899_000)
  while (taken.has(String(number))) number += 1
  taken.add(String(number))
  return String(number)
}

const expand = (range: Range): Product[] => {
  const category = findCategory(range.in)
  if (!category || !findBrand(range.brand)) throw new Error(`${range.name} has no category or brand`)
  const kinds = Object.keys(range.recipes ?? {})
  return [...kinds, ...(range.models ?? []), ...(kinds.length || range.models ? [] : [''])].map(
    (kind, place) => {
      const title = `${range.brand} ${range.name}`
      const isTold = !kind || range.name.includes(kind)
      const name = isTold ? title : `${title}${range.models ? ',' : ''} ${kind}`
      const id = idFor(name)
      return {
        id,
        name,
        brand: range.brand,
        kind,
        range,
        category,
        variants: Object.entries(range.options).map(([label, pounds], index) => ({
          id: `${id}${String(index + 1).padStart(2, '0')}`,
          label,
          pence: pounds === null ? null : Math.round(pounds * 100),
          stock: typeof range.stock === 'string' ? range.stock : (range.stock?.[label] ?? 'plenty'),
          tint: tintOf(range.by === 'Colour' ? label : kind || range.name, numberFor(range.name, 6) + place),
          isColour: range.by === 'Colour',
        })),
        promotion: range.offer && promotions[range.offer],
        rating: range.bare ? undefined : 3.5 + numberFor(`${name} rating`, 16) / 10,
        reviews: range.bare ? 0 : 3 + numberFor(`${name} reviews`, 900),
        popularity: numberFor(`${name} sales`, 1000) - place * 60 + (range.brand === 'Tovenwick' ? 250 : 0),
        age: numberFor(`${name} age`, 1000),
      }
    },
  )
}

export const products: Product[] = [
  ...[...dogFoodRanges, ...dogRanges, ...catRanges, ...otherRanges].flatMap(expand),
  ...healthPlans,
]

/** The page about repeat delivery shows these under numbers of their own. */
const sampleNumbers: Record<string, string> = {
  '7145098P': 'Fernhollow Adult Dry Dog Food Chicken & Rice',
  '7126425P': 'Perchwood Sisal Cat Tree, Birch',
  '7145769P': 'Fernhollow Puppy Dry Food Chicken & Rice',
  '7145501P': 'Acorn & Antler Training Treats Chicken',
}
const samples = Object.entries(sampleNumbers).flatMap(([id, name]) => {
  const product = products.find((known) => known.name === name)
  return product ? [[id, product] as const] : []
})

const byId = new Map([...products.map((product) => [product.id, product] as const), ...samples])
const variants = new Map(
  products.flatMap((product) =>
    product.variants.map((variant) => [variant.id, { product, variant }] as const),
  ),
)

/** A repeated product has its place among the copies behind a point. */
export const findProduct = (id: string): Product | undefined => byId.get(id.replace(/\.\d+$/, ''))

/** A variant with the product it belongs to. */
export const findVariant = (id: string) => variants.get(id)

export const departmentOf = ({ category }: Product): string => lineage(category)[0]?.name ?? category.name

export const isHealthPlan = ({ variants: [first] }: Product): boolean => Boolean(first?.treatment)
