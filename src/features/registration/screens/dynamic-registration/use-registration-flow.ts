import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'

import { getCustomerId } from '@/features/customer/customer-slice'
import { keptStep } from '@/features/registration/kept-step'
import {
  useCreateRegistrationFlowMutation,
  useGetRegistrationFlowQuery,
} from '@/features/registration/registration-api'
import { resetRegistrationProcess, setRegistrationFlowId } from '@/features/registration/registration-slice'
import { useRegistrationStep } from '@/features/registration/use-registration-step'
import { useAddress } from '@/navigation/open'
import { tabMemory } from '@/platform/tab-memory'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights, logTraceToAppInsights } from '@/telemetry/telemetry'

/** The steps that the server asks for, and which of them the customer has come to. */
export const useRegistrationFlow = (flowName: string) => {
  const addressOf = useAddress()
  const dispatch = useAppDispatch()
  const { currentStep, increment } = useRegistrationStep()
  const flowId = useAppSelector((state) => state.registration.registrationFlowId)
  const [createFlow, creation] = useCreateRegistrationFlowMutation()
  const { currentData: registrationFlow, isError } = useGetRegistrationFlowQuery(flowId ?? '', {
    skip: !flowId,
  })

  const allSteps = registrationFlow
    ? [...registrationFlow.completeRegistrationSteps, ...registrationFlow.incompleteRegistrationSteps]
    : []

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
    const kept = isReloaded && customerId ? keptStep.of(customerId) : { step: 1 }
    for (let step = 1; step < kept.step; step += 1) increment()
    // The sign-up itself knows which of its steps are done.
    if (kept.flowId) dispatch(setRegistrationFlowId(kept.flowId))
    else void open()
  })
  useEffect(() => {
    openFirst()
    return () => void dispatch(resetRegistrationProcess())
  }, [dispatch, flowName])

  // The page may be loaded again in the middle: the account is there by then, and can't be created twice.
  useFocusEffect(
    useCallback(() => {
      keptStep.keep(dispatch(getCustomerId()), currentStep, flowId)
      return () => keptStep.keep(undefined, 1)
    }, [dispatch, currentStep, flowId]),
  )

  const hasFailed = !registrationFlow && (creation.isError || isError)
  return {
    registrationFlow,
    allSteps,
    currentStep,
    increment,
    open: () => void open(),
    hasFailed: hasFailed && !creation.isLoading,
    isInitialising: !registrationFlow || creation.isLoading,
  }
}
