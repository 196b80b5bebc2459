import type { SearchFacet, SearchFacetOption } from '../../src/api/contract/search.ts'
import type { WithLists } from '../../src/api/contract/with-lists.ts'
import { departments, findCategory, lineage, type Category } from './categories.mts'
import { attributes, deepest, passes, priceLimit, prices, type Filters } from './filters.mts'
import type { Product } from './products.mts'

const yesLabels: Record<string, string> = {
  on_offer: 'On offer',
  tidewell: 'Available on tidewell',
  health_plan: 'Health plan',
}

const byCount = (one: SearchFacetOption, other: SearchFacetOption) =>
  other.count - one.count || one.name.localeCompare(other.name)

const categoryFacet = (found: Product[], filters: Filters): WithLists<SearchFacet> => {
  const sent = filters.category ?? []
  const chosen = sent.map(findCategory).filter((entry) => entry !== undefined)
  const offered = chosen.length
    ? deepest(chosen).flatMap((entry) =>
        entry.children.length ? entry.children : (entry.parent?.children ?? []),
      )
    : departments.flatMap(({ children }) => children)
  const hits = found.filter((product) => passes(product, filters, 'category'))
  const count = (entry: Category) => hits.filter(({ category }) => lineage(category).includes(entry)).length
  const values = [...new Set([...offered, ...chosen])].map((entry) => {
    const asSent = sent.find((option) => findCategory(option) === entry)
    return {
      name: entry.name,
      value: asSent ?? entry.name,
      count: count(entry),
      selected: asSent !== undefined,
    }
  })
  return { name: 'Category', value: 'category', type: 'checkbox', values: shown(values) }
}

const shown = (values: SearchFacetOption[]) =>
  values.filter(({ count, selected }) => count || selected).sort(byCount)

const priceFacet = (found: Product[], filters: Filters): WithLists<SearchFacet> => {
  const hits = found.filter((product) => passes(product, filters, 'price'))
  const all = hits.flatMap(prices)
  const option = (name: string, value: number | undefined): SearchFacetOption => ({
    name,
    value: value === undefined ? '' : String(value),
    count: hits.length,
    selected: false,
  })
  const [start, end] = all.length
    ? [Math.floor(Math.min(...all) / 100), Math.ceil(Math.max(...all) / 100)]
    : [0, 400]
  const chosen = (key: 'priceMin' | 'priceMax') => {
    const pence = priceLimit(filters, key)
    return option(key, pence === undefined ? undefined : pence / 100)
  }
  return {
    name: 'Price',
    value: 'price',
    type: 'slider',
    increment: 1,
    values: [
      option('priceRangeStart', start),
      option('priceRangeEnd', end),
      chosen('priceMin'),
      chosen('priceMax'),
    ],
  }
}

const attributeFacet = (key: string, found: Product[], filters: Filters): WithLists<SearchFacet> => {
  const { name, of } = attributes[key] ?? { name: key, of: () => [] }
  const counts = new Map<string, number>()
  for (const product of found)
    if (passes(product, filters, key))
      for (const option of of(product)) counts.set(option, (counts.get(option) ?? 0) + 1)
  const chosen = filters[key] ?? []
  const values = [...new Set([...counts.keys(), ...chosen])].map((option) => ({
    name: (option === 'Yes' && yesLabels[key]) || option,
    value: option,
    count: counts.get(option) ?? 0,
    selected: chosen.includes(option),
  }))
  return { name, value: key, type: 'checkbox', values: shown(values) }
}

/** The facets of what the words found, each counted as if it alone had no option chosen. */
export const facetsOf = (found: Product[], filters: Filters): WithLists<SearchFacet>[] =>
  [
    categoryFacet(found, filters),
    attributeFacet('brands_attr', found, filters),
    priceFacet(found, filters),
    ...Object.keys(attributes)
      .filter((key) => key !== 'brands_attr')
      .map((key) => attributeFacet(key, found, filters)),
  ].filter(({ values }) => values.length > 0)
