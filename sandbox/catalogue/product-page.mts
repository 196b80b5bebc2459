/*
 * Builds the full answer for a product page from a catalogue product and the request. The request
 * decides whether club prices apply, where pictures are addressed and what is in stock. Prices
 * stay in pence through every calculation and become pounds as they are put into the answer. The
 * page has a price of its own, while each variant carries one entry for buying once and, where it
 * is sold that way, a second for repeat delivery.
 */
import type { FastifyRequest } from 'fastify'

import type {
  BaseProduct,
  ItemSelector,
  ProductCallout,
  ProductVariant,
  PurchaseTypePrice,
  SubscriptionOptions,
} from '../../src/api/contract/product.ts'
import { findCustomer } from '../customers/customers.mts'
import { offerNameOf } from './labels.mts'
import { picturesOf, variantPictures } from './pictures.mts'
import {
  intervalsOf,
  isReduced,
  perUnit,
  pounds,
  priceToday,
  repeatPrice,
  repeatPriceBeforeOffer,
  sellsOnce,
  sellsOnRepeat,
  span,
} from './prices.mts'
import { isHealthPlan, type Product, type Variant } from './products.mts'
import { isInStock, waysOf } from './stock.mts'
import { textsOf } from './texts.mts'

const day = 86_400_000
const dateFrom = (days: number) => new Date(Date.now() + days * day).toISOString()

/**
 * Dates are counted from the moment of the call, so a callout is always two weeks old and has 30
 * days left.
 */
const callout = (name: string): ProductCallout => ({ name, startDate: dateFrom(-14), endDate: dateFrom(30) })

/**
 * Conditions that fail leave undefined or false in the list, which the filter removes before the
 * names become callouts. One promotion can give two of them: "Half price - last chance" yields
 * both "Offer" and "Last Chance".
 */
const calloutsOf = (product: Product): ProductCallout[] =>
  [
    product.promotion && 'Offer',
    sellsOnRepeat(product) && 'tidewell',
    isHealthPlan(product) && 'Health Plan',
    ['Burrow & Hay', 'Finley & Finch', 'Fernhollow'].includes(product.brand) && 'UK Made',
    product.promotion?.name.includes('last chance') && 'Last Chance',
  ]
    .filter((name) => typeof name === 'string')
    .map(callout)

const repeatOptions = (product: Product, { treatment }: Variant): SubscriptionOptions => {
  // Has to come before the repeat check: the ranges of health plans set no repeat, so they would
  // otherwise be reported as one-time purchases.
  if (treatment)
    return {
      type: 'HealthPlan',
      availability: 'SubscriptionOnly',
      isSubscription: true,
      frequencies: [1],
      frequencyType: 'Months',
      medicationLowerWeight: treatment.lowerWeight,
      medicationUpperWeight: treatment.upperWeight,
      petTreatmentTypes: treatment.types,
    }
  if (!sellsOnRepeat(product))
    return {
      type: 'Unknown',
      availability: 'OneTimePurchase',
      isSubscription: false,
      frequencyType: 'Unknown',
    }
  return {
    type: 'Tidewell',
    availability: sellsOnce(product) ? 'All' : 'SubscriptionOnly',
    isSubscription: true,
    ...intervalsOf(product),
  }
}

/** Members see the club's prices. */
const isClubMember = (request: FastifyRequest) => Boolean(findCustomer(request)?.registeredServices.isVip)

/**
 * The reduced price is added only when it is below the regular one: 2000 pence with 20 percent off
 * gives base 20 and promotionBase 16. Multibuys and bundles leave the unit price alone, so they
 * add nothing here.
 */
const oncePrice = (product: Product, variant: Variant, isMember: boolean) => {
  const { pence } = variant
  if (pence === null) return { base: null }
  const today = priceToday(product, variant, isMember) ?? pence
  return { base: pounds(pence), ...(today < pence && { promotionBase: pounds(today) }) }
}

const repeatEntry = (
  product: Product,
  variant: Variant,
  isMember: boolean,
): PurchaseTypePrice | undefined => {
  const pence = repeatPrice(product, variant, isMember)
  if (!sellsOnRepeat(product) || pence === null) return undefined
  const before = repeatPriceBeforeOffer(variant)
  // An offer that beats the repeat saving shows all three steps: 1000 pence with 20 percent off
  // gives base 10, tidewellBase 9.5 and promotionBase 8. Without an offer the base is the repeat
  // price itself, 9.5.
  return {
    purchaseType: 'Tidewell',
    price:
      pence < before
        ? { base: pounds(variant.pence ?? 0), tidewellBase: pounds(before), promotionBase: pounds(pence) }
        : { base: pounds(pence) },
    pricePerUom: perUnit(product, variant, pence),
    purchaseTypeText: 'tidewell',
    discount: 'Save 5% on every order',
  }
}

const asVariant = (
  request: FastifyRequest,
  product: Product,
  variant: Variant,
  place: number,
): ProductVariant => {
  const isMember = isClubMember(request)
  const price = oncePrice(product, variant, isMember)
  // Worked out from today's price, so it falls along with a reduction.
  const unit = perUnit(product, variant, priceToday(product, variant, isMember))
  const ways = waysOf(variant.stock)
  const repeat = repeatEntry(product, variant, isMember)
  return {
    id: variant.id,
    name: product.variants.length > 1 ? `${product.name}, ${variant.label}` : product.name,
    label: variant.label,
    price,
    pricePerUom: unit,
    prices: [
      { purchaseType: 'OneTimePurchase', price, pricePerUom: unit, purchaseTypeText: 'one-time purchase' },
      ...(repeat ? [repeat] : []),
    ],
    imageUrls: variantPictures(request, product, variant),
    isInStock: isInStock(request, variant.id),
    isBuyable: variant.pence !== null,
    displayOrder: place,
    availableForHomeDelivery: ways.delivery,
    availableForClickAndCollect: ways.collection && !variant.treatment,
    promotionDescriptions: promotionLines(product),
    subscriptionOptions: repeatOptions(product, variant),
  }
}

const promotionLines = ({ promotion }: Product) =>
  promotion ? [{ description: offerNameOf(promotion) }] : []

/** What the shopper is asked to pick. */
const choiceOf = ({ range, variants }: Product): string =>
  range.by ?? (variants[0]?.treatment ? 'Pet weight' : 'Size')

const selectorsOf = (product: Product): ItemSelector[] => {
  const { variants } = product
  const values = variants.map(({ id, label, treatment }) => ({
    productId: id,
    label,
    ...(treatment && { applicableTo: [treatment.pet] }),
  }))
  // Variants without a treatment add nothing, so ordinary goods get no pet selector. The set keeps
  // the order of first appearance: a plan for both pets lists Dog, then Cat.
  const pets = [...new Set(variants.flatMap(({ treatment }) => treatment?.pet ?? []))]
  return [
    ...(pets.length
      ? [{ key: 'Pet type', selectorValues: pets.map((label) => ({ productId: null, label })) }]
      : []),
    { key: choiceOf(product), selectorValues: values },
  ]
}

/**
 * A single variant can show its regular price beside the reduced one. Several give the span of
 * today's prices: 500 and 1200 pence become min 5 and max 12, and variants without a price are
 * passed over.
 */
const basePrice = (product: Product, isMember: boolean) => {
  const [only] = product.variants
  return product.variants.length === 1 && only
    ? oncePrice(product, only, isMember)
    : span(product.variants.map((variant) => priceToday(product, variant, isMember)))
}

export const productPage = (request: FastifyRequest, product: Product): BaseProduct => {
  const isMember = isClubMember(request)
  const [only] = product.variants
  return {
    baseProductId: product.id,
    name: product.name,
    label: choiceOf(product).toLowerCase(),
    brand: [product.brand],
    imageUrls: picturesOf(request, product),
    callouts: calloutsOf(product),
    promotionDescriptions: promotionLines(product),
    itemSelectors: selectorsOf(product),
    price: basePrice(product, isMember),
    pricePerUom:
      product.variants.length === 1 && only
        ? perUnit(product, only, priceToday(product, only, isMember))
        : undefined,
    products: product.variants.map((variant, place) => asVariant(request, product, variant, place + 1)),
    offerTermsAndConditions: product.promotion && [
      {
        header: offerNameOf(product.promotion),
        body: [product.promotion.terms, ...(isReduced(product) ? ['Not together with another offer.'] : [])],
      },
    ],
    ...textsOf(product),
  }
}
