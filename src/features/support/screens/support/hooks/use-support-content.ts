import { useEffect } from 'react'

import {
  useLazyGetCommonQuestionsContentQuery,
  useLazyGetEmergencyVetHelpContentQuery,
  useLazyGetHomeOfHelpContentQuery,
} from '@/features/content/content-api'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** What the editors wrote for the page, read anew when a customer signs in or out. */
export const useSupportContent = (isSignedIn: boolean) => {
  const [loadHomeOfHelp, homeOfHelp] = useLazyGetHomeOfHelpContentQuery()
  const [loadEmergencyVet, emergencyVet] = useLazyGetEmergencyVetHelpContentQuery()
  const [loadCommonQuestions, commonQuestions] = useLazyGetCommonQuestionsContentQuery()
  useEffect(() => {
    Promise.all([loadHomeOfHelp(), loadEmergencyVet(), loadCommonQuestions()]).catch(logErrorToAppInsights)
  }, [isSignedIn, loadHomeOfHelp, loadEmergencyVet, loadCommonQuestions])
  return {
    homeOfHelpData: homeOfHelp.data,
    isLoadingHomeOfHelp: homeOfHelp.isLoading,
    emergencyVetHelpData: emergencyVet.data,
    isLoadingEmergencyVet: emergencyVet.isLoading,
    commonQuestionsData: commonQuestions.data,
    isLoadingCommonQuestions: commonQuestions.isLoading,
  }
}
