import { useEffect } from 'react'

import { reportLateSignIn } from '@/api/sign-in/auth-slice'
import { restoreSignIn } from '@/features/customer/restore-sign-in'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { nextChance } from './next-chance'

const patience = 10_000

/** The silent sign-in at start-up, run again when the sign-in configuration changes. */
export const useInitAuth = () => {
  const dispatch = useAppDispatch()
  const { authResult, b2cInstance, retries } = useAppSelector((state) => state.auth)
  useEffect(() => {
    let isWanted = true
    const report = () => void dispatch(reportLateSignIn())
    const timer = setTimeout(report, patience)
    const attempt = async (isFirst: boolean): Promise<void> => {
      try {
        await dispatch(restoreSignIn(b2cInstance))
      } catch (error) {
        if (isFirst) logErrorToAppInsights(error)
        report()
        await nextChance()
        if (isWanted) await attempt(false)
      }
    }
    void attempt(true)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [dispatch, b2cInstance, retries])
  return { authResult }
}
