import type { FastifyRequest } from 'fastify'

import type { FlavourMark } from '../pictures/flavour-marks.mts'
import { drawInUse, drawProduct, drawServing, type ProductArt } from '../pictures/product-picture.mts'
import { findBrand } from './brands.mts'
import { isFood } from './labels.mts'
import { findProduct, findVariant, numberFor, type Product, type Variant } from './products.mts'

const folder = (request: FastifyRequest) => `${request.protocol}://${request.host}/cdn/products/`

const views = (product: Product) =>
  product.range.bare ? [] : ['', '-2', ...(isServed(product) ? ['-3'] : [])]

export const picturesOf = (request: FastifyRequest, product: Product): string[] =>
  views(product).map((view) => `${folder(request)}${product.id}${view}.png`)

/** A variant has pictures of its own when it looks different: in its colour, or by the size on its pack. */
export const variantPictures = (request: FastifyRequest, product: Product, variant: Variant): string[] =>
  variant.isColour || (product.range.recipes && product.variants.length > 1)
    ? views(product).map((view) => `${folder(request)}${variant.id}${view}.png`)
    : []

const isServed = (product: Product) => isFood(product) && /dog|cat|puppy|kitten/i.test(product.range.in)

/** Recipes of one range are told apart by the colour of their band. */
const bands: Partial<Record<FlavourMark, string>> = {
  chicken: '#F3B63F',
  beef: '#E2685C',
  lamb: '#A9CC6B',
  fish: '#6DB7DE',
  salmon: '#F59A82',
  duck: '#E3A15B',
  vegetable: '#F29B4B',
  fruit: '#E4798F',
  hay: '#C5CF73',
}

const artOf = (product: Product, variant: Variant | undefined): ProductArt => {
  const { range, kind, brand, name } = product
  const mark = range.recipes?.[kind] ?? 'leaf'
  const colours = findBrand(brand)?.colours ?? { main: '#00871E', accent: '#C3EB32' }
  return {
    kind: range.picture,
    brand,
    colours: { ...colours, accent: bands[mark] ?? colours.accent },
    animal: range.animal,
    coat: numberFor(name, 4),
    title: range.title ?? '',
    flavour: kind,
    mark,
    size: range.recipes ? (variant?.label ?? '') : '',
    tint: variant?.tint ?? '#1F8A8C',
  }
}

const drawings = { 1: drawProduct, 2: drawInUse, 3: drawServing }
const drawn = new Map<string, string>()

/** The picture of a product, or of one of its variants: its id, with "-2" or "-3" for the further views. */
export const drawPicture = (name: string): string | undefined => {
  const known = drawn.get(name)
  if (known) return known
  const [, id = '', view = '1'] = /^([\d.]+)(?:-([23]))?$/.exec(name) ?? []
  const found = findVariant(id)
  const product = found?.product ?? findProduct(id)
  if (!product) return undefined
  const picture = drawings[view === '3' ? 3 : view === '2' ? 2 : 1](
    artOf(product, found?.variant ?? product.variants[0]),
  )
  drawn.set(name, picture)
  return picture
}
