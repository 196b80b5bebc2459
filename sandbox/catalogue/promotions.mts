/** The offers of the week. Amounts are pence; shares are of a hundred. */
export type Promotion = {
  /**
   * Shoppers see this text, and the product page also searches it for "last chance" in lower case
   * to add a callout, so rewording it can change more than the label.
   */
  name: string
  terms: string
} & (
  | { kind: 'reduced'; percent: number }
  | { kind: 'club'; percent: number }
  /** Every `take`-th unit, the cheapest first, costs `percent` less. */
  | { kind: 'multibuy'; take: number; percent: number }
  /** Any `take` of the offer together cost `pence`. */
  | { kind: 'bundle'; take: number; pence: number }
)

/**
 * The kind decides where an offer takes effect: "reduced" lowers the unit price for everyone,
 * "club" for members, while "multibuy" and "bundle" leave it as it is because they need several
 * units. With "third", 1000 pence become 670.
 */
export const promotions = {
  save10: {
    kind: 'reduced',
    percent: 10,
    name: 'Save 10%',
    terms: 'The price before the offer was charged for at least 28 days.',
  },
  save20: {
    kind: 'reduced',
    percent: 20,
    name: 'Save 20%',
    terms: 'The price before the offer was charged for at least 28 days.',
  },
  third: {
    kind: 'reduced',
    percent: 33,
    name: 'Save a third',
    terms: 'The price before the offer was charged for at least 28 days. While stocks last.',
  },
  clearance: {
    kind: 'reduced',
    percent: 50,
    name: 'Half price - last chance',
    terms: 'Clearance lines are not reordered. While stocks last.',
  },
  club10: {
    kind: 'club',
    percent: 10,
    name: 'Tovenwick Club price - save 10%',
    terms: 'For members of the Tovenwick Club who are signed in or scan their card.',
  },
  threeForTwo: {
    kind: 'multibuy',
    take: 3,
    percent: 100,
    name: '3 for 2',
    terms: 'The cheapest of every three is free. Mix and match within the offer.',
  },
  secondHalf: {
    kind: 'multibuy',
    take: 2,
    percent: 50,
    name: 'Buy one, get one half price',
    terms: 'The cheaper of every two is half price. Mix and match within the offer.',
  },
  treats4for5: {
    kind: 'bundle',
    take: 4,
    pence: 500,
    name: 'Any 4 for £5',
    terms: 'Mix and match within the offer.',
  },
} satisfies Record<string, Promotion>

/**
 * Works because "satisfies" checks the entries without widening their keys to string, so a range
 * that names an unknown offer fails type checking.
 */
export type PromotionKey = keyof typeof promotions
