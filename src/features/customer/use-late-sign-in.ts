import { retrySignIn } from '@/api/sign-in/auth-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { selectIsReturning } from './who-is-here'

/** A member's sign-in at the start takes too long to go on waiting without a word. */
export const useLateSignIn = () => {
  const dispatch = useAppDispatch()
  const isLate = useAppSelector((state) => state.auth.isLate && selectIsReturning(state))
  return { isLate, tryAgain: () => void dispatch(retrySignIn()) }
}
