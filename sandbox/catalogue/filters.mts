import { findCategory, lineage, type Category } from './categories.mts'
import { lifeStageOf } from './labels.mts'
import { priceToday, sellsOnRepeat } from './prices.mts'
import { departmentOf, isHealthPlan, type Product } from './products.mts'

export type Filters = Record<string, string[]>

/** "key-option-key-option"; a "-" within an option comes as "%2D". A last key without an option is dropped. */
export const readFilters = (text = ''): Filters => {
  const filters: Filters = {}
  const parts = text.split('-').map((part) => decodeURIComponent(part.replaceAll('+', ' ')))
  for (let index = 0; index + 1 < parts.length; index += 2) {
    const [key = '', option = ''] = parts.slice(index, index + 2)
    const options = (filters[key] ??= [])
    if (!options.includes(option)) options.push(option)
  }
  return filters
}

const yes = (holds: boolean) => (holds ? ['Yes'] : [])

/** Facets that a product has options of. The category and the price have rules of their own. */
export const attributes: Record<string, { name: string; of: (product: Product) => string[] }> = {
  brands_attr: { name: 'Brand', of: ({ brand }) => [brand] },
  on_offer: { name: 'Offers', of: ({ promotion }) => yes(Boolean(promotion)) },
  pet_type: { name: 'Pet', of: (product) => [departmentOf(product)] },
  life_stage: { name: 'Life stage', of: lifeStageOf },
  diet: { name: 'Special diet', of: ({ range }) => range.tags ?? [] },
  tidewell: { name: 'Repeat delivery', of: (product) => yes(sellsOnRepeat(product)) },
  health_plan: { name: 'Health plan', of: (product) => yes(isHealthPlan(product)) },
}

/** A department chosen together with one below it only stands for the way there. */
export const deepest = (chosen: Category[]) =>
  chosen.filter((entry) => !chosen.some((other) => other !== entry && lineage(other).includes(entry)))

export const prices = (product: Product) =>
  product.variants.map((variant) => priceToday(product, variant)).filter((pence) => pence !== null)

export const priceLimit = (filters: Filters, key: 'priceMin' | 'priceMax') => {
  const value = Number.parseFloat(filters[key]?.[0] ?? '')
  return Number.isFinite(value) ? value * 100 : undefined
}

/** Whether a product passes all filters, but those of the facet whose options are being counted. */
export const passes = (product: Product, filters: Filters, except?: string): boolean =>
  Object.entries(filters).every(([key, options]) => {
    if (key === except || options.length === 0) return true
    if (key === 'priceMin' || key === 'priceMax') {
      if (except === 'price') return true
      const bound = priceLimit(filters, key)
      return (
        bound === undefined ||
        prices(product).some((pence) => (key === 'priceMin' ? pence >= bound : pence <= bound))
      )
    }
    if (key === 'category') {
      const chosen = options.map(findCategory).filter((entry) => entry !== undefined)
      return deepest(chosen).some((entry) => lineage(product.category).includes(entry))
    }
    return attributes[key]?.of(product).some((option) => options.includes(option)) ?? false
  })
