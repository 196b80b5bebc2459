import { useEffect } from 'react'

import { useAudience } from '@/api/sign-in/use-audience'
import {
  useGetLiveChatServiceTimesQuery,
  useLazyGetHereToHelpContentQuery,
} from '@/features/content/content-api'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The ways to reach us, read anew when a customer signs in or out. */
export const useHereToHelp = () => {
  const audience = useAudience()
  const [loadContent, { data, isLoading: isLoadingContent }] = useLazyGetHereToHelpContentQuery()
  const { data: serviceTimesData, isLoading: isLoadingTimes } = useGetLiveChatServiceTimesQuery()
  useEffect(() => {
    loadContent().catch(logErrorToAppInsights)
  }, [audience, loadContent])
  return { data, serviceTimesData, isLoading: isLoadingContent || isLoadingTimes }
}
