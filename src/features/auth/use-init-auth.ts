import { useEffect } from 'react'

import { restoreSignIn } from '@/features/customer/restore-sign-in'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { nextChance } from './next-chance'

/** The silent sign-in at start-up, run again when the sign-in configuration changes. */
export const useInitAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, b2cInstance } = useAppSelector((state) => state.auth)
  useEffect(() => {
    let isWanted = true
    const attempt = async (isFirst: boolean): Promise<void> => {
      try {
        await dispatch(restoreSignIn(b2cInstance))
      } catch (error) {
        if (isFirst) logErrorToAppInsights(error)
        await nextChance()
        if (isWanted) await attempt(false)
      }
    }
    void attempt(true)
    return () => {
      isWanted = false
    }
  }, [dispatch, b2cInstance])
  return { authResult }
}
