import { useCallback, useEffect } from 'react'

import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import {
  useLazyGetGuestOffersContentQuery,
  useLazyGetMarketingCarouselContentQuery,
  useLazyGetTapToScanCopyQuery,
  useLazyGetWelcomeToTovenwickContentQuery,
} from '@/features/content/content-api'
import type { TapToScanCopy } from '@/features/content/content-mappers'
import { config } from '@/platform/config'
import { firstDraw } from '@/platform/first-draw'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The club card must be at hand in a store, whatever the content service does. */
export const standardTapToScanCopy: TapToScanCopy = {
  topText: 'Tap to scan',
  bottomText: 'Scan your card in store to earn rewards',
  imageUri: `${config.CDN_BASE_URL}images/tovenwick-club-card.svg`,
  imageAltText: 'Tovenwick club card',
}

/** What the editors wrote for the home page, read anew when a customer signs in or out. */
export const useHomeContent = () => {
  const readAnewTrigger = useReadAnewTrigger()
  const [loadWelcome, welcome] = useLazyGetWelcomeToTovenwickContentQuery()
  const [loadGuestOffers, guestOffers] = useLazyGetGuestOffersContentQuery()
  const [loadTapToScan, tapToScan] = useLazyGetTapToScanCopyQuery()
  const [loadMarketing, marketing] = useLazyGetMarketingCarouselContentQuery()

  const load = useCallback(async () => {
    try {
      await Promise.all([loadWelcome(), loadGuestOffers(), loadTapToScan(), loadMarketing('home')])
    } catch (error) {
      logErrorToAppInsights(error)
    }
  }, [loadWelcome, loadGuestOffers, loadTapToScan, loadMarketing])
  // The page is drawn before it asks for its words.
  useEffect(() => void firstDraw.then(load), [readAnewTrigger, load])

  const isLoading = [welcome, guestOffers, tapToScan, marketing].some(
    ({ isUninitialized, isFetching }) => isUninitialized || isFetching,
  )
  return {
    welcomeToTovenwickData: welcome.data,
    guestOffersContent: guestOffers.data,
    tapToScanCopy: tapToScan.data ?? standardTapToScanCopy,
    marketingCarouselContentData: marketing.data?.marketingCarouselBlocks?.[0],
    isLoading,
    hasNothing: !isLoading && !welcome.data && !guestOffers.data && !marketing.data,
    retry: () => void load(),
  }
}
