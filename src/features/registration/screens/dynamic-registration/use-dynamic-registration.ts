import { useEffect, useEffectEvent, useState } from 'react'

import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { getCustomerId } from '@/features/customer/customer-slice'
import { useCompleteRegistrationStepMutation } from '@/features/registration/registration-api'
import { getRegistrationFlowId, setIsVipLinking } from '@/features/registration/registration-slice'
import { useTranslation } from '@/i18n/use-translation'
import type { SuccessRoute } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'
import { logErrorToAppInsights, logTraceToAppInsights } from '@/telemetry/telemetry'

import type { RegistrationNavigation } from './types'
import { useFirstSignIn } from './use-first-sign-in'
import { useRegistrationFlow } from './use-registration-flow'

/** Leads through the sign-up, step by step, to the new member's first sign-in. */
export const useDynamicRegistration = (
  flowName: string,
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { allSteps, increment, ...flow } = useRegistrationFlow(flowName)
  const { registrationFlow, currentStep } = flow
  const signIn = useFirstSignIn(flowName, navigation, onSignInSuccessRoute)
  const [isComplete, setIsComplete] = useState(false)
  const [completeStep, completion] = useCompleteRegistrationStepMutation()
  const step = allSteps[currentStep - 1]
  const stepName = step?.name

  const showStep = useEffectEvent((name: string) => {
    navigation.setParams({ currentStepName: name })
    analytics.logScreenView({ screenName: name })
  })
  useEffect(() => {
    if (stepName) showStep(stepName)
  }, [stepName])

  const fail = (text: string) =>
    toast.show({ message: t(`DynamicRegistration.alerts.${text}`), variant: 'error' })

  const goToNextStep = async () => {
    logTraceToAppInsights('Going to next step')
    if (currentStep !== allSteps.length) {
      logTraceToAppInsights('Incrementing registration step')
      return increment()
    }
    logTraceToAppInsights('Last step of registration completed, signing in')
    dispatch(setIsVipLinking(false))
    // The record from before knows nothing of the club that its owner has just joined.
    dispatch(api.util.invalidateTags(['Customer']))
    setIsComplete(true)
    // Should it fail, the page that is left offers it as a button.
    return signIn(logErrorToAppInsights)
  }

  const complete = async () => {
    logTraceToAppInsights('Submitting registration step')
    const validationEntityId = dispatch(getCustomerId())
    if (!registrationFlow?.id || !validationEntityId || !stepName) {
      logTraceToAppInsights('Error completing registration step')
      return fail('problemSavingStep')
    }
    const registrationFlowId = registrationFlow.id
    // The next person may have begun a sign-up of their own since this one was left.
    const isOver = () => dispatch(getRegistrationFlowId()) !== registrationFlowId
    if (isOver()) return undefined
    const { data, error } = await completeStep({ stepName, validationEntityId, registrationFlowId })
    if (isOver()) return undefined
    if (error) {
      logTraceToAppInsights('Error completing registration step - api error')
      return fail('apiError')
    }
    logTraceToAppInsights(() => `Completed registration step - result ${JSON.stringify(data, null, 2)}`)
    return goToNextStep()
  }

  // A second press must not skip the step that follows.
  const [onStepSubmit] = useOneAtATime(complete)

  const onStepSkip = () => {
    if (!step?.isOptional) return fail('skipMandatoryStep')
    logTraceToAppInsights('Registration step skipped')
    return goToNextStep()
  }

  return {
    ...flow,
    isCompletingRegistrationStep: completion.isLoading,
    allStepNames: allSteps.map(({ name }) => name),
    onStepSubmit,
    onStepSkip,
    /** The account is ready. Browsers open the sign-in only soon after a press, which the last requests may outlast. */
    isComplete,
    signIn: () => void signIn(),
  }
}
