import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { useIsInFront } from '@/components/use-is-in-front'
import { useAuth } from '@/features/customer/use-auth'
import { selectIsReturning } from '@/features/customer/who-is-here'
import { useHomeContent } from '@/features/home/use-home-content'
import { askToTrack } from '@/platform/tracking-permission'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useOpenOnboardingTutorial } from './use-open-onboarding-tutorial'
import { useVipBanner } from './use-vip-banner'

export const useHome = () => {
  const { isSignedIn, hasInitialized } = useAuth()
  const isFocused = useIsFocused()
  const scrollRef = useRef<ScrollViewInstance>(null)
  useScrollToTop(scrollRef)
  const content = useHomeContent()
  const isReturning = useAppSelector(selectIsReturning)
  const { handleVipBannerPress } = useVipBanner()
  useOpenOnboardingTutorial(hasInitialized && isFocused)

  useEffect(() => {
    if (!content.isLoading) askToTrack().catch(logErrorToAppInsights)
  }, [content.isLoading])

  return {
    ...content,
    isSignedIn,
    isCustomer: isSignedIn || isReturning,
    isFocused: useIsInFront(),
    scrollRef,
    handleVipBannerPress,
  }
}
