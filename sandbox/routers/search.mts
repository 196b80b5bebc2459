/*
 * Turns the query string of a search into checked values and hands them to the catalogue, together
 * with what depends on the caller's session. Numbers out of range and unreadable filters are
 * refused with status 400 before the search runs. Suggestions take a simpler path and need only
 * the term.
 */
import type { FastifyRequest } from 'fastify'

import type { SearchQuery } from '../../src/api/contract/search.ts'
import { readFilters } from '../catalogue/filters.mts'
import { picturesOf } from '../catalogue/pictures.mts'
import { search, type Moment } from '../catalogue/search.mts'
import { isInStock } from '../catalogue/stock.mts'
import { suggest } from '../catalogue/words.mts'
import { Refusal } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { defineState } from '../core/session.mts'

/** {"copies": 3} makes every result list three times as long. */
const shelf = defineState('shelf', () => ({ copies: 1 }))

/**
 * Binds stock, pictures and copies to this request, so the catalogue search needs no request of
 * its own.
 */
const momentOf = (request: FastifyRequest): Moment => ({
  isInStock: ({ variants }) => variants.some(({ id }) => isInStock(request, id)),
  pictureOf: (product) => picturesOf(request, product),
  copies: shelf(request).copies,
})

/**
 * Missing text takes the default, but empty text counts as 0: limit= is refused because its least
 * is 1, while offset= passes. A limit of 2.5 or abc fails the integer test.
 */
const whole = (name: string, text: string | undefined, otherwise: number, least: number, most: number) => {
  const value = text === undefined ? otherwise : Number(text)
  if (!Number.isInteger(value) || value < least || value > most)
    throw new Refusal(400, `${name} must be a whole number from ${least} to ${most}`)
  return value
}

const filtersOf = (text: string | undefined) => {
  try {
    return readFilters(text)
  } catch {
    throw new Refusal(400, 'filters holds a broken percent escape')
  }
}

export default defineRouter((app) => {
  app.get<{ Querystring: SearchQuery }>('/api/v1/search', (request) => {
    const { searchTerm = '*', limit, offset, sortBy, filters } = request.query
    return search(
      {
        term: searchTerm,
        filters: filtersOf(filters),
        sortBy,
        limit: whole('limit', limit, 20, 1, 100),
        offset: whole('offset', offset, 0, 0, 100_000),
      },
      momentOf(request),
    )
  })
  app.get<{ Querystring: { searchTerm?: string } }>('/api/v1/search/suggest', (request) => ({
    suggestions: suggest(request.query.searchTerm ?? '').map((phrase) => ({
      query: phrase,
      displayText: phrase,
    })),
  }))
})
