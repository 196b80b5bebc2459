import { useEffect } from 'react'

import { setOnboardingTutorialHasBeenShown } from '@/features/home/onboarding-tutorial-slice'
import { splashEnded } from '@/features/home/splash-end'
import { config, isOn } from '@/platform/config'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Opens the tutorial once in the life of an installation. However it is closed, it counts as shown. */
export const useOpenOnboardingTutorial = (canOpen: boolean) => {
  const dispatch = useAppDispatch()
  const hasBeenShown = useAppSelector((state) => state.onboardingTutorial.onboardingTutorialHasBeenShown)
  const isDue = isOn(config.SHOW_ONBOARDING_TUTORIAL_MODAL) && !hasBeenShown

  useEffect(() => {
    if (!isDue || !canOpen) return undefined
    let isWanted = true
    void splashEnded.then(() => {
      if (!isWanted) return
      SheetManager.show('onboarding-tutorial-sheet').catch(logErrorToAppInsights)
      dispatch(setOnboardingTutorialHasBeenShown(true))
    })
    return () => {
      isWanted = false
    }
  }, [isDue, canOpen, dispatch])
}
