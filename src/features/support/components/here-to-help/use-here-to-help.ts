import { useEffect } from 'react'

import { useReader } from '@/api/sign-in/use-reader'
import {
  useGetLiveChatServiceTimesQuery,
  useLazyGetHereToHelpContentQuery,
} from '@/features/content/content-api'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The ways to reach us, read anew when a customer signs in or out. */
export const useHereToHelp = () => {
  const reader = useReader()
  const [loadContent, { data, isLoading: isLoadingContent }] = useLazyGetHereToHelpContentQuery()
  const { data: serviceTimesData, isLoading: isLoadingTimes } = useGetLiveChatServiceTimesQuery()
  useEffect(() => {
    loadContent().catch(logErrorToAppInsights)
  }, [reader, loadContent])
  return { data, serviceTimesData, isLoading: isLoadingContent || isLoadingTimes }
}
