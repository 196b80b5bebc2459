import { usePostCorrelationSessionMutation } from '@/api/analytics-api'
import { uuid } from '@/platform/uuid'
import { setPrincipalCorrelationId, setSessionCorrelationId } from '@/store/global-slice'
import { useAppDispatch } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'
import { logErrorToAppInsights, setAppInsightsTelemetry } from '@/telemetry/telemetry'

/** The two ids that tie the app's telemetry, analytics and server requests together. */
export const useCreateSessionCorrelationId = () => {
  const dispatch = useAppDispatch()
  const [postCorrelationSession] = usePostCorrelationSessionMutation()

  const sendSessionId = (principalCorrelationId: string) => {
    const id = uuid()
    analytics.setUserProperty({ name: 'session_correlation_id', value: id })
    dispatch(setSessionCorrelationId(id))
    setAppInsightsTelemetry(id, principalCorrelationId)
    postCorrelationSession().catch(logErrorToAppInsights)
  }

  const sendPrincipalCorrelationId = () => {
    const id = uuid()
    // Reports are built on this spelling.
    analytics.setUserProperty({ name: 'principle_correlation_id', value: id })
    dispatch(setPrincipalCorrelationId(id))
    sendSessionId(id)
  }

  return { sendPrincipalCorrelationId, sendSessionId }
}
