import type { Animal } from '../pictures/animal-heads.mts'
import type { FlavourMark } from '../pictures/flavour-marks.mts'
import type { PictureKind } from '../pictures/product-picture.mts'
import type { BrandName } from './brands.mts'
import type { LeafCategory } from './categories.mts'
import type { PromotionKey } from './promotions.mts'

/** How much of a variant there is, and where. */
export type StockKind = 'plenty' | 'limited' | 'none' | 'collection' | 'delivery'

/**
 * One row of the catalogue: a range of a brand. Each of its recipes or models becomes a product, each
 * of its options a variant of it.
 */
export type Range = {
  in: LeafCategory
  brand: BrandName
  name: string
  picture: PictureKind
  animal: Animal
  /** The small line on the pack: "Adult", "Indoor". */
  title?: string
  /** Recipes with the mark that the pack shows. */
  recipes?: Record<string, FlavourMark>
  /** The same for goods that have no recipe. */
  models?: string[]
  /** What the shopper picks, with its price in pounds; null: it has none and can't be bought. */
  options: Record<string, number | null>
  /** What the options are: sizes when left out. */
  by?: 'Colour' | 'Flavour'
  offer?: PromotionKey
  /** Sold on repeat delivery too; "only": not sold once. */
  repeat?: true | 'only'
  stock?: StockKind | Record<string, StockKind>
  tags?: string[]
  /** Words a shopper may search for that no text holds. */
  alsoKnownAs?: string
  /** No picture, no rating: a product that was only just listed. */
  bare?: true
}
