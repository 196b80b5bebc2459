import type { FastifyRequest } from 'fastify'

import type {
  BasketDiscount,
  BasketLine,
  BasketSummary,
  StockLevel,
  StockWarning,
} from '../../src/api/contract/basket.ts'
import { accounts } from '../customers/customers.mts'
import { vouchers } from '../customers/vouchers.mts'
import { countOf, type Basket, type HeldLine } from './baskets.mts'
import { openCodes, voucherRules } from './discount-codes.mts'
import { picturesOf, variantPictures } from './pictures.mts'
import { intervalsOf, pounds, sellsOnce } from './prices.mts'
import { findVariant } from './products.mts'
import { codeSaving, lineOffer, linePrice, offerSavings, regularPrice, type TillLine } from './savings.mts'
import { stockOf, waysOf } from './stock.mts'

type Held = HeldLine & TillLine

const withProducts = ({ lines }: Basket): Held[] =>
  lines.flatMap((line) => {
    const found = findVariant(line.productId)
    return found ? [{ ...line, ...found, isRepeat: Boolean(line.repeat) }] : []
  })

const levelOf = (available: number, wanted: number): StockLevel =>
  available === 0 ? 'OutOfStock' : available < wanted ? 'Limited' : 'Available'

const purchaseOf = ({ product, repeat, variant }: Held): BasketLine['productSubscriptionResponse'] => {
  if (!repeat && !product.range.repeat) return null
  const { frequencies, frequencyType } = intervalsOf(product)
  return {
    itemType: repeat ? 'SubscriptionOnly' : 'OneTimePurchase',
    subscriptionType: repeat?.type ?? 'Tidewell',
    availability: variant.treatment || !sellsOnce(product) ? 'SubscriptionOnly' : 'All',
    frequencies,
    subscriptionFrequency: frequencyType,
    ...(repeat && {
      selectedFrequency: repeat.frequency,
      selectedFrequencyType: repeat.frequencyType,
      subscriptionMetadata: repeat.metadata,
    }),
    petTreatmentTypes: variant.treatment?.types,
  }
}

const asLine = (request: FastifyRequest, line: Held, isMember: boolean): BasketLine => {
  const { product, variant, quantity } = line
  const stock = stockOf(request, variant.id) ?? { delivery: 0, collection: 0 }
  const ways = waysOf(variant.stock)
  const [price, today] = [regularPrice(line), linePrice(line, isMember)]
  const groupOffer = product.promotion && /multibuy|bundle/.test(product.promotion.kind) && !line.isRepeat
  return {
    basketItemId: line.id,
    baseProductId: product.id,
    productId: variant.id,
    name: product.name,
    label: variant.label,
    quantity,
    price: pounds(price),
    promotionPrice: today < price ? pounds(today) : null,
    imageUrl: [...variantPictures(request, product, variant), ...picturesOf(request, product)][0] ?? '',
    promotionDescription: lineOffer(line, isMember) ?? (groupOffer ? product.promotion?.name : undefined),
    productDiscountType: [line.repeat?.type === 'Tidewell' && 'Tidewell', today < price && 'Promotion']
      .filter(Boolean)
      .join(', '),
    availableForClickAndCollect: ways.collection && !variant.treatment,
    availableForHomeDelivery: ways.delivery,
    availableClickAndCollectQuantity: variant.treatment ? 0 : stock.collection,
    availableHomeDeliveryQuantity: stock.delivery,
    clickAndCollectStockLevel: levelOf(variant.treatment ? 0 : stock.collection, quantity),
    homeDeliveryStockLevel: levelOf(stock.delivery, quantity),
    productSubscriptionResponse: purchaseOf(line),
  }
}

const discountsOf = (basket: Basket, lines: Held[], isMember: boolean): BasketDiscount[] => [
  ...offerSavings(lines, isMember).map(({ description, pence }) => ({
    type: 'promotion',
    isRemovable: false,
    discountDisplayText: description,
    description,
    value: pounds(pence),
    isUnqualifiedInBasket: false,
  })),
  ...basket.codes.flatMap((code) => {
    const voucher = voucherRules.find((rule) => rule.code === code)
    const rule = voucher ?? openCodes.find((known) => known.code === code)
    if (!rule) return []
    const saved = codeSaving(rule, lines, isMember)
    return [
      {
        code,
        type: voucher ? 'voucher' : 'discountCode',
        isRemovable: true,
        discountDisplayText: rule.text,
        description: rule.text,
        value: pounds(saved),
        isUnqualifiedInBasket: Boolean(voucher) && saved === 0,
      },
    ]
  }),
]

const warningsOf = (levels: StockLevel[]): StockWarning[] =>
  (['OutOfStock', 'Limited'] as const).filter((level) => levels.includes(level))

/** Pence from which standard delivery is free: plans always travel free, repeat orders sooner. */
const freeDeliveryFrom = (lines: Held[]) => {
  const bought = lines.filter(({ variant }) => !variant.treatment)
  if (lines.length > 0 && bought.length === 0) return 0
  return bought.length > 0 && bought.every(({ isRepeat }) => isRepeat) ? 2500 : 4500
}

export const summaryOf = (request: FastifyRequest, basket: Basket): BasketSummary => {
  const held = withProducts(basket)
  const isMember = Boolean(accounts(request)[basket.customerId ?? '']?.customer.registeredServices.isVip)
  const items = held.map((line) => asLine(request, line, isMember))
  const discounts = discountsOf(basket, held, isMember)
  const saved = discounts.reduce((sum, { value }) => sum + Math.round(value * 100), 0)
  const total = Math.max(0, held.reduce((sum, line) => sum + regularPrice(line), 0) - saved)
  return {
    count: countOf(basket),
    items,
    totalPrice: pounds(total),
    deliveryMethod: basket.deliveryMethod,
    clickAndCollectStoreId: basket.storeId,
    clickAndCollectWarnings: warningsOf(items.map((item) => item.clickAndCollectStockLevel)),
    homeDeliveryWarnings: warningsOf(items.map((item) => item.homeDeliveryStockLevel)),
    totalRemainingForFreeDelivery: pounds(Math.max(0, freeDeliveryFrom(held) - total)),
    discounts,
  }
}

/** The customer's voucher of that code, when it may be used online. */
export const findVoucher = (request: FastifyRequest, { customerId = '' }: Basket, code: string) =>
  vouchers(request)[customerId]?.find((voucher) => voucher.code === code)
