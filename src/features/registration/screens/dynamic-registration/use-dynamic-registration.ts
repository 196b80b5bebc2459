import { useEffect, useEffectEvent, useRef } from 'react'

import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { useAuth } from '@/features/auth/use-auth'
import { getCustomerId } from '@/features/customer/customer-slice'
import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'
import { setShowSuccessfulAccountCreation } from '@/features/home/home-slice'
import { useTranslation } from '@/i18n/use-translation'
import { AccountStackRoutes, type SuccessRoute } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import {
  useCompleteRegistrationStepMutation,
  useCreateRegistrationFlowMutation,
  useGetRegistrationFlowQuery,
} from '../../registration-api'
import { resetRegistrationProcess, setIsRegistering, setIsVipLinking } from '../../registration-slice'
import { useRegistrationStep } from '../../use-registration-step'
import type { RegistrationNavigation } from './types'

export const enhancedFlow = 'EnhancedEcommRegistrationFlow'

export const useDynamicRegistration = (
  flowName: string,
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  const { handleHomePress } = useNavigateToHome()
  const { currentStep, increment } = useRegistrationStep()
  const flowId = useAppSelector((state) => state.registration.registrationFlowId)
  const [createFlow, creation] = useCreateRegistrationFlowMutation()
  const [completeStep, completion] = useCompleteRegistrationStepMutation()
  const { currentData: registrationFlow, isError } = useGetRegistrationFlowQuery(flowId ?? '', {
    skip: !flowId,
  })
  const isSubmitting = useRef(false)

  const allSteps = registrationFlow
    ? [...registrationFlow.completeRegistrationSteps, ...registrationFlow.incompleteRegistrationSteps]
    : []
  const step = allSteps[currentStep - 1]
  const stepName = step?.name

  const open = async () => {
    // Later steps belong to a customer whom the first one created: without one there is nothing to go on with.
    if (!dispatch(getCustomerId())) dispatch(resetRegistrationProcess())
    const { error } = await createFlow({ registrationFlowName: flowName })
    if (error) logErrorToAppInsights(error)
  }
  const openFirst = useEffectEvent(() => void open())
  useEffect(() => openFirst(), [flowName])

  const showStep = useEffectEvent((name: string) => {
    navigation.setParams({ currentStepName: name })
    analytics.logScreenView({ screenName: name })
  })
  useEffect(() => {
    if (stepName) showStep(stepName)
  }, [stepName])

  const fail = (text: string) =>
    toast.show({ message: t(`DynamicRegistration.alerts.${text}`), variant: 'error' })

  const onSignedIn = () => {
    if (onSignInSuccessRoute) navigation.navigate(onSignInSuccessRoute.name, onSignInSuccessRoute.params)
    else if (flowName === enhancedFlow) {
      // In place of the sign-up: there is no way back into it.
      navigation.replace(AccountStackRoutes.AccountSelectorScreen)
      dispatch(setIsRegistering(true))
      dispatch(setShowSuccessfulAccountCreation(true))
    } else navigation.goBack()
  }

  const goToNextStep = async () => {
    if (currentStep !== allSteps.length) return increment()
    dispatch(setIsVipLinking(false))
    // The record from before knows nothing of the club that its owner has just joined.
    dispatch(api.util.invalidateTags(['Customer']))
    return signIn(onSignedIn, {}, handleHomePress)
  }

  const complete = async () => {
    const validationEntityId = dispatch(getCustomerId())
    if (!registrationFlow?.id || !validationEntityId || !stepName) return fail('problemSavingStep')
    const registrationFlowId = registrationFlow.id
    const { error } = await completeStep({ stepName, validationEntityId, registrationFlowId })
    return error ? fail('apiError') : goToNextStep()
  }

  /** One at a time: a second press must not skip the step that follows. */
  const onStepSubmit = async () => {
    if (isSubmitting.current) return
    isSubmitting.current = true
    await complete().finally(() => {
      isSubmitting.current = false
    })
  }

  const hasFailed = !registrationFlow && (creation.isError || isError)
  return {
    open: () => void open(),
    hasFailed: hasFailed && !creation.isLoading,
    isInitialising: !registrationFlow || creation.isUninitialized || creation.isLoading,
    isCompletingRegistrationStep: completion.isLoading,
    registrationFlow,
    allStepNames: allSteps.map(({ name }) => name),
    currentStep,
    onStepSubmit,
    onStepSkip: () => (step?.isOptional ? goToNextStep() : fail('skipMandatoryStep')),
  }
}
