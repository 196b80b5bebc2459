import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { useIsInFront } from '@/components/use-is-in-front'
import { useAuth } from '@/features/customer/use-auth'
import { useIsCustomerExpected } from '@/features/customer/use-is-customer-expected'
import { useHomeContent } from '@/features/home/use-home-content'
import { askToTrack } from '@/platform/tracking-permission'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useOpenOnboardingTutorial } from './use-open-onboarding-tutorial'
import { useVipBanner } from './use-vip-banner'

export const useHome = () => {
  const { isSignedIn, hasInitialized } = useAuth()
  const isFocused = useIsFocused()
  const scrollRef = useRef<ScrollViewInstance>(null)
  useScrollToTop(scrollRef)
  const content = useHomeContent()
  const isCustomerExpected = useIsCustomerExpected()
  const { handleVipBannerPress } = useVipBanner()
  useOpenOnboardingTutorial(hasInitialized && isFocused)

  useEffect(() => {
    if (!content.isLoading) askToTrack().catch(logErrorToAppInsights)
  }, [content.isLoading])

  return {
    ...content,
    isSignedIn,
    isCustomer: isSignedIn || isCustomerExpected,
    isFocused: useIsInFront(),
    scrollRef,
    handleVipBannerPress,
  }
}
