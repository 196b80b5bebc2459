/** Lengths in density-independent points. */
export const spacing = {
  zero: 0,
  tiny: 2,
  xxs: 4,
  xs: 6,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 20,
  xxl: 24,
  mega: 32,
  jumbo: 40,
} as const

export type SpacingToken = keyof typeof spacing

/** A token name stands for its number; a number or a percentage is used as it is. */
export type SpacingValue = SpacingToken | number | `${number}%`

export const toLength = (value: SpacingValue): number | `${number}%` =>
  typeof value === 'string' && value in spacing
    ? spacing[value as SpacingToken]
    : (value as number | `${number}%`)

/**
 * The widest that a page's content grows in a large window, while its backgrounds run through: for fields and lists to
 * go through one by one, for pages to read, and for shelves of products.
 */
export const columnWidths = { form: 640, page: 720, shop: 1200 } as const

/** The style of such a column. */
export const columnOf = (width: keyof typeof columnWidths) =>
  ({ width: '100%', maxWidth: columnWidths[width], alignSelf: 'center' }) as const
