import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { lookForSignIn } from './restore-sign-in'
import { selectHasSignedIn, selectIsAwaited } from './who-is-here'

/**
 * For a page that only a guest has a use for: whoever is signed in, be it in another tab, is led on. True while that
 * isn't certain, unless it takes long: going on as a guest is a choice. A sign-in begun on the page itself says where
 * it leads. One member may be `welcome` all the same.
 */
export const useGuestsOnly = (leadOn: () => void, welcome?: string) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isReturning = useAppSelector(selectIsAwaited)
  const isMember = useAppSelector(
    (state) => selectHasSignedIn(state) && (!welcome || state.customer.customerId !== welcome),
  )

  const leave = useEffectEvent(leadOn)
  useEffect(() => {
    if (isFocused && isMember) leave()
  }, [isFocused, isMember])

  useEffect(() => {
    if (!isFocused) return undefined
    const subscription = AppState.addEventListener('change', (status) => {
      if (status === 'active') dispatch(lookForSignIn()).catch(logErrorToAppInsights)
    })
    return () => subscription.remove()
  }, [dispatch, isFocused])

  return isReturning || isMember
}
