import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, type ComponentProps, type ReactElement } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { selectMemberId } from '@/features/customer/who-is-here'
import { useAppSelector } from '@/store/hooks'

import { useOpen } from './open'
import type { Destination } from './routes'
import { LoadingFailed, screenFrame } from './screen-frame'

/** Until the check at the start has ended, a customer may still be signed in again. A sign-out takes the store's mark. */
let wasChecked = false

/** Whose things each screen holds, by its route: a browser's "forward" brings back all that the route was given. */
const owners = new Map<string, string>()

type OwnerOnlyProps = { routeKey: string; afterSession: Destination | undefined; children: ReactElement }

function OwnerOnly({ routeKey, afterSession, children }: OwnerOnlyProps) {
  const open = useOpen()
  const { dispatch } = useNavigation()
  const isFocused = useIsFocused()
  const { isLate, tryAgain } = useLateSignIn()
  const isSignedIn = useIsSignedIn()
  const memberId = useAppSelector(selectMemberId)
  const isChecked = useAppSelector(({ auth }) => auth.hasInitialized || Boolean(auth.authResult))
  useEffect(() => {
    if (isChecked) wasChecked = true
  }, [isChecked])
  useEffect(() => {
    if (memberId && !owners.has(routeKey)) owners.set(routeKey, memberId)
  }, [memberId, routeKey])
  const isStranger = !afterSession && !isSignedIn && (isChecked || wasChecked)
  const isOver = isStranger || (owners.get(routeKey) ?? memberId) !== memberId

  const leave = useEffectEvent(() => {
    if (!afterSession) {
      // What lies beneath isn't theirs either.
      const name = isSignedIn ? 'AccountSelectorScreen' : 'LoginScreen'
      dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }))
    } else if (isSignedIn) open.instead(afterSession.name, afterSession.params as never)
    else open.instead('LoginScreen', { onSignInSuccessRoute: afterSession })
  })
  useEffect(() => {
    if (!isOver || !isFocused) return undefined
    // Who signs out here is led elsewhere, and that goes first.
    const timer = setTimeout(() => leave())
    return () => clearTimeout(timer)
  }, [isOver, isFocused])
  if (isLate) return <LoadingFailed onRetry={tryAgain} />
  return isOver ? null : children
}

type Frame = ComponentProps<typeof screenFrame> & { route: { key: string } }

/**
 * The frame of a screen that holds a customer's own things, for as long as they are signed in: another tab can sign
 * them out, and anybody can open its address in a browser. Then the sign-in takes its place, or for a customer who has
 * followed another, the account. Guests use a screen as well that says where to go on after a session.
 */
export const ownerOnly =
  (afterSession?: Destination) =>
  ({ children, ...frame }: Frame) =>
    screenFrame({
      ...frame,
      children: (
        <OwnerOnly routeKey={frame.route.key} afterSession={afterSession}>
          {children}
        </OwnerOnly>
      ),
    })
