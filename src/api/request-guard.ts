import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { isReading, type Query } from './request-options'

/** Lets a change through once it may be sent, or gives the error with which it ends. */
type Guard = (
  changes: 'basket' | 'checkout',
  api: BaseQueryApi,
) => Promise<FetchBaseQueryError | undefined> | undefined

let guard: Guard = () => undefined

const held = 'It was held back'

/** The error of a change that isn't sent. Whoever holds it back tells the shopper why. */
export const heldBack: FetchBaseQueryError = { status: 'CUSTOM_ERROR', error: held }

export const isHeldBack = (error: unknown) => (error as { error?: unknown } | undefined)?.error === held

/** A feature that has a say in the requests of others tells it at start. Requests that only read are always sent. */
export const guardRequests = (chosen: Guard) => {
  guard = chosen
}

export const withGuard =
  (query: Query): Query =>
  async (args, api, extraOptions) => {
    // Most requests aren't looked at: they leave at once, with the ids of this moment.
    const decision = extraOptions?.changes && !isReading(args) ? guard(extraOptions.changes, api) : undefined
    const refusal = decision && (await decision)
    return refusal ? { error: refusal } : query(args, api, extraOptions)
  }
