import type { BaseQueryFn, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

/** What an endpoint says of all its requests: `extraOptions: { … }`. */
export type RequestOptions = {
  /** Held back while the basket is being paid for. */
  changes?: 'basket' | 'checkout'
  /** Serves a customer who is known by id but holds no token. */
  knowsById?: true
  /** Nothing on the screen waits for a later answer, so one that can't be had isn't asked for again. */
  isAskedOnce?: true
}

/** Sends a request, and may see to something before and after it. */
export type Query = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  RequestOptions,
  FetchBaseQueryMeta
>

/** Whether a request changes nothing. */
export const isReading = (request: string | FetchArgs) =>
  typeof request === 'string' || (request.method ?? 'GET') === 'GET'

const known = new Map<string, RequestOptions>()

/** What an endpoint has said, once it has sent a request. */
export const optionsOf = (endpoint: string) => known.get(endpoint)

export const withKnownOptions =
  (query: Query): Query =>
  (request, api, options) => {
    known.set(api.endpoint, options)
    return query(request, api, options)
  }
