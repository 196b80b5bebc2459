import { isFulfilled, isRejected, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'
import { startAppListening } from '@/store/listener'

import { api, type fresh } from './api'
import { isFetchBaseQueryError, isGone } from './guards'
import { unasked } from './steady-failures'

const shortestPause = 2000
const longestPause = 60_000

/** Nothing on the screen waits for these: the check at the start, and what a press has asked for. */
const askedOnce = ['getMinimumSupportVersion', 'trackingDetails']

type Query = {
  initiate: (
    argument: unknown,
    options: typeof fresh,
  ) => ThunkAction<Promise<unknown>, RootState, unknown, UnknownAction>
}

/** The server would say the same again. A 401 may only mean that the sign-in couldn't be renewed. */
const isFinal = (error: unknown) =>
  isFetchBaseQueryError(error) &&
  typeof error.status === 'number' &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== 401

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
      if (!key || underWay.has(key) || askedOnce.some((name) => key.startsWith(name))) return
      const findFailed = () => {
        const entry = getState().api.queries[key]
        if (entry?.status !== 'rejected') return undefined
        const isHopeless = entry.data === undefined ? isFinal : isGone
        return isHopeless(entry.error) ? undefined : entry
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
