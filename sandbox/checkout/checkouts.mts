/*
 * Keeps each session's checkouts and works out what they cost, when they arrive and whether they
 * can be supplied. A checkout holds only the id of its basket, so requireCheckout fetches the
 * basket anew and later changes to it count at once. Delivery is offered first and chosen from
 * that offer; prices and dates are then derived on every read and never stored as a total.
 */
import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import type {
  CheckoutResponse,
  CreateCheckoutBody,
  HomeDeliveryOption,
  LookupAddress,
  PersonalDetailsBody,
} from '../../src/api/contract/checkout.ts'
import { summaryOf } from '../catalogue/basket-summary.mts'
import { requireBasket, type Basket } from '../catalogue/baskets.mts'
import { canDeliver, collectionAt, homeDeliveryOptions } from '../catalogue/delivery.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { defineState } from '../core/session.mts'
import { accounts, requireAccount } from '../customers/customers.mts'
import type { PaidWith } from '../customers/orders.mts'

/**
 * The optional fields fill up as the shopper goes on, and requirePayable reads their absence as a
 * step not yet taken.
 */
export type Checkout = {
  id: string
  basketId: string
  customerId: string
  /** What was offered for the last postcode asked about. */
  offered: HomeDeliveryOption[]
  delivery?: HomeDeliveryOption
  address?: LookupAddress
  billingAddress?: LookupAddress
  billingAddressId?: string
  recipient?: PersonalDetailsBody
  /**
   * Set once money is authorised, or captured for PayPal.
   */
  payment?: PaidWith
}

export const checkouts = defineState('checkouts', () => ({}) as Record<string, Checkout>)

/** A guest is known by their checkout's id alone; a customer's checkout needs their token. */
export const checkOwner = (request: FastifyRequest, customerId: string, what: string) => {
  const owner = accounts(request)[customerId]
  // An owner without a password is a guest and passes. For others the token's account must be this
  // very one: somebody else's gets the same 404 as a missing checkout, and no token at all gives
  // 401.
  if (!owner || (owner.password && requireAccount(request) !== owner)) throw notFound(what)
  return owner
}

export const createCheckout = (request: FastifyRequest, body: CreateCheckoutBody): Checkout => {
  const customerId = body.globalCustomerId ?? ''
  const owner = checkOwner(request, customerId, 'The customer')
  const basket = requireBasket(request, body.basketId ?? '')
  if (basket.lines.length === 0) throw new Refusal(422, 'The basket is empty', { errorCode: 'EmptyBasket' })
  // Repeat lines need somebody who can sign in, so a guest is stopped here, before a checkout
  // exists.
  if (!owner.password && basket.lines.some(({ repeat }) => repeat))
    throw new Refusal(422, 'A subscription needs an account', { errorCode: 'SignInRequired' })
  const checkout = { id: randomUUID(), basketId: basket.id, customerId, offered: [] }
  checkouts(request)[checkout.id] = checkout
  return checkout
}

export const requireCheckout = (request: FastifyRequest, id: string) => {
  const checkout = checkouts(request)[id]
  if (!checkout) throw notFound('The checkout')
  const owner = checkOwner(request, checkout.customerId, 'The checkout')
  return { checkout, owner, basket: requireBasket(request, checkout.basketId) }
}

/**
 * Anything but home delivery counts as collection, even a basket for which no method has been
 * chosen.
 */
export const isCollected = ({ deliveryMethod }: Basket): boolean => deliveryMethod !== 'HomeDelivery'

export const offerDelivery = (
  request: FastifyRequest,
  checkout: Checkout,
  basket: Basket,
  postcode: string,
): HomeDeliveryOption[] => {
  checkout.offered = homeDeliveryOptions(request, postcode, {
    items: basket.lines,
    hasRepeat: basket.lines.some(({ repeat }) => repeat),
    isStandardFree: summaryOf(request, basket).totalRemainingForFreeDelivery === 0,
  })
  // A date that was chosen for another address may not hold for this one.
  const chosen = checkout.delivery?.deliveryType
  // The same type of delivery is kept with its new date and price if it is still valid. Otherwise
  // the choice is cleared, and the checkout can't be paid until a new one is made.
  checkout.delivery = checkout.offered.find(
    ({ deliveryType, status }) => deliveryType === chosen && status === 'Valid',
  )
  return checkout.offered
}

/**
 * Gives the day without the year, in the time zone of the process.
 */
export const dayInWords = (date: string): string =>
  new Date(date).toLocaleDateString('en-GB', { weekday: 'long', day: 'numeric', month: 'long' })

/** From when the chosen store has everything; undefined: it can't. */
export const collectionDate = (request: FastifyRequest, basket: Basket): string | undefined => {
  if (!basket.storeId) return undefined
  const { status, etaStartTime } = collectionAt(request, basket.storeId, basket.lines)
  return status === 'Valid' ? etaStartTime : undefined
}

/**
 * A basket to be collected can't be supplied until a store is chosen, since it has no collection
 * date before that.
 */
export const canSupply = (request: FastifyRequest, basket: Basket): boolean =>
  isCollected(basket) ? Boolean(collectionDate(request, basket)) : canDeliver(request, basket.lines)

export const asCheckout = (request: FastifyRequest, checkout: Checkout, basket: Basket): CheckoutResponse => {
  const { items, totalPrice } = summaryOf(request, basket)
  const isCollection = isCollected(basket)
  // Home delivery counts as 0 until an option is chosen, so the total can rise afterwards.
  const deliveryPrice = isCollection ? 0 : (checkout.delivery?.deliveryPrice ?? 0)
  const date = isCollection ? collectionDate(request, basket) : checkout.delivery?.etaEndTime
  // Sums of pounds drift, so both totals are rounded to pence: 0.1 + 0.2 comes out as 0.3. The
  // items are added up in whole pence and divided only at the end.
  return {
    totalPrice: Math.round((totalPrice + deliveryPrice) * 100) / 100,
    deliveryPrice,
    totalItemPrice: items.reduce((pence, { price }) => pence + Math.round(price * 100), 0) / 100,
    deliveryDate: date ? dayInWords(date) : '',
    deliveryMethod: isCollection ? 'ClickAndCollect' : 'HomeDelivery',
    items,
  }
}
