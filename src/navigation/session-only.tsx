import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState, type ComponentProps, type ReactElement } from 'react'

import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { selectMemberId } from '@/features/customer/who-is-here'
import { useAppSelector } from '@/store/hooks'

import { useOpen } from './open'
import type { Destination } from './routes'
import { LoadingFailed, screenFrame } from './screen-frame'

function SessionOnly({ comeBackTo, children }: { comeBackTo: Destination; children: ReactElement }) {
  const open = useOpen()
  const isFocused = useIsFocused()
  const { isLate, tryAgain } = useLateSignIn()
  const memberId = useAppSelector(selectMemberId)
  const [owner, setOwner] = useState(memberId)
  if (memberId && !owner) setOwner(memberId)
  const isOver = owner !== null && owner !== memberId

  const leave = useEffectEvent(() => {
    // Somebody else may have taken the customer's place.
    if (memberId) open.instead(comeBackTo.name, comeBackTo.params as never)
    else open.instead('LoginScreen', { onSignInSuccessRoute: comeBackTo })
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

/**
 * The frame of a screen that guests use as well, but that holds what is a customer's own once they are signed in:
 * with their session it gives way to the sign-in.
 */
export const sessionOnly =
  (comeBackTo: Destination) =>
  ({ children, ...frame }: ComponentProps<typeof screenFrame>) =>
    screenFrame({ ...frame, children: <SessionOnly comeBackTo={comeBackTo}>{children}</SessionOnly> })
