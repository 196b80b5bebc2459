import { useRef, useState } from 'react'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

/**
 * Runs a step, and no second one before it has ended: a press can come before the button is drawn busy. What the
 * step throws is recorded, never thrown on.
 */
export const useOneAtATime = <Args extends unknown[]>(step: (...args: Args) => unknown) => {
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)
  const run = async (...args: Args) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await step(...args)
    } catch (error) {
      logErrorToAppInsights(error)
    }
    isRunning.current = false
    setIsBusy(false)
  }
  return [run, isBusy] as const
}
