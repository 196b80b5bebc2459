import { fetchBaseQuery, type FetchBaseQueryArgs } from '@reduxjs/toolkit/query'

import { isReading, type Query } from './request-options'

/** Phones wait for an answer without end. What may rightly take longer says so itself. */
const patience = 60_000

/**
 * An answer keeps its status, whatever its body is. A change that was made stays made: words about it that can't be read
 * are as good as none, and whoever needs them misses them. A reading without them is a failure.
 */
const withStatus =
  (query: Query): Query =>
  async (request, api, options) => {
    const answer = await query(request, api, options)
    const { error, meta } = answer
    if (error?.status !== 'PARSING_ERROR') return answer
    const { originalStatus: status, data } = error
    if (!meta?.response?.ok) return { error: { status, data }, meta }
    if (api.type !== 'query' && !isReading(request)) return { data: null, meta }
    // Of a body that broke off on the way nothing is left: it never arrived.
    return data ? answer : { error: { status: 'FETCH_ERROR', error: error.error }, meta }
  }

/** Asks the server at an address. */
export const serverAt = (baseUrl: string, settings: FetchBaseQueryArgs = {}) =>
  withStatus(fetchBaseQuery({ baseUrl, timeout: patience, ...settings }))
