import { setupListeners } from '@reduxjs/toolkit/query'
import { useEffect, useEffectEvent, useLayoutEffect, type ReactNode } from 'react'
import { AppState, type AppStateStatus } from 'react-native'
import { useStore } from 'react-redux'

import { onConnectionBack, onConnectionLost } from '@/platform/connection'
import { setAppActive, setAppBackgrounded } from '@/store/global-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import type { RootState } from './store'
import { useAccessVarnelVariables } from './use-access-varnel-variables'
import { useCreateSessionCorrelationId } from './use-create-session-correlation-id'

/** Keeps up with the app's stays in the foreground, its session ids and its connection. */
export function AppStateSetupProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  const { getState } = useStore<RootState>()
  const principalId = useAppSelector((state) => state.global.principalCorrelationId)
  const { sendPrincipalCorrelationId, sendSessionId } = useCreateSessionCorrelationId()
  const { dispatchB2cInstance } = useAccessVarnelVariables()

  const startSession = useEffectEvent(() => {
    if (principalId) sendSessionId(principalId)
    else sendPrincipalCorrelationId()
  })
  const start = useEffectEvent(() => {
    if (!principalId) sendPrincipalCorrelationId()
    dispatchB2cInstance().catch(logErrorToAppInsights)
  })
  const follow = useEffectEvent((next: AppStateStatus) => {
    // Both may be heard at once, when the app wakes up.
    if (next === 'active' && getState().global.appStatus !== 'active') {
      startSession()
      dispatch(setAppActive())
    } else if (next === 'background') dispatch(setAppBackgrounded())
  })

  useEffect(
    () => onConnectionLost(() => logErrorToAppInsights(new Error('User has no internet connection'))),
    [],
  )
  // The screens within ask the servers in their effects, which come before any of this component's own.
  useLayoutEffect(() => start(), [])
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => follow(next))
    return () => subscription.remove()
  }, [])
  // For queries with `refetchOnFocus` or `refetchOnReconnect`, and for those that are to be read again.
  useEffect(
    () =>
      setupListeners(dispatch, (_, { onFocus, onOnline, onOffline }) => {
        const subscription = AppState.addEventListener('change', (next) => {
          if (next === 'active') dispatch(onFocus())
        })
        const stopFollowing = [
          onConnectionBack(() => dispatch(onOnline())),
          onConnectionLost(() => dispatch(onOffline())),
        ]
        return () => {
          subscription.remove()
          stopFollowing.forEach((stop) => stop())
        }
      }),
    [dispatch],
  )

  return children
}
