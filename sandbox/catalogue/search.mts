/*
 * Answers a product search with one page of items, the facets and the sort options. Words come
 * first: findByWords scores the products and ranks them, then the filters narrow that list, a
 * chosen sort may reorder it, and only the requested slice is turned into items. Stock and
 * pictures come in through Moment, so the search itself holds no state.
 */
import type { SearchFacet, SearchProduct, SearchResponse } from '../../src/api/contract/search.ts'
import type { WithLists } from '../../src/api/contract/with-lists.ts'
import { facetsOf } from './facets.mts'
import { passes, prices, type Filters } from './filters.mts'
import { offerNameOf } from './labels.mts'
import { amountOf, bulkOf, isReduced, pounds } from './prices.mts'
import { products, type Product } from './products.mts'
import { matchScore } from './words.mts'

export type Search = {
  term: string
  filters: Filters
  sortBy?: string
  limit: number
  offset: number
}

/** What a search needs to know of the moment. */
export type Moment = {
  /**
   * Asked only for products on the page being returned, not for every hit.
   */
  isInStock: (product: Product) => boolean
  pictureOf: (product: Product) => string[]
  /** How often the whole shelf stands there, for lists longer than the shop's own. */
  copies?: number
}

/**
 * Both price sorts use the cheapest price, so a product with a wide price range is placed by its
 * lower end.
 */
const lowest = (product: Product) => Math.min(...prices(product))

/**
 * The order of the keys is the order in which the options are offered. An entry without compare
 * keeps the ranking by words.
 */
const sorts: Record<string, { name: string; compare?: (one: Product, other: Product) => number }> = {
  'best-match': { name: 'Best match' },
  'best-selling': { name: 'Best selling', compare: (one, other) => other.popularity - one.popularity },
  'price-low-to-high': { name: 'Price: low to high', compare: (one, other) => lowest(one) - lowest(other) },
  'price-high-to-low': { name: 'Price: high to low', compare: (one, other) => lowest(other) - lowest(one) },
  'top-rated': { name: 'Top rated', compare: (one, other) => (other.rating ?? 0) - (one.rating ?? 0) },
  newest: { name: 'Newest', compare: (one, other) => one.age - other.age },
}

const colours = ({ variants }: Product) => variants.filter(({ isColour }) => isColour).map(({ tint }) => tint)

/** Weights as a range, other sizes as a list. */
const sizesOf = ({ variants }: Product): Pick<SearchProduct, 'sizes' | 'weightRange'> => {
  // One colour variant is enough to leave out sizes altogether; colours are reported separately.
  if (variants.some(({ isColour }) => isColour)) return {}
  const amounts = variants.map(({ label }) => amountOf(label))
  // The ending g takes in both grams and kilograms; bulkOf is read here as kilograms.
  const weights = amounts
    .filter((amount) => amount?.unit.endsWith('g'))
    .map((amount) => (amount ? bulkOf(amount) : 0))
  // One label that is not a weight sends the whole product to the plain list, since a range would
  // hide it.
  if (weights.length === variants.length) {
    const [min, max] = [Math.min(...weights), Math.max(...weights)]
    // The heaviest pack picks the unit for both ends: 0.4 and 0.8 become 400 to 800 g, but 0.4 and
    // 2 stay 0.4 to 2 kg.
    return max < 1
      ? { weightRange: { min: Math.round(min * 1000), max: Math.round(max * 1000), uom: 'g' } }
      : { weightRange: { min: Number(min.toFixed(2)), max: Number(max.toFixed(2)), uom: 'kg' } }
  }
  return { sizes: { values: variants.map(({ label }) => label) } }
}

const asItem = (product: Product, { isInStock, pictureOf }: Moment): SearchProduct => {
  const all = prices(product)
  // Variants without a price must go first, because Math.min would read null as 0.
  const regular = product.variants.map(({ pence }) => pence).filter((pence) => pence !== null)
  return {
    baseProductId: product.id,
    name: product.name,
    imageUrls: pictureOf(product),
    price: {
      min: pounds(Math.min(...all)),
      max: pounds(Math.max(...all)),
      theme: isReduced(product) ? 'promotion' : undefined,
    },
    regularPrice: pounds(Math.min(...regular)),
    isInStock: isInStock(product),
    ...sizesOf(product),
    colors: colours(product),
    starRating: product.rating,
    reviewCount: product.reviews,
    onOffer: product.promotion ? 'Yes' : 'No',
    promotionName: product.promotion ? [offerNameOf(product.promotion)] : [],
  }
}

/** Products that match the words, the best first. */
export const findByWords = (term: string): Product[] => {
  // A score of 0 drops the product; equal scores are settled by popularity.
  const scored = products.map((product) => ({ product, score: matchScore(product, term) }))
  return scored
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score || other.product.popularity - one.product.popularity)
    .map(({ product }) => product)
}

/**
 * The first copy keeps its ids and later ones get a suffix such as .1, so ids stay distinct within
 * a long list.
 */
const repeated = (found: Product[], copies: number) =>
  Array.from({ length: copies }, (_, copy) =>
    copy === 0 ? found : found.map((product) => ({ ...product, id: `${product.id}.${copy}` })),
  ).flat()

export type SearchPage = Omit<WithLists<SearchResponse>, 'facets'> & { facets: WithLists<SearchFacet>[] }

export const search = (
  { term, filters, sortBy, limit: size, offset }: Search,
  moment: Moment,
): SearchPage => {
  const found = findByWords(term)
  // hasOwn keeps inherited names such as toString from passing as a sort; an unknown or absent
  // name falls back to best match.
  const applied = sortBy && Object.hasOwn(sorts, sortBy) ? sortBy : 'best-match'
  const compare = sorts[applied]?.compare
  const hits = found.filter((product) => passes(product, filters))
  const ordered = repeated(compare ? hits.toSorted(compare) : hits, moment.copies ?? 1)
  // The count covers all hits before paging, copies included. Facets are given the products found
  // by words, before the filters, so they can also tell of choices that are now filtered out. An
  // offset past the end gives an empty page.
  return {
    count: ordered.length,
    products: ordered.slice(offset, offset + size).map((product) => asItem(product, moment)),
    facets: facetsOf(found, filters),
    limit: size,
    offset,
    sortByOptions: Object.entries(sorts).map(([value, { name }]) => ({ name, value })),
    selectedSortByOption: applied,
  }
}
