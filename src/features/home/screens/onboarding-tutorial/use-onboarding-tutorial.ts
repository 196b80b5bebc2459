import { useRef, useState } from 'react'

import type { CarouselHandle } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'
import { SheetManager } from '@/platform/sheets'

export const onboardingTutorialSheetId = 'onboarding-tutorial-sheet'

const steps = [
  { key: 'TovenwickClubCard', video: 'club-card' },
  { key: 'NotificationCentre', video: 'notifications' },
  { key: 'MyVouchers', video: 'vouchers' },
  { key: 'MyPets', video: 'my-pets' },
] as const

const hide = () => void SheetManager.hide(onboardingTutorialSheetId)

export const useOnboardingTutorial = () => {
  const { t } = useTranslation()
  const carouselRef = useRef<CarouselHandle>(null)
  const [stepIndex, setStepIndex] = useState(0)
  const isLastStep = stepIndex === steps.length - 1

  const navigateToStep = (index: number, scroll = false) => {
    setStepIndex(index)
    if (scroll) carouselRef.current?.scrollTo({ index })
  }
  return {
    title: t('Home.OnboardingTutorial.heading'),
    steps: steps.map(({ key, video }) => ({
      heading: t(`Home.OnboardingTutorial.Steps.${key}.heading`),
      content: t(`Home.OnboardingTutorial.Steps.${key}.content`),
      navigateToLabel: t(`Home.OnboardingTutorial.Steps.${key}.navigateToAccessibilityLabel`),
      videoSource: `${config.CDN_BASE_URL}images/onboarding-tutorial-${video}.mp4`,
    })),
    stepIndex,
    isLastStep,
    carouselRef,
    navigateToStep,
    nextButtonLabel: t(`Home.OnboardingTutorial.ButtonText.${isLastStep ? 'getStarted' : 'next'}`),
    skipButtonText: isLastStep ? undefined : t('Home.OnboardingTutorial.ButtonText.skip'),
    handleNextPress: () => (isLastStep ? hide() : navigateToStep(stepIndex + 1, true)),
    handleSkipPress: hide,
  }
}
