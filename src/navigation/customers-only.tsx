import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, type ComponentProps, type ReactElement } from 'react'

import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { useAppSelector } from '@/store/hooks'

import { LoadingFailed, screenFrame } from './screen-frame'

/** Until the check at the start has ended, a customer may still be signed in again. A sign-out takes the store's mark. */
let wasChecked = false

function CustomersOnly({ children }: { children: ReactElement }) {
  const { dispatch } = useNavigation()
  const isFocused = useIsFocused()
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.authResult))
  const isChecked = useAppSelector(({ auth }) => auth.hasInitialized || Boolean(auth.authResult))
  const { isLate, tryAgain } = useLateSignIn()
  useEffect(() => {
    if (isChecked) wasChecked = true
  }, [isChecked])
  const isStranger = !isSignedIn && (isChecked || wasChecked)
  useEffect(() => {
    if (!isStranger || !isFocused) return undefined
    // Who signs out here is led elsewhere, and that goes first.
    const timer = setTimeout(() =>
      dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'LoginScreen' }] })),
    )
    return () => clearTimeout(timer)
  }, [isStranger, isFocused, dispatch])
  if (isLate) return <LoadingFailed onRetry={tryAgain} />
  return isStranger ? null : children
}

/**
 * The frame of a customer's own screens. Anybody can open their addresses in a browser, and another tab can sign the
 * customer out: then sign-in takes the place of the screen and of all that lies beneath it.
 */
export const customersOnly = ({ children, ...frame }: ComponentProps<typeof screenFrame>) =>
  screenFrame({ ...frame, children: <CustomersOnly>{children}</CustomersOnly> })
