import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, type ComponentProps, type ReactElement } from 'react'

import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { selectMemberId } from '@/features/customer/who-is-here'
import { useAppSelector } from '@/store/hooks'

import { LoadingFailed, screenFrame } from './screen-frame'

/** Until the check at the start has ended, a customer may still be signed in again. A sign-out takes the store's mark. */
let wasChecked = false

/** For whom each screen was opened, by its route: a browser's "forward" brings back all that the route was given. */
const owners = new Map<string, string>()

function CustomersOnly({ routeKey, children }: { routeKey: string; children: ReactElement }) {
  const { dispatch } = useNavigation()
  const isFocused = useIsFocused()
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.authResult))
  const memberId = useAppSelector(selectMemberId)
  const isChecked = useAppSelector(({ auth }) => auth.hasInitialized || Boolean(auth.authResult))
  const { isLate, tryAgain } = useLateSignIn()
  useEffect(() => {
    if (isChecked) wasChecked = true
  }, [isChecked])
  const isStranger = !isSignedIn && (isChecked || wasChecked)
  const isOthers = memberId !== null && (owners.get(routeKey) ?? memberId) !== memberId
  useEffect(() => {
    if (memberId && !owners.has(routeKey)) owners.set(routeKey, memberId)
  }, [memberId, routeKey])
  const way = isStranger ? 'LoginScreen' : isOthers && 'AccountSelectorScreen'
  useEffect(() => {
    if (!way || !isFocused) return undefined
    // Who signs out here is led elsewhere, and that goes first.
    const timer = setTimeout(() => dispatch(CommonActions.reset({ index: 0, routes: [{ name: way }] })))
    return () => clearTimeout(timer)
  }, [way, isFocused, dispatch])
  if (isLate) return <LoadingFailed onRetry={tryAgain} />
  return way ? null : children
}

type Frame = ComponentProps<typeof screenFrame> & { route: { key: string } }

/**
 * The frame of a customer's own screens. Anybody can open their addresses in a browser, and another tab can sign the
 * customer out: then sign-in takes the place of the screen and of all that lies beneath it. So does the account of a
 * customer who has followed another.
 */
export const customersOnly = ({ children, ...frame }: Frame) =>
  screenFrame({ ...frame, children: <CustomersOnly routeKey={frame.route.key}>{children}</CustomersOnly> })
