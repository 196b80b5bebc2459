import type { StyleProp, ViewStyle } from 'react-native'

export type ProductTileProps = {
  imageUrl?: string | undefined
  /** A row sets the picture beside the texts, a column above them. */
  direction?: 'row' | 'column' | undefined
  title?: string | undefined
  attribute?: string | undefined
  /** The lowest and the highest price of the product's variants. */
  minPrice?: number | undefined
  maxPrice?: number | undefined
  /** The regular price of a product on offer. */
  originalPrice?: number | undefined
  offerMessage?: string | undefined
  onPress?: (() => void) | undefined
  /** The product's own address, if it has one. */
  href?: string | undefined
  starRating?: number | undefined
  reviewCount?: number | undefined
  /** "oos" marks the product as out of stock, "promotion" as an offer. */
  variant?: string | undefined
  sizes?: { values: string[]; uom?: string | undefined } | undefined
  colors?: string[] | undefined
  weightRange?: { min: number; max: number; uom: string } | undefined
  locale?: string | undefined
  /** Adds the price on repeat delivery. */
  isTidewell?: boolean | undefined
  onOffer?: boolean | undefined
  testID?: string | undefined
  style?: StyleProp<ViewStyle>
}
