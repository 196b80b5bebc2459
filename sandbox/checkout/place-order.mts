/*
 * Turns a paid checkout into an order, and an order into the summary shown as its confirmation.
 * Placing first looks for an order already made from the checkout, then checks payment, stores the
 * new order, and only after that starts plans, drops used vouchers, closes the basket and deletes
 * the checkout. The confirmation is built from the order itself, as the checkout is gone by then.
 */
import type { FastifyRequest } from 'fastify'

import type { OrderConfirmationSummary } from '../../src/api/contract/checkout.ts'
import { closeBasket } from '../catalogue/baskets.mts'
import { Refusal } from '../core/refusal.mts'
import { accounts } from '../customers/customers.mts'
import { asOrder, orders, type PlacedOrder } from '../customers/orders.mts'
import { startPlans } from '../customers/plans.mts'
import { vouchers } from '../customers/vouchers.mts'
import { checkouts, collectionDate, dayInWords, isCollected, requireCheckout } from './checkouts.mts'

/**
 * Order numbers go up in sevens from here: with two orders already in the list, the next is
 * 204530014. They stay distinct only as long as no order leaves the list.
 */
const firstNumber = 204_530_000

export const placeOrder = (request: FastifyRequest, checkoutId: string): PlacedOrder => {
  // An answer can get lost: whoever asks again gets the same order.
  const earlier = orders(request).find((order) => order.checkoutId === checkoutId)
  // This return must stay ahead of requireCheckout: a successful call deletes the checkout, so a
  // repeat can find only the order.
  if (earlier) return earlier
  const { checkout, owner, basket } = requireCheckout(request, checkoutId)
  const { payment, delivery, address, recipient } = checkout
  // A refusal here comes before the writes below, so the basket, vouchers and checkout stay open
  // for another try.
  if (!payment) throw new Refusal(422, 'The checkout isn’t paid', { errorCode: 'NotPaid' })
  const placed = orders(request)
  // A delivered basket takes the end of its delivery estimate. If no date comes out, the order
  // falls back to the moment of placing.
  const date = isCollected(basket) ? collectionDate(request, basket) : delivery?.etaEndTime
  const now = new Date().toISOString()
  const order: PlacedOrder = {
    checkoutId,
    orderId: String(firstNumber + placed.length * 7),
    emailAddress: owner.customer.email.emailAddress,
    orderDate: now,
    deliveryDate: date ?? now,
    status: 'Processing',
    basket: {
      ...basket,
      customerId: checkout.customerId,
      deliveryMethod: isCollected(basket) ? 'ClickAndCollect' : 'HomeDelivery',
    },
    address,
    deliveryPrice: isCollected(basket) ? 0 : (delivery?.deliveryPrice ?? 0),
    parcels: [],
    fullName: recipient && `${recipient.firstName} ${recipient.lastName}`,
    payment,
  }
  // Newest first. The list's length was read for the order number above, so the order must be
  // built before it goes in.
  placed.unshift(order)
  // The saved address is found by its first line alone: the first match wins, and no match leaves
  // addressId undefined.
  startPlans(request, checkout.customerId, basket, {
    addressId: owner.customer.deliveryAddresses.find(({ line1 }) => line1 === address?.line1)?.id,
    payment,
  })
  const held = vouchers(request)
  // Only the codes used in this basket go. A customer without a voucher list gives undefined, and
  // the store is left as it is.
  const left = held[checkout.customerId]?.filter(({ code }) => !basket.codes.includes(code))
  if (left) held[checkout.customerId] = left
  closeBasket(request, basket)
  delete checkouts(request)[checkoutId]
  return order
}

export const asConfirmation = (request: FastifyRequest, order: PlacedOrder): OrderConfirmationSummary => {
  const { orderId, delivery, storeName, orderItems, ...totals } = asOrder(request, order)
  // The empty object keeps the destructuring from failing when no account is found; the order's
  // own name and email come first anyway.
  const { firstName, lastName, email } = accounts(request)[order.basket.customerId ?? '']?.customer ?? {}
  const isCollection = delivery.method === 'ClickAndCollect'
  const { line1, line2, city, postcode } = delivery.address ?? {}
  const day = dayInWords(order.deliveryDate)
  // Filtering before the join drops missing parts, so an address without line2 gets no double
  // comma, and the false that a home delivery puts in the store's place disappears too.
  return {
    orderNumber: orderId,
    emailAddress: order.emailAddress ?? email?.emailAddress ?? '',
    fullName: order.fullName ?? [firstName, lastName].filter(Boolean).join(' '),
    deliveryMethod: isCollection ? 'Click & Collect' : 'Home delivery',
    deliveryAddress: [isCollection && storeName, line1, line2, city, postcode].filter(Boolean).join(', '),
    ...(isCollection ? { storeName, earliestClickAndCollectDate: day } : { deliveredByDate: day }),
    paymentMethod: order.payment?.method ?? 'Card',
    ...(order.payment?.method === 'Card' && {
      cardType: order.payment.cardType,
      lastFourDigitsOfCardNumber: order.payment.endOfCardNumber,
    }),
    currency: 'GBP',
    totalPrice: totals.totalPrice,
    totalItemPrice: totals.totalItemPrice,
    deliveryPrice: delivery.price,
    discounts: totals.discounts,
    items: orderItems,
  }
}
