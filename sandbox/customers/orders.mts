/*
 * Keeps placed orders per session and turns one into the record that the app receives. An order
 * stores its basket rather than its priced lines: asOrder runs summaryOf over that basket at each
 * call, then adds delivery, store and address. The seed builds its baskets through held and its
 * dates through inDays, so they are relative to the moment of seeding. A customer's order is tied
 * to the account by the basket's customerId; a guest's carries an email address instead.
 */
import type { FastifyRequest } from 'fastify'

import type { CustomerOrder, OrderParcel } from '../../src/api/contract/orders.ts'
import { summaryOf } from '../catalogue/basket-summary.mts'
import type { Basket, HeldLine } from '../catalogue/baskets.mts'
import { centreId, findCentre } from '../catalogue/stores.mts'
import { defineState } from '../core/session.mts'
import { accounts } from './customers.mts'

/**
 * startPlans in plans.mts spreads the card variant into a plan's card, so its field names have to
 * match those of PaymentCard.
 */
export type PaidWith = { method: 'Card'; cardType: string; endOfCardNumber: string } | { method: 'PayPal' }

/** An order as the retailer keeps it: the basket that it was, and how far it has come. */
export type PlacedOrder = {
  orderId: string
  /** What it was made of. */
  checkoutId?: string
  /** Whose it is when it wasn't placed by a customer. */
  emailAddress?: string
  orderDate: string
  deliveryDate: string
  status: string
  /**
   * Also names the customer, the store and the delivery method, which asOrder reads from here.
   */
  basket: Basket
  /**
   * Yields to the store's address on a collected order, and goes before the customer's first saved
   * address.
   */
  address?: CustomerOrder['delivery']['address']
  /**
   * In pounds, such as 3.95, and not part of the basket's own total.
   */
  deliveryPrice: number
  parcels: OrderParcel[]
  /** Who receives or collects it; else the customer does. */
  fullName?: string
  payment?: PaidWith
}

/**
 * plans.mts repeats these ids. They have to match the keys of accounts, or asOrder finds no saved
 * address for the order.
 */
const hannah = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01'
const daniel = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a02'

/**
 * A negative count lies in the past: -2 is 48 hours ago.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()

type Line = [productId: string, quantity: number, repeat?: HeldLine['repeat']]

/**
 * Line ids count from 1 after the basket's id, such as order-1-1. The last argument is spread
 * last, so it overrides home delivery and the empty codes.
 */
const held = (id: string, lines: Line[], basket: Partial<Basket> = {}): Basket => ({
  id,
  lines: lines.map(([productId, quantity, repeat], index) => ({
    id: `${id}-${index + 1}`,
    productId,
    quantity,
    repeat,
  })),
  deliveryMethod: 'HomeDelivery',
  codes: [],
  ...basket,
})

/** The newest first. */
const seedOrders = (): PlacedOrder[] => [
  {
    orderId: '204518873',
    orderDate: inDays(-2),
    deliveryDate: inDays(1),
    status: 'Dispatched',
    basket: held(
      'order-1',
      [
        ['10957702', 1, { type: 'Tidewell', frequency: 6, frequencyType: 'Weeks' }],
        ['23769302', 2],
        ['72108602', 1],
      ],
      { customerId: hannah },
    ),
    deliveryPrice: 0,
    parcels: [
      {
        id: '15501234567890',
        carrier: 'dpduk',
        lastStatus: 'Out for delivery',
        expectedDeliveryDate: inDays(1),
        items: [
          { productId: '10957702', quantity: 1 },
          { productId: '23769302', quantity: 2 },
          { productId: '72108602', quantity: 1 },
        ],
      },
    ],
  },
  {
    orderId: '204377120',
    orderDate: inDays(-19),
    deliveryDate: inDays(-19),
    status: 'Collected',
    basket: held('order-2', [['23145502', 2]], {
      customerId: hannah,
      deliveryMethod: 'ClickAndCollect',
      storeId: centreId('Stockport'),
    }),
    deliveryPrice: 0,
    parcels: [],
  },
  {
    orderId: '204101456',
    orderDate: inDays(-48),
    deliveryDate: inDays(-45),
    status: 'Delivered',
    basket: held(
      'order-3',
      [
        ['10957702', 1],
        ['39072802', 1],
      ],
      { customerId: hannah },
    ),
    deliveryPrice: 0,
    parcels: [],
  },
  {
    orderId: '204520016',
    orderDate: inDays(-1),
    deliveryDate: inDays(0),
    status: 'ReadyToCollect',
    basket: held(
      'order-4',
      [
        ['26438102', 1],
        ['82012601', 1],
      ],
      { customerId: daniel, deliveryMethod: 'ClickAndCollect', storeId: centreId('Bristol Eastgate') },
    ),
    deliveryPrice: 0,
    parcels: [],
  },
  {
    orderId: '204519342',
    emailAddress: 'guest@example.com',
    orderDate: inDays(-3),
    deliveryDate: inDays(2),
    status: 'Dispatched',
    basket: held('order-5', [
      ['34331802', 1],
      ['23769301', 3],
      ['72202601', 1],
    ]),
    address: { line1: '3 Harbour View', city: 'Whitby', postcode: 'YO21 3PU' },
    deliveryPrice: 3.95,
    parcels: [
      {
        id: 'H00HYA0012345678',
        carrier: 'hermes',
        lastStatus: 'On its way',
        expectedDeliveryDate: inDays(1),
        items: [{ productId: '34331802', quantity: 1 }],
      },
      {
        id: 'H00HYA0012345679',
        carrier: 'hermes',
        lastStatus: 'We’ve got it',
        expectedDeliveryDate: inDays(2),
        items: [{ productId: '23769301', quantity: 3 }],
      },
    ],
  },
]

/**
 * Seeding stays a function, so each call of it builds fresh orders with fresh dates.
 */
export const orders = defineState('orders', seedOrders)

export const asOrder = (request: FastifyRequest, order: PlacedOrder): CustomerOrder => {
  const { basket, orderId, orderDate, deliveryDate, status, deliveryPrice, parcels } = order
  const { items, discounts, totalPrice, deliveryMethod } = summaryOf(request, basket)
  const isCollected = deliveryMethod === 'ClickAndCollect'
  // A home delivery leaves this undefined, and with it the storeId and storeName of the result.
  const store = isCollected ? findCentre(basket.storeId ?? '') : undefined
  // A guest's basket names no customer; the order's own address then has to serve.
  const home = accounts(request)[basket.customerId ?? '']?.customer.deliveryAddresses[0]
  // Item prices are added as whole pence and divided once at the end, so 0.1 and 0.2 make 30 pence
  // and then 0.3, not 0.30000000000000004. Quantities aren't multiplied in here. The final total
  // is the basket's total plus delivery, rounded to pence.
  return {
    orderId,
    orderDate,
    status,
    orderType: 'Transactional',
    // Only what was bought on repeat tells of a plan.
    orderItems: items.map((item) => ({
      ...item,
      productSubscriptionResponse:
        item.productSubscriptionResponse?.itemType === 'SubscriptionOnly'
          ? item.productSubscriptionResponse
          : null,
    })),
    delivery: {
      method: deliveryMethod,
      deliveryDate,
      earliestClickAndCollectDate: isCollected ? deliveryDate : undefined,
      address: store?.address ?? order.address ?? home,
      price: deliveryPrice,
    },
    tracking: { items: parcels },
    totalItemPrice: items.reduce((pence, { price }) => pence + Math.round(price * 100), 0) / 100,
    totalPrice: Math.round((totalPrice + deliveryPrice) * 100) / 100,
    discounts,
    storeId: store?.locationId,
    storeName: store?.name,
  }
}
