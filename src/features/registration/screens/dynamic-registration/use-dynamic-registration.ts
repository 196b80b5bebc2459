import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'

import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { getCustomerId } from '@/features/customer/customer-slice'
import {
  getRegistrationFlowId,
  resetRegistrationProcess,
  setIsRegistering,
  setIsVipLinking,
} from '@/features/customer/registration-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useCheckTemporaryPet } from '@/features/health-plan/components/use-check-temporary-pet'
import { setShowSuccessfulAccountCreation } from '@/features/home/home-slice'
import { keptStep } from '@/features/registration/kept-step'
import {
  useCompleteRegistrationStepMutation,
  useCreateRegistrationFlowMutation,
  useGetRegistrationFlowQuery,
} from '@/features/registration/registration-api'
import { useRegistrationStep } from '@/features/registration/use-registration-step'
import { useTranslation } from '@/i18n/use-translation'
import { useAddress, useOpen } from '@/navigation/open'
import { AccountStackRoutes, type SuccessRoute } from '@/navigation/routes'
import { tabMemory } from '@/platform/tab-memory'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'
import { logErrorToAppInsights, logTraceToAppInsights } from '@/telemetry/telemetry'

import type { RegistrationNavigation } from './types'

export const enhancedFlow = 'EnhancedEcommRegistrationFlow'

export const useDynamicRegistration = (
  flowName: string,
  navigation: RegistrationNavigation,
  onSignInSuccessRoute?: SuccessRoute,
) => {
  const { t } = useTranslation()
  const toast = useToast()
  const openScreen = useOpen()
  const addressOf = useAddress()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  const { checkTemporaryPetMatches } = useCheckTemporaryPet()
  const { currentStep, increment } = useRegistrationStep()
  const [isComplete, setIsComplete] = useState(false)
  const flowId = useAppSelector((state) => state.registration.registrationFlowId)
  const [createFlow, creation] = useCreateRegistrationFlowMutation()
  const [completeStep, completion] = useCompleteRegistrationStepMutation()
  const { currentData: registrationFlow, isError } = useGetRegistrationFlowQuery(flowId ?? '', {
    skip: !flowId,
  })

  const allSteps = registrationFlow
    ? [...registrationFlow.completeRegistrationSteps, ...registrationFlow.incompleteRegistrationSteps]
    : []
  const step = allSteps[currentStep - 1]
  const stepName = step?.name

  const open = async () => {
    logTraceToAppInsights(`Creating a ${flowName} registration flow`)
    const { data, error } = await createFlow({ registrationFlowName: flowName })
    if (error) logErrorToAppInsights(error)
    else logTraceToAppInsights(() => `Created registration flow: ${JSON.stringify(data, null, 2)}`)
  }
  const openFirst = useEffectEvent(() => {
    // Later steps belong to a customer whom the first one created. Whoever comes by a press may be somebody else.
    const isReloaded = tabMemory.startedAt === addressOf({ name: 'DynamicRegistrationScreen' })
    const customerId = dispatch(getCustomerId())
    if (isReloaded && customerId) for (let step = 1; step < keptStep.of(customerId); step += 1) increment()
    void open()
  })
  useEffect(() => {
    openFirst()
    return () => void dispatch(resetRegistrationProcess())
  }, [dispatch, flowName])

  const showStep = useEffectEvent((name: string) => {
    navigation.setParams({ currentStepName: name })
    analytics.logScreenView({ screenName: name })
  })
  useEffect(() => {
    if (stepName) showStep(stepName)
  }, [stepName])

  // The page may be loaded again in the middle: the account is there by then, and can't be created twice.
  useFocusEffect(
    useCallback(() => {
      keptStep.keep(dispatch(getCustomerId()), currentStep)
      return () => keptStep.keep(undefined, 1)
    }, [dispatch, currentStep]),
  )

  const fail = (text: string) =>
    toast.show({ message: t(`DynamicRegistration.alerts.${text}`), variant: 'error' })

  const onSignedIn = () => {
    logTraceToAppInsights('Hit sign in callback')
    if (onSignInSuccessRoute) {
      logTraceToAppInsights('Checking temporary pet matches')
      return checkTemporaryPetMatches(onSignInSuccessRoute)
    }
    if (flowName !== enhancedFlow) {
      logTraceToAppInsights('Navigating back')
      return navigation.goBack()
    }
    logTraceToAppInsights('Enhanced flow so navigating to account')
    // In place of the sign-up: there is no way back into it.
    navigation.replace(AccountStackRoutes.AccountSelectorScreen)
    dispatch(setIsRegistering(true))
    return dispatch(setShowSuccessfulAccountCreation(true))
  }

  const signInAsMember = (onFailed?: (error: unknown) => void) =>
    signIn(
      onSignedIn,
      {},
      () => {
        logTraceToAppInsights('Sign in cancelled, navigating home')
        openScreen('HomeScreen')
      },
      onFailed,
    )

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
    return signInAsMember(logErrorToAppInsights)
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

  const hasFailed = !registrationFlow && (creation.isError || isError)
  return {
    open: () => void open(),
    hasFailed: hasFailed && !creation.isLoading,
    isInitialising: !registrationFlow || creation.isLoading,
    isCompletingRegistrationStep: completion.isLoading,
    registrationFlow,
    allStepNames: allSteps.map(({ name }) => name),
    currentStep,
    onStepSubmit,
    onStepSkip,
    /** The account is ready. Browsers open the sign-in only soon after a press, which the last requests may outlast. */
    isComplete,
    signIn: () => void signInAsMember(),
  }
}
