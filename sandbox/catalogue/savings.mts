/*
 * Works out what a basket saves, in pence, from three sources: a line's own reduced price, offers
 * across several units, and a discount code. offerSavings gathers the first two and adds up
 * entries with the same wording. codeSaving is called separately and starts from the line prices,
 * which already hold each line's own reduction.
 */
import { lineage } from './categories.mts'
import type { CodeRule } from './discount-codes.mts'
import { offerNameOf } from './labels.mts'
import { priceToday, repeatPrice, repeatPriceBeforeOffer } from './prices.mts'
import type { Product, Variant } from './products.mts'

/** A line as the till sees it. */
export type TillLine = { product: Product; variant: Variant; quantity: number; isRepeat: boolean }

export type Saving = { description: string; pence: number }

export const regularPrice = ({ variant, quantity }: TillLine): number => (variant.pence ?? 0) * quantity

/** What a line costs by itself, before offers that need several units or a code. */
export const linePrice = (line: TillLine, isMember: boolean): number => {
  const { product, variant, quantity, isRepeat } = line
  // Treatments are charged at today's price even on a repeat line.
  const each =
    isRepeat && !variant.treatment
      ? repeatPrice(product, variant, isMember)
      : priceToday(product, variant, isMember)
  // A missing price counts as 0 instead of turning the sum into NaN.
  return (each ?? 0) * quantity
}

export const repeatSaving = 'tidewell saving'

/** The wording beside a line's own reduced price. */
export const lineOffer = (line: TillLine, isMember: boolean): string | undefined => {
  const { product, variant, isRepeat } = line
  if (linePrice(line, isMember) === regularPrice(line)) return undefined
  // True when the repeat price with the offer is below the plain repeat price; the line is then
  // named after the promotion.
  const isMatched = (repeatPrice(product, variant, isMember) ?? 0) < repeatPriceBeforeOffer(variant)
  return isRepeat && !isMatched ? repeatSaving : product.promotion && offerNameOf(product.promotion)
}

/** Offers on several units mix products. The dearest count first, so that the cheapest are reduced. */
const groupSavings = (lines: TillLine[]): Saving[] => {
  // Map.groupBy compares keys by identity, so products count together only if they hold the same
  // promotion object.
  const groups = Map.groupBy(
    lines.filter(({ isRepeat }) => !isRepeat),
    ({ product }) => product.promotion,
  )
  return [...groups].flatMap(([promotion, members]) => {
    if (promotion?.kind !== 'multibuy' && promotion?.kind !== 'bundle') return []
    const units = members
      .flatMap(({ variant, quantity }) => Array.from({ length: quantity }, () => variant.pence ?? 0))
      .toSorted((one, other) => other - one)
    let pence = 0
    // Only full groups earn anything: with take 3, seven units make two groups and the cheapest
    // unit is left out.
    for (let start = 0; start + promotion.take <= units.length; start += promotion.take) {
      const group = units.slice(start, start + promotion.take)
      // Multibuy at 50 percent on 1200, 1000 and 800 takes off 400; a bundle of the same three for
      // 2500 takes off 500. A bundle dearer than its units gives 0, not a surcharge.
      pence +=
        promotion.kind === 'multibuy'
          ? Math.round(((group.at(-1) ?? 0) * promotion.percent) / 100)
          : Math.max(0, group.reduce((sum, unit) => sum + unit, 0) - promotion.pence)
    }
    return pence > 0 ? [{ description: offerNameOf(promotion), pence }] : []
  })
}

const merged = (savings: Saving[]): Saving[] =>
  [...Map.groupBy(savings, ({ description }) => description)].map(([description, all]) => ({
    description,
    pence: all.reduce((sum, { pence }) => sum + pence, 0),
  }))

/** What the shop takes off by itself. */
export const offerSavings = (lines: TillLine[], isMember: boolean): Saving[] =>
  merged([
    ...lines.flatMap((line) => {
      const description = lineOffer(line, isMember)
      return description ? [{ description, pence: regularPrice(line) - linePrice(line, isMember) }] : []
    }),
    ...groupSavings(lines),
  ])

/**
 * Without a list every product passes; otherwise one match anywhere in the category's lineage is
 * enough.
 */
const isIn = ({ category }: Product, names?: string[]) =>
  !names || lineage(category).some((entry) => names.includes(entry.name))

/** What a code takes off; 0: nothing in the basket qualifies. Health plans never do. */
export const codeSaving = (rule: CodeRule, lines: TillLine[], isMember: boolean): number => {
  const meant = lines.filter(({ product, variant }) => !variant.treatment && isIn(product, rule.in))
  const worth = meant.reduce((sum, line) => sum + linePrice(line, isMember), 0)
  if (worth < (rule.from ?? 0)) return 0
  // A fixed sum goes before a percentage, and the worth is the ceiling: 500 off goods worth 300
  // gives 300.
  return Math.min(worth, rule.pence ?? Math.round((worth * (rule.percent ?? 0)) / 100))
}
