import { isFulfilled, isRejected, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'
import { startAppListening } from '@/store/listener'

import { api, type fresh } from './api'
import { isFetchBaseQueryError } from './guards'
import { optionsOf } from './request-options'
import { unasked } from './steady-failures'

const shortestPause = 2000
const longestPause = 60_000

type Query = {
  initiate: (
    argument: unknown,
    options: typeof fresh,
  ) => ThunkAction<Promise<unknown>, RootState, unknown, UnknownAction>
}

/** Statuses that say nothing of what was asked for. A 401 may only mean that the sign-in couldn't be renewed. */
const passing = ['FETCH_ERROR', 'TIMEOUT_ERROR', 401, 408, 429]

/** Whoever has answered would say the same again, and so would the app itself. */
const canSucceedLater = (error: unknown) =>
  isFetchBaseQueryError(error) && (passing.includes(error.status) || Number(error.status) >= 500)

const isInFront = ({ api: { config }, global }: RootState) => config.online && global.appStatus === 'active'

/**
 * What can't be read is read again until that succeeds: ever more rarely, and only while somebody looks at it. Every
 * query takes part, also one that has been read before and may have been made wrong by a change.
 */
export const readFailedAgain = () => {
  const underWay = new Set<string>()
  let answers = 0
  startAppListening({
    matcher: isFulfilled,
    effect: () => {
      answers += 1
    },
  })
  startAppListening({
    matcher: isRejected,
    effect: async ({ meta }, { getState, dispatch, take }) => {
      const key = (meta.arg as { queryCacheKey?: string } | undefined)?.queryCacheKey
      if (!key || underWay.has(key)) return
      const findFailed = () => {
        const entry = getState().api.queries[key]
        if (entry?.status !== 'rejected' || optionsOf(entry.endpointName)?.isAskedOnce) return undefined
        return canSucceedLater(entry.error) ? entry : undefined
      }
      const isLookedAt = () =>
        isInFront(getState()) && dispatch(api.util.getMiddlewareState())?.getSubscriptionCount(key)

      underWay.add(key)
      // Where others get answers and this one doesn't, their next ones are no reason to try.
      let isAlone = false
      for (let pause = shortestPause; findFailed();) {
        const before = answers
        await take(
          (action, now, then) => isInFront(now) !== isInFront(then) || (!isAlone && isFulfilled(action)),
          pause,
        )
        const failed = findFailed()
        if (failed && isLookedAt()) {
          const { [failed.endpointName]: query } = api.endpoints as Record<string, Query>
          if (query) await dispatch(query.initiate(failed.originalArgs, unasked))
          isAlone = answers !== before
          pause = Math.min(pause * 2, longestPause)
        } else pause = shortestPause
      }
      underWay.delete(key)
    },
  })
}
