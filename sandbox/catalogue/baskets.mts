import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import type {
  AddOneTimeItemBody,
  AddSubscriptionItemBody,
  DeliveryMethod,
  SubscriptionMetadata,
} from '../../src/api/contract/basket.ts'
import { hasHabit } from '../core/habits.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { defineState } from '../core/session.mts'
import { requireAccount } from '../customers/customers.mts'
import { intervalsOf, sellsOnce } from './prices.mts'
import { findVariant } from './products.mts'
import { isInStock } from './stock.mts'

export type RepeatChoice = {
  type: 'Tidewell' | 'HealthPlan'
  frequency: number
  frequencyType: string
  metadata?: SubscriptionMetadata
  lastTreatmentDate?: string
}

export type HeldLine = { id: string; productId: string; quantity: number; repeat?: RepeatChoice }

export type Basket = {
  id: string
  /** The signed-in customer it belongs to. */
  customerId?: string
  lines: HeldLine[]
  deliveryMethod: DeliveryMethod
  storeId?: string
  codes: string[]
  isOrdered?: boolean
}

const mostOfOne = 99

export const baskets = defineState('baskets', () => ({}) as Record<string, Basket>)

const signedIn = (request: FastifyRequest) =>
  request.headers.authorization ? requireAccount(request) : undefined

/** A guest's basket becomes the customer's own once they come back signed in. */
const adopt = (request: FastifyRequest, basket: Basket) => {
  const account = signedIn(request)
  if (!account || basket.customerId || basket.isOrdered) return
  basket.customerId = account.customer.globalCustomerId
  account.latestBasketId = basket.id
}

const emptyBasket = () => ({ lines: [], deliveryMethod: 'Unknown', codes: [] }) satisfies Partial<Basket>

export const createBasket = (request: FastifyRequest): Basket => {
  const held = baskets(request)[signedIn(request)?.latestBasketId ?? '']
  if (held && hasHabit(request, 'one-basket')) return held
  const basket: Basket = { id: randomUUID(), ...emptyBasket() }
  baskets(request)[basket.id] = basket
  adopt(request, basket)
  return basket
}

/** Nobody is told that another customer's basket exists. */
export const requireBasket = (request: FastifyRequest, id: string): Basket => {
  const basket = baskets(request)[id]
  const isOthers = basket?.customerId && basket.customerId !== signedIn(request)?.customer.globalCustomerId
  if (!basket || isOthers) throw notFound('The basket')
  if (basket.isOrdered && request.method !== 'GET') throw new Refusal(409, 'The basket was ordered')
  adopt(request, basket)
  return basket
}

/** An order was made of it. */
export const closeBasket = (request: FastifyRequest, basket: Basket): void => {
  const { id } = basket
  if (hasHabit(request, 'one-basket')) {
    Object.assign(basket, { storeId: undefined, ...emptyBasket() })
    return
  }
  if (hasHabit(request, 'ordered-kept')) basket.isOrdered = true
  else delete baskets(request)[id]
  const account = signedIn(request)
  if (account?.latestBasketId === id) account.latestBasketId = undefined
}

export const countOf = ({ lines }: Basket): number => lines.reduce((sum, { quantity }) => sum + quantity, 0)

const refuse = (detail: string, errorCode: string): never => {
  throw new Refusal(422, detail, { errorCode })
}

const checkQuantity = (quantity: number) => {
  if (!Number.isInteger(quantity) || quantity < 1 || quantity > mostOfOne)
    refuse(`The quantity must be a whole number from 1 to ${mostOfOne}`, 'InvalidQuantity')
}

const findForSale = (request: FastifyRequest, { baseProductId, productId, quantity }: AddOneTimeItemBody) => {
  const found = findVariant(productId)
  if (!found || found.product.id !== baseProductId.replace(/\.\d+$/, '')) throw notFound('The product')
  checkQuantity(quantity)
  if (found.variant.pence === null) refuse('The product can’t be bought', 'NotBuyable')
  if (!isInStock(request, productId)) refuse('The product is out of stock', 'OutOfStock')
  return found
}

/** The same thing bought the same way is one line. */
const put = (basket: Basket, line: Omit<HeldLine, 'id'>): HeldLine => {
  const same = basket.lines.find(
    ({ productId, repeat }) =>
      productId === line.productId &&
      repeat?.type === line.repeat?.type &&
      repeat?.frequency === line.repeat?.frequency &&
      repeat?.metadata?.globalPetId === line.repeat?.metadata?.globalPetId &&
      repeat?.metadata?.petName === line.repeat?.metadata?.petName,
  )
  if (same) {
    if (line.repeat?.type === 'HealthPlan') refuse('This pet’s plan is in the basket', 'PlanInBasket')
    checkQuantity(same.quantity + line.quantity)
    same.quantity += line.quantity
    return same
  }
  const added = { id: randomUUID(), ...line }
  basket.lines.push(added)
  return added
}

export const addOnce = (request: FastifyRequest, basket: Basket, item: AddOneTimeItemBody): HeldLine => {
  const { product, variant } = findForSale(request, item)
  if (variant.treatment || !sellsOnce(product))
    refuse('The product is sold on subscription only', 'SubscriptionOnly')
  return put(basket, { productId: item.productId, quantity: item.quantity })
}

export const addOnRepeat = (
  request: FastifyRequest,
  basket: Basket,
  item: AddSubscriptionItemBody,
): HeldLine => {
  const { product, variant } = findForSale(request, item)
  const type = variant.treatment ? 'HealthPlan' : 'Tidewell'
  if (item.subscriptionType !== type || !(product.range.repeat || variant.treatment))
    refuse(`The product isn’t offered as ${item.subscriptionType}`, 'SubscriptionNotOffered')
  const { frequencies, frequencyType } = intervalsOf(product)
  if (!frequencies.includes(item.frequency) || item.frequencyType !== frequencyType)
    refuse(`It comes every ${frequencies.join(', ')} ${frequencyType}`, 'FrequencyNotOffered')
  if (variant.treatment && item.quantity !== 1) refuse('A plan is for one pet', 'InvalidQuantity')
  const { frequency, subscriptionMetadata: metadata, lastTreatmentDate } = item
  return put(basket, {
    productId: item.productId,
    quantity: item.quantity,
    repeat: { type, frequency, frequencyType, metadata, lastTreatmentDate },
  })
}

const findLine = (basket: Basket, id: string): HeldLine => {
  const line = basket.lines.find((held) => held.id === id)
  if (!line) throw notFound('The basket item')
  return line
}

export const changeQuantity = (basket: Basket, id: string, productId: string, quantity: number): void => {
  const line = findLine(basket, id)
  if (line.productId !== productId) refuse('The basket item holds another product', 'ProductMismatch')
  checkQuantity(quantity)
  if (line.repeat?.type === 'HealthPlan' && quantity !== 1) refuse('A plan is for one pet', 'InvalidQuantity')
  line.quantity = quantity
}

export const removeLine = (basket: Basket, id: string): void => {
  basket.lines.splice(basket.lines.indexOf(findLine(basket, id)), 1)
}
