import { useEffect, useEffectEvent } from 'react'

import { setSignInFailure } from '@/api/sign-in/auth-slice'
import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** A sign-in begins on many screens. That it failed is told here for all. */
export function SignInNotice() {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const failure = useAppSelector((state) => state.auth.failure)
  const tell = useEffectEvent(() => {
    const text = failure === 'blocked' ? 'signInBlocked' : 'generic'
    toast.show({ message: t(`Common.errors.${text}`), variant: 'error' })
    dispatch(setSignInFailure(null))
  })
  useEffect(() => {
    if (failure) tell()
  }, [failure])
  return null
}
