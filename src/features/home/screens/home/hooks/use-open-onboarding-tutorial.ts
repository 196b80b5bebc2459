import { useEffect } from 'react'

import { setOnboardingTutorialHasBeenShown } from '@/features/home/onboarding-tutorial-slice'
import { splashEnded } from '@/features/home/splash-end'
import { openSheet } from '@/navigation/ways-out'
import { config, isOn } from '@/platform/config'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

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
      openSheet('onboarding-tutorial-sheet')
      dispatch(setOnboardingTutorialHasBeenShown(true))
    })
    return () => {
      isWanted = false
    }
  }, [isDue, canOpen, dispatch])
}
