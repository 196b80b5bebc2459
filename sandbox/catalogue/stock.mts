import type { FastifyRequest } from 'fastify'

import { defineState, type Session } from '../core/session.mts'
import { findVariant, numberFor } from './products.mts'
import type { StockKind } from './ranges.mts'

/** Units that the warehouse can send and that the stores hold together. */
export type Stock = { delivery: number; collection: number }

/** Stock that differs from the seed, by product id: {"10203001": {"delivery": 0}}. */
export const changedStock = defineState('stock', () => ({}) as Record<string, Partial<Stock>>)

const seeded = (productId: string, kind: StockKind): Stock => {
  const many = 24 + numberFor(productId, 150)
  const stocks: Record<StockKind, Stock> = {
    plenty: { delivery: many, collection: Math.round(many / 2) },
    limited: { delivery: 3, collection: 2 },
    none: { delivery: 0, collection: 0 },
    collection: { delivery: 0, collection: 14 },
    delivery: { delivery: many, collection: 0 },
  }
  return stocks[kind]
}

export const stockOf = (from: FastifyRequest | Session, productId: string): Stock | undefined => {
  const found = findVariant(productId)
  return found && { ...seeded(productId, found.variant.stock), ...changedStock(from)[productId] }
}

export const isInStock = (from: FastifyRequest | Session, productId: string): boolean => {
  const stock = stockOf(from, productId)
  return Boolean(stock && (stock.delivery > 0 || stock.collection > 0))
}

/** Ways in which it is sold at all, in stock or not. */
export const waysOf = (kind: StockKind) => ({
  delivery: kind !== 'collection',
  collection: kind !== 'delivery',
})
