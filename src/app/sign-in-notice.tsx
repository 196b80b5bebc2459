import { useEffect, useEffectEvent } from 'react'

import { setSignInFailure } from '@/api/sign-in/auth-slice'
import { useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const texts = { blocked: 'signInBlocked', ended: 'signInEnded', failed: 'generic' } as const

/** A sign-in begins, and may end, on many screens. What went wrong is told here for all. */
export function SignInNotice() {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const failure = useAppSelector((state) => state.auth.failure)
  const tell = useEffectEvent(() => {
    toast.show({ message: t(`Common.errors.${texts[failure ?? 'failed']}`), variant: 'error' })
    dispatch(setSignInFailure(null))
  })
  useEffect(() => {
    if (failure) tell()
  }, [failure])
  return null
}
