/*
 * Ranks the best sellers for the entity a reader names and shapes them for a carousel. The entity
 * is resolved to a brand, a category or nothing, and that one result then steers the filter, the
 * heading and the link.
 */
import type { TopProductsContent } from '../../src/api/contract/content.ts'
import { findBrand } from '../catalogue/brands.mts'
import { findCategory, lineage } from '../catalogue/categories.mts'
import { picturesOf } from '../catalogue/pictures.mts'
import { pounds, priceToday } from '../catalogue/prices.mts'
import { isHealthPlan, products } from '../catalogue/products.mts'
import type { Reader } from './document.mts'
import { brandSearch, listingOf, search } from './paths.mts'

const most = 10

/** The best sellers of a category or brand; of the whole shop when none is named. */
export function topProducts({ entity, request }: Reader, type = ''): TopProductsContent {
  // An unknown brand isn't the end: the same entity is then tried as a category, and failing that
  // the whole shop is used.
  const brand = type.toLowerCase() === 'brand' ? findBrand(entity) : undefined
  const category = brand ? undefined : findCategory(entity)
  // lineage lets a product count for the categories above its own as well. With neither brand nor
  // category, both last conditions hold for every product.
  const chosen = products
    .filter(
      (product) =>
        !product.range.bare &&
        !isHealthPlan(product) &&
        (!brand || product.brand === brand.name) &&
        (!category || lineage(product.category).includes(category)),
    )
    .toSorted((one, other) => other.popularity - one.popularity)
    .slice(0, most)
  const name = brand?.name ?? category?.name
  return {
    header: name ? `Favourites from ${name}` : 'Favourites',
    ctaText: 'Explore all',
    ctaPath: brand ? brandSearch(brand.name) : category ? listingOf(category) : search(''),
    products: chosen.map((product, index) => {
      // Variants without a price must go first, because Math.min would count null as 0.
      const pence = product.variants
        .map((variant) => priceToday(product, variant))
        .filter((price) => price !== null)
      return {
        baseProductId: product.id,
        name: product.name,
        imageUrls: picturesOf(request, product),
        price: { min: pounds(Math.min(...pence)), max: pounds(Math.max(...pence)) },
        onOffer: product.promotion ? 'Yes' : 'No',
        productRank: index + 1,
      }
    }),
  }
}
