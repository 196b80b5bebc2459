import type { Facets } from './search-slice'

const decode = (text: string) => {
  const spaced = text.replaceAll('+', ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    // A "%" that stands for itself: the path was decoded on its way here.
    return spaced
  }
}

/**
 * The query of a path; a pair without a key or a value doesn't count. Texts are decoded here once, and encoded again
 * only when they are sent.
 */
export const processPathToObject = (path: string) =>
  Object.fromEntries(
    (path.split('?')[1] ?? '')
      .split('&')
      .map((pair) => pair.split('='))
      .flatMap(([key, value]) => (key && value ? [[key, decode(value)] as const] : [])),
  )

/** "key-option-key-option"; a last key without an option is dropped. */
const readFilters = (text: string) => {
  const facets: Facets = {}
  const pieces = text.split('-')
  for (let index = 0; index + 1 < pieces.length; index += 2) {
    const [key = '', option = ''] = pieces.slice(index, index + 2)
    const options = (facets[key] ??= [])
    const value = decode(option)
    if (value && !options.includes(value)) options.push(value)
  }
  return facets
}

/** A brand's name may carry a bare "&", so only a parameter that is known ends the filters. */
const filtersIn = (path: string) => path.split('filters=')[1]?.split(/&(?:searchTerm|sortBy)=|&$/)[0]

/** What results are narrowed to, in the words of the path or of the filters. */
export const nameOf = ({ brands_attr: brands = [], category = [] }: Facets) => {
  const names = [...brands, ...category].join(', ')
  return names.charAt(0).toUpperCase() + names.slice(1)
}

/** What a path of the shop stands for: a listing, a search with filters, or the bare name of a category. */
export const parseSearchPath = (path: string) => {
  const [, listing] = path.split('listing/')
  const isListing = listing !== undefined
  const listed = decode(listing?.split('?')[0]?.split('/').findLast(Boolean) ?? '')
  const filters = filtersIn(path)
  const isSearch = path.includes('search?')
  const facets = filters
    ? readFilters(filters)
    : isSearch || !path
      ? {}
      : { category: [isListing ? listed : path] }
  // Addresses write "dog-food"; a name stands as it is.
  const shown = listed.replaceAll('-', ' ')
  return {
    isListing,
    title: isListing ? shown.charAt(0).toUpperCase() + shown.slice(1) : nameOf(facets),
    /** Every product, when the path names none. */
    term: (!isListing && isSearch && processPathToObject(path).searchTerm) || (path && '*'),
    facets: isListing ? {} : facets,
    staticFacet: isListing ? facets : {},
  }
}
