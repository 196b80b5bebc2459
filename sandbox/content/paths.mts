import type { Category } from '../catalogue/categories.mts'

/** One option of a filter; its own hyphens would end it. */
const option = (name: string) => encodeURIComponent(name).replaceAll('-', '%2D')

/** Addresses of the web shop, as content names them. */
export const listingOf = ({ name, path }: Category) =>
  `product/listing/${path.replace('category/', '')}?filters=category-${option(name)}`

export const brandSearch = (brand: string) => `search?filters=brands_attr-${option(brand)}`

export const search = (term: string) => `search?searchTerm=${term.replaceAll(' ', '+')}`

export const onOffer = (term: string) => `${search(term)}&filters=on_offer-Yes`
