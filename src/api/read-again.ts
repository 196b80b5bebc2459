import { isRejected } from '@reduxjs/toolkit'

import { startAppListening } from '@/store/listener'

import { api } from './api'
import { isGone } from './guards'

const shortestPause = 2000
const longestPause = 60_000

/**
 * What was read before and now can't be may have been made wrong by a change. It is read again until that succeeds: ever
 * more rarely, and only while somebody looks at it. Every query takes part.
 */
export const readStaleAgain = () => {
  const underWay = new Set<string>()
  startAppListening({
    matcher: isRejected,
    effect: async ({ meta }, { getState, dispatch, delay }) => {
      const key = (meta.arg as { queryCacheKey?: string } | undefined)?.queryCacheKey
      if (!key || underWay.has(key)) return
      const findStale = () => {
        const entry = getState().api.queries[key]
        return entry?.status === 'rejected' && entry.data !== undefined && !isGone(entry.error)
          ? entry
          : undefined
      }
      const isLookedAt = () => {
        const { api: requests, global } = getState()
        const isInFront = requests.config.online && global.appStatus === 'active'
        return isInFront && dispatch(api.util.getMiddlewareState())?.getSubscriptionCount(key)
      }
      underWay.add(key)
      for (let pause = shortestPause; findStale();) {
        await delay(pause)
        const stale = findStale()
        if (stale && isLookedAt()) {
          const { endpointName, originalArgs } = stale
          await dispatch(api.util.prefetch(endpointName as never, originalArgs as never, { force: true }))
          pause = Math.min(pause * 2, longestPause)
        } else pause = shortestPause
      }
      underWay.delete(key)
    },
  })
}
