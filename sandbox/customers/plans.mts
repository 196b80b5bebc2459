/*
 * Holds the session's repeat deliveries and health plans in one list for all customers, and
 * starts, finds, changes and checks them. plansOf narrows the list to one customer and requirePlan
 * to one plan; both give the held objects themselves, so what changeLines writes is seen by later
 * reads. startPlans adds to the same list from a paid basket. The small builders card, line and
 * plan fill in defaults for the seed and for new plans alike.
 */
import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import type { PaymentCard } from '../../src/api/contract/customers.ts'
import type { PlanItemUpdate } from '../../src/api/contract/subscriptions.ts'
import type { Basket, RepeatChoice } from '../catalogue/baskets.mts'
import { findVariant } from '../catalogue/products.mts'
import { centreId } from '../catalogue/stores.mts'
import { notFound } from '../core/refusal.mts'
import { defineState } from '../core/session.mts'
import { expiry } from './accounts.mts'
import type { PaidWith } from './orders.mts'

export type PlanLine = {
  id: string
  productId: string
  quantity: number
  frequency: number
  /**
   * Only Months is told apart in plan-records.mts; other values count as weeks there.
   */
  frequencyType: string
  /** Whom a health plan treats. */
  pet?: { id: string; name: string }
}

/** Health plans and repeat deliveries. */
export type HeldPlan = {
  id: string
  /**
   * Sent to the app as subscriptionPlanId, while requirePlan looks for the id.
   */
  number: string
  customerId: string
  type: RepeatChoice['type']
  /**
   * A plan that has ended stays in the list; suitsPlan passes over it.
   */
  isActive: boolean
  lines: PlanLine[]
  /** Without a store it is delivered. */
  storeId?: string
  /**
   * If it names no saved address, placeOf takes the customer's first.
   */
  addressId?: string
  card?: PaymentCard
  provider: 'Card' | 'PayPal' | 'Pva'
  /** Days until the next order arrives; none is planned without it. */
  nextIn?: number
}

/**
 * The same ids stand in orders.mts and have to match the keys of accounts.
 */
const hannah = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01'
const daniel = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a02'

const card = (more: Partial<PaymentCard> = {}): PaymentCard => ({
  cardId: 'card-hannah-visa',
  cardType: 'Visa',
  endOfCardNumber: '1111',
  expiryDate: expiry(2),
  isExpired: false,
  isPrimary: false,
  nameOnCard: 'Mrs H Whitcombe',
  billingAddressId: 'address-hannah-billing',
  ...more,
})

const line = (id: string, productId: string, more: Partial<PlanLine> = {}): PlanLine => ({
  id,
  productId,
  quantity: 1,
  frequency: 4,
  frequencyType: 'Weeks',
  ...more,
})

/**
 * Overrides are spread last, so an explicit undefined clears a default: the collected plan drops
 * the home address that way, and the unpaid one its next order.
 */
const plan = (id: string, number: string, more: Partial<HeldPlan>): HeldPlan => ({
  id,
  number,
  customerId: hannah,
  type: 'Tidewell',
  isActive: true,
  lines: [],
  addressId: 'address-hannah-home',
  provider: 'Card',
  nextIn: 12,
  ...more,
})

/** One of each kind that the app tells apart. */
export const plans = defineState('plans', (): HeldPlan[] => [
  plan('plan-food', 'TW-118204', {
    card: card(),
    lines: [
      line('plan-food-1', '10957702', { quantity: 2, frequency: 6 }),
      line('plan-food-2', '10957702', { frequency: 12 }),
    ],
  }),
  plan('plan-olive', 'HP-204417', {
    type: 'HealthPlan',
    card: card({
      cardId: 'card-hannah-old',
      endOfCardNumber: '4444',
      cardType: 'MasterCard',
      expiryDate: expiry(-1),
      isExpired: true,
    }),
    nextIn: 9,
    lines: [
      line('plan-olive-1', '90020006', {
        frequency: 1,
        frequencyType: 'Months',
        pet: { id: 'pet-olive', name: 'Olive' },
      }),
    ],
  }),
  plan('plan-collected', 'TW-118377', {
    addressId: undefined,
    storeId: centreId('Stockport'),
    provider: 'PayPal',
    nextIn: 20,
    lines: [line('plan-collected-1', '10957702')],
  }),
  plan('plan-unpaid', 'TW-118590', { nextIn: undefined, lines: [line('plan-unpaid-1', '10957702')] }),
  plan('plan-ended', 'TW-101377', {
    isActive: false,
    card: card(),
    nextIn: undefined,
    lines: [line('plan-ended-1', '10957702')],
  }),
  plan('plan-daniel', 'TW-119001', {
    customerId: daniel,
    addressId: undefined,
    card: card({
      cardId: 'card-daniel',
      endOfCardNumber: '4242',
      nameOnCard: 'Mr D Okafor',
      billingAddressId: 'address-daniel-home',
    }),
    lines: [line('plan-daniel-1', '10957702')],
  }),
])

export const plansOf = (request: FastifyRequest, customerId: string) =>
  plans(request).filter((held) => held.customerId === customerId)

/**
 * Another customer's plan is refused just like an unknown id, with 404.
 */
export const requirePlan = (request: FastifyRequest, customerId: string, id: string): HeldPlan => {
  const found = plansOf(request, customerId).find((held) => held.id === id)
  if (!found) throw notFound('The plan')
  return found
}

type OrderDetails = {
  addressId?: string | undefined
  payment: PaidWith
}

/** What an order with repeat lines begins: a plan for each treated pet, and one for everything else. */
export const startPlans = (
  request: FastifyRequest,
  customerId: string,
  { lines, deliveryMethod, storeId }: Basket,
  { addressId, payment }: OrderDetails,
) => {
  const held = plans(request)
  // PayPal leaves the plan without a card. For a card, the provider comes from the default in
  // plan.
  const paid: Partial<HeldPlan> =
    payment.method === 'PayPal'
      ? { provider: 'PayPal' }
      : { card: card({ ...payment, cardId: randomUUID(), nameOnCard: '' }) }
  const begin = (type: HeldPlan['type'], own: PlanLine[]) => {
    // No plan is begun without lines, which skipNext also relies on.
    if (!own.length) return
    // The list grows with each plan begun, so the plans of one order get different numbers: after
    // the six seeded ones, HP-204506 and then TW-204507.
    const number = `${type === 'HealthPlan' ? 'HP' : 'TW'}-${204_500 + held.length}`
    // Either branch sets addressId, if only to undefined, because the default in plan is an
    // address of a seeded customer and would otherwise stay on the new plan.
    const where = deliveryMethod === 'ClickAndCollect' ? { storeId, addressId: undefined } : { addressId }
    // The newest goes first, and its next order is due in 30 days.
    held.unshift(plan(randomUUID(), number, { customerId, type, lines: own, nextIn: 30, ...where, ...paid }))
  }
  // Lines bought once drop out. The type travels beside the line's fields and is taken off again
  // before the line is stored.
  const repeated = lines.flatMap(({ repeat, productId, quantity }) => {
    if (!repeat) return []
    const { frequency, frequencyType, metadata, type } = repeat
    const { globalPetId, petName = '' } = metadata ?? {}
    const pet = globalPetId ? { id: globalPetId, name: petName } : undefined
    return [{ type, ...line(randomUUID(), productId, { quantity, frequency, frequencyType, pet }) }]
  })
  // Each health plan line with a pet becomes a plan of its own, even for the same pet, while all
  // Tidewell lines share one.
  for (const { type, ...own } of repeated) if (type === 'HealthPlan' && own.pet) begin(type, [own])
  begin(
    'Tidewell',
    repeated.filter(({ type }) => type === 'Tidewell').map(({ type: _type, ...own }) => own),
  )
}

/**
 * Looks only among this plan's lines and writes into them in place. Quantity and frequency change;
 * the unit of the interval stays.
 */
export const changeLines = (held: HeldPlan, changes: PlanItemUpdate[]) => {
  for (const { subscriptionItemId, quantity, frequency } of changes) {
    const found = held.lines.find(({ id }) => id === subscriptionItemId)
    if (!found) throw notFound('The line')
    Object.assign(found, { quantity, frequency })
  }
}

/** Whether the pet's plan is still right for it at this weight. */
export const suitsPlan = (request: FastifyRequest, petId: string, grams: number) =>
  plans(request)
    .filter(({ isActive }) => isActive)
    .flatMap(({ lines }) => lines)
    .filter(({ pet }) => pet?.id === petId)
    .every(({ productId }) => {
      // Grams become kilograms and both limits count as inside: 4000 grams is 4, which suits a
      // range from 4 to 10. A product without a treatment range suits at every weight, and a pet
      // without an active plan passes too, as every holds for an empty list.
      const range = findVariant(productId)?.variant.treatment
      return !range || (grams / 1000 >= range.lowerWeight && grams / 1000 <= range.upperWeight)
    })
