import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

import { fresh } from '@/api/api'
import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import type { AppDispatch, RootState } from '@/app/store'
import {
  contentApi,
  useLazyGetCommonQuestionsContentQuery,
  useLazyGetEmergencyVetHelpContentQuery,
  useLazyGetHomeOfHelpContentQuery,
} from '@/features/content/content-api'
import { ordersApi } from '@/features/orders/orders-api'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

const { endpoints } = contentApi
/** What editors wrote for the page, whichever of its sections asks for it. */
const texts = [
  endpoints.getCommonQuestionsContent,
  endpoints.getEmergencyVetHelpContent,
  endpoints.getHomeOfHelpContent,
  endpoints.getLiveChatContent,
  endpoints.getLiveChatServiceTimes,
  endpoints.getHereToHelpContent,
]

const parts = [...texts, ordersApi.endpoints.getOrderHistory]

const isMissingIn = (state: RootState) => (part: (typeof parts)[number]) => {
  const { isError, data } = part.select()(state)
  return isError && !data
}

const askForMissing = () => (dispatch: AppDispatch, getState: () => RootState) => {
  for (const part of parts.filter(isMissingIn(getState())))
    void part.initiate(undefined, fresh)(dispatch, getState, undefined)
}

/**
 * What the editors wrote for the page, read anew when a customer signs in or out. Whatever the page lacks because it
 * didn't arrive is asked for again when the page comes to the front.
 */
export const useSupportContent = () => {
  const readAnewTrigger = useReadAnewTrigger()
  const dispatch = useAppDispatch()
  const [loadHomeOfHelp, homeOfHelp] = useLazyGetHomeOfHelpContentQuery()
  const [loadEmergencyVet, emergencyVet] = useLazyGetEmergencyVetHelpContentQuery()
  const [loadCommonQuestions, commonQuestions] = useLazyGetCommonQuestionsContentQuery()
  useEffect(() => {
    Promise.all([loadHomeOfHelp(), loadEmergencyVet(), loadCommonQuestions()]).catch(logErrorToAppInsights)
  }, [readAnewTrigger, loadHomeOfHelp, loadEmergencyVet, loadCommonQuestions])

  const isActive = useAppSelector((state) => state.global.appStatus === 'active')
  const isInFront = useIsFocused() && isActive
  useEffect(() => {
    if (isInFront) dispatch(askForMissing())
  }, [dispatch, isInFront])

  const isLoading = ({ data, isFetching }: { data?: unknown; isFetching: boolean }) => !data && isFetching
  return {
    homeOfHelpData: homeOfHelp.data,
    isLoadingHomeOfHelp: isLoading(homeOfHelp),
    emergencyVetHelpData: emergencyVet.data,
    isLoadingEmergencyVet: isLoading(emergencyVet),
    commonQuestionsData: commonQuestions.data,
    isLoadingCommonQuestions: isLoading(commonQuestions),
    hasFailed: useAppSelector((state) => texts.every(isMissingIn(state))),
    retry: () => dispatch(askForMissing()),
  }
}
