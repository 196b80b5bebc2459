import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'

import type { PaymentResult } from '../../src/api/contract/checkout.ts'
import type { NewPaymentCard, PaymentCard } from '../../src/api/contract/customers.ts'
import { notFound, Refusal } from '../core/refusal.mts'
import { defineState, openSession, sessionOf } from '../core/session.mts'
import { signToken } from '../core/tokens.mts'
import type { Account } from '../customers/accounts.mts'
import { outcomeOf, saveCard } from '../customers/cards.mts'
import { accounts } from '../customers/customers.mts'
import type { PaidWith } from '../customers/orders.mts'
import { plans } from '../customers/plans.mts'
import {
  asCheckout,
  canSupply,
  checkouts,
  isCollected,
  requireCheckout,
  type Checkout,
} from './checkouts.mts'

export type Payment = {
  id: string
  checkoutId: string
  /** Who pays for an order. */
  customerId?: string | undefined
  status: 'Challenged' | 'Authorised' | 'Failed'
  amount: number
  with: PaidWith
  /** Opens the page on which the shopper decides. */
  key: string
  /** Where PayPal leads afterwards. */
  returnTo?: { approved: string; cancelled: string }
  /** Kept with its customer once the bank is satisfied. */
  newCard?: NewCard
}

type Purpose = Pick<NewPaymentCard, 'isPrimary' | 'isHidden' | 'subscriptionId'>
type NewCard = Purpose & { customerId: string; card: PaymentCard }

export const payments = defineState('payments', () => ({}) as Record<string, Payment>)

/** A reader of the answer takes the body for this very text. */
export class ItemsUnavailable extends Error {}

/** What can't be paid for: nothing is taken for an order that couldn't be sent. */
export const requirePayable = (request: FastifyRequest, checkoutId: string) => {
  const found = requireCheckout(request, checkoutId)
  const { checkout, basket } = found
  if (basket.lines.length === 0 || !canSupply(request, basket)) throw new ItemsUnavailable()
  const isReady = isCollected(basket) ? checkout.recipient : checkout.address && checkout.delivery
  if (!isReady)
    throw new Refusal(422, 'The delivery details are incomplete', { errorCode: 'DeliveryIncomplete' })
  return { ...found, amount: asCheckout(request, checkout, basket).totalPrice }
}

export const startPayment = (
  request: FastifyRequest,
  checkout: Checkout | undefined,
  details: Pick<Payment, 'amount' | 'with' | 'status' | 'returnTo' | 'newCard'>,
): Payment => {
  const id = randomUUID()
  const key = signToken({ session: sessionOf(request).id, paymentId: id })
  const payment = { id, checkoutId: checkout?.id ?? '', customerId: checkout?.customerId, key, ...details }
  payments(request)[id] = payment
  if (payment.status === 'Authorised' && checkout) checkout.payment = payment.with
  return payment
}

export const payByCard = (
  request: FastifyRequest,
  checkout: Checkout,
  amount: number,
  card: PaymentCard,
): PaymentResult => {
  const outcome = outcomeOf(card)
  if (outcome === 'Refused')
    throw new Refusal(422, 'The card’s issuer refused the payment', { errorCode: 'PaymentRefused' })
  const { cardType, endOfCardNumber } = card
  const paid = { method: 'Card', cardType, endOfCardNumber } as const
  const payment = startPayment(request, checkout, { amount, with: paid, status: outcome })
  const { id, status } = payment
  return status === 'Challenged' ? { status, ...challengeOf(payment) } : { status, paymentId: id }
}

const challengeOf = ({ id, key }: Payment) => {
  const metadata = Buffer.from(JSON.stringify({ paymentId: id, version: '2.2.0' })).toString('base64')
  return { paymentId: id, threeDChallengeResponse: { metadata, jwt: key } }
}

/** From now on the customer has the card, or their plan is paid by it. */
const acceptCard = (
  request: Parameters<typeof accounts>[0],
  { customerId, card, isPrimary, isHidden, subscriptionId }: NewCard,
) => {
  const plan = plans(request).find(({ id }) => id === subscriptionId)
  if (plan) Object.assign(plan, { card, provider: 'Card' })
  const cards = accounts(request)[customerId]?.cards
  if (cards && !isHidden) saveCard(cards, card, isPrimary)
}

/** Some banks want to be asked before a card is kept. */
export const keepCard = (
  request: FastifyRequest,
  { customer }: Account,
  card: PaymentCard,
  { isPrimary, isHidden, subscriptionId }: Purpose,
) => {
  const outcome = outcomeOf(card)
  if (outcome === 'Refused')
    throw new Refusal(422, 'The card’s issuer refused it', { errorCode: 'CardRefused' })
  const newCard = { customerId: customer.globalCustomerId, card, isPrimary, isHidden, subscriptionId }
  if (outcome === 'Authorised') {
    acceptCard(request, newCard)
    return {}
  }
  const { cardType, endOfCardNumber } = card
  const held = { method: 'Card', cardType, endOfCardNumber } as const
  return challengeOf(startPayment(request, undefined, { amount: 0, with: held, status: outcome, newCard }))
}

/** The approval pages carry neither a token nor the header that names a session: their key tells both. */
export const findByKey = (key = '') => {
  try {
    const claims: unknown = JSON.parse(Buffer.from(key.split('.')[1] ?? '', 'base64url').toString())
    const { session, paymentId } = claims as { session: string; paymentId: string }
    const held = openSession(session)
    const payment = payments(held)[paymentId]
    if (payment?.key === key) {
      return { payment, held, checkout: checkouts(held)[payment.checkoutId] }
    }
  } catch {
    // Not one of our keys.
  }
  throw notFound('The payment')
}

export const decide = (key: string | undefined, isApproved: boolean) => {
  const { payment, checkout, held } = findByKey(key)
  if (payment.status !== 'Challenged') return
  payment.status = isApproved ? 'Authorised' : 'Failed'
  const { newCard } = payment
  if (isApproved && newCard) acceptCard(held, newCard)
  // PayPal's money comes only once it is asked for.
  if (isApproved && checkout && payment.with.method === 'Card') checkout.payment = payment.with
}
