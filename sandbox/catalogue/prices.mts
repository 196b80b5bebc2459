import type { PricePerUom, ProductPrice } from '../../src/api/contract/product.ts'
import type { Product, Variant } from './products.mts'

/** Repeat delivery costs this share less. */
const repeatSaving = 0.05

export const pounds = (pence: number): number => Math.round(pence) / 100

/** What one unit costs today, reductions included but no offer that needs several. */
export const priceToday = ({ promotion }: Product, { pence }: Variant, isMember = false): number | null => {
  const isReduced = promotion?.kind === 'reduced' || (promotion?.kind === 'club' && isMember)
  return pence !== null && isReduced ? Math.round(pence * (1 - promotion.percent / 100)) : pence
}

export const isReduced = ({ promotion }: Product): boolean => promotion?.kind === 'reduced'

export const sellsOnce = ({ range }: Product): boolean => range.repeat !== 'only'
export const sellsOnRepeat = ({ range }: Product): boolean => Boolean(range.repeat)

/** Treatments are taken by the month, everything else is used up by the week. */
export const intervalsOf = ({ category, variants }: Product) =>
  variants[0]?.treatment
    ? { frequencies: [1], frequencyType: 'Months' }
    : /health/.test(category.slug)
      ? { frequencies: [1, 2, 3, 4, 6], frequencyType: 'Months' }
      : { frequencies: [2, 4, 6, 8, 12], frequencyType: 'Weeks' }

/** A repeat delivery never costs more than the same thing bought once. */
export const repeatPrice = (product: Product, variant: Variant, isMember = false): number | null => {
  const once = priceToday(product, variant, isMember)
  return variant.pence === null || once === null
    ? null
    : Math.min(once, Math.round(variant.pence * (1 - repeatSaving)))
}

export const repeatPriceBeforeOffer = ({ pence }: Variant): number =>
  Math.round((pence ?? 0) * (1 - repeatSaving))

type Amount = { value: number; unit: 'kg' | 'l' | 'g' | 'ml'; count: number }

/** Reads "12 x 400g" and "1.5l"; a label without an amount gives none. */
export const amountOf = (label: string): Amount | undefined => {
  const [, count = '1', value, unit] = /^(?:(\d+) x )?([\d.]+)(kg|g|ml|l)$/.exec(label) ?? []
  return value ? { value: Number(value), unit: unit as Amount['unit'], count: Number(count) } : undefined
}

/** Kilograms or litres in all. */
export const bulkOf = ({ value, unit, count }: Amount): number =>
  (value * count) / (unit === 'g' || unit === 'ml' ? 1000 : 1)

/** The price per kilogram or litre, for food and other things that are sold by amount. */
export const perUnit = (
  { range }: Product,
  { label }: Variant,
  pence: number | null,
): PricePerUom | undefined => {
  const amount = range.recipes && amountOf(label)
  if (!amount || pence === null) return undefined
  return { base: pounds(pence / bulkOf(amount)), uom: amount.unit.endsWith('g') ? 'kg' : 'l' }
}

/** One price, or the span of all variants that have one. */
export const span = (amounts: (number | null)[]): ProductPrice => {
  const known = amounts.filter((amount) => amount !== null)
  if (known.length === 0) return { base: null }
  const [min, max] = [Math.min(...known), Math.max(...known)]
  return amounts.length === 1 ? { base: pounds(min) } : { min: pounds(min), max: pounds(max) }
}
