import { isPending, isRejected } from '@reduxjs/toolkit'
import { QueryStatus } from '@reduxjs/toolkit/query'

import { fresh, type api } from './api'

/** Options of a reading that nobody waits for. */
export const unasked = { ...fresh, isUnasked: true } as const

type Reducer = typeof api.reducer
type Entry = ReturnType<Reducer>['queries'][string]
type Requested = { meta?: { condition?: boolean; arg?: { queryCacheKey?: string; isUnasked?: boolean } } }

/**
 * What never arrived stays failed on the screen while it is read again by itself, or each try would show a placeholder
 * for a moment. It counts as being read once somebody asks for it meanwhile, and so waits for the same answer.
 */
export const withSteadyFailures =
  (reducer: Reducer): Reducer =>
  (state, action) => {
    const next = reducer(state, action)
    const { condition, arg } = (action as Requested).meta ?? {}
    const key = arg?.queryCacheKey ?? ''
    const before = state?.queries[key]
    if (before?.status !== QueryStatus.rejected || before.fulfilledTimeStamp) return next
    const show = (status: QueryStatus) => ({
      ...next,
      queries: { ...next.queries, [key]: { ...next.queries[key], status } as Entry },
    })
    if (arg?.isUnasked) return isPending(action) ? show(QueryStatus.rejected) : next
    return isRejected(action) && condition ? show(QueryStatus.pending) : next
  }
