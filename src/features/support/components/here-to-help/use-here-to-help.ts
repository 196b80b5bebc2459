import { useEffect } from 'react'

import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import {
  useGetLiveChatServiceTimesQuery,
  useLazyGetHereToHelpContentQuery,
} from '@/features/content/content-api'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** The ways to reach us, read anew when a customer signs in or out. */
export const useHereToHelp = () => {
  const readAnewTrigger = useReadAnewTrigger()
  const [loadContent, { data, isLoading: isLoadingContent }] = useLazyGetHereToHelpContentQuery()
  const { data: serviceTimesData, isLoading: isLoadingTimes } = useGetLiveChatServiceTimesQuery()
  useEffect(() => {
    loadContent().catch(logErrorToAppInsights)
  }, [readAnewTrigger, loadContent])
  return { data, serviceTimesData, isLoading: isLoadingContent || isLoadingTimes }
}
