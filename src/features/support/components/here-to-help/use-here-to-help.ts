import { useEffect } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import {
  useGetLiveChatServiceTimesQuery,
  useLazyGetHereToHelpContentQuery,
} from '@/features/content/content-api'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The ways to reach us, read anew when a customer signs in or out. */
export const useHereToHelp = () => {
  const isSignedIn = useIsSignedIn()
  const [loadContent, { data, isLoading: isLoadingContent }] = useLazyGetHereToHelpContentQuery()
  const { data: serviceTimesData, isLoading: isLoadingTimes } = useGetLiveChatServiceTimesQuery()
  useEffect(() => {
    loadContent().catch(logErrorToAppInsights)
  }, [isSignedIn, loadContent])
  return { data, serviceTimesData, isLoading: isLoadingContent || isLoadingTimes }
}
