import { useState } from 'react'

import { isAnswerLost } from '@/api/answers'
import { fresh } from '@/api/api'
import type { EcommCustomerRequest } from '@/api/contract/registration'
import { useModal } from '@/components/design-system'
import { customerApi } from '@/features/customer/customer-api'
import { getCustomerId } from '@/features/customer/customer-slice'
import { useCreateEcommCustomerMutation } from '@/features/registration/registration-api'
import { setIsVipLinking } from '@/features/registration/registration-slice'
import { setShowLoadingScreen } from '@/store/global-slice'
import { useAppDispatch } from '@/store/hooks'
import { logErrorToAppInsights, logTraceToAppInsights } from '@/telemetry/telemetry'

import { useSignupForm, type SignupFormValues } from './use-signup-form'
import { VipNumberNotMatchedModal } from './vip-number-not-matched-modal'

export const requestOf = (values: SignupFormValues, hasVip: boolean): EcommCustomerRequest => ({
  email: values.emailAddress,
  password: values.password,
  firstName: values.firstName,
  lastName: values.lastName,
  phoneNumber: values.mobileNumber,
  address: {
    line1: values.line1,
    line2: values.line2 ?? '',
    city: values.city,
    postcode: values.postcode,
  },
  ...(hasVip && { vipNumber: values.vipNumber }),
})

type Failure = ReturnType<typeof useCreateEcommCustomerMutation>[1]['error']

export const statusOf = (error: Failure): unknown => (error && 'status' in error ? error.status : undefined)
export const isUnknownCard = (error: Failure) => [404, 422].some((status) => status === statusOf(error))

/** Creates the customer's account from the sign-up form, then runs `onCreated`. */
export const useSignup = (
  onCreated: () => Promise<void>,
  onOwnerSignedIn: (customerId: string) => void,
  startsWithVip = false,
) => {
  const dispatch = useAppDispatch()
  const modal = useModal()
  const signupForm = useSignupForm(startsWithVip)
  const { form, hasVip } = signupForm
  const [createCustomer, { error, isLoading, reset }] = useCreateEcommCustomerMutation()
  const [createdEmail, setCreatedEmail] = useState<string>()
  const [lostEmail, setLostEmail] = useState<string>()

  const create = async (request: EcommCustomerRequest) => {
    dispatch(setShowLoadingScreen(true))
    const result = await createCustomer(request).finally(() => dispatch(setShowLoadingScreen(false)))
    if (result.error) {
      logTraceToAppInsights(`Create ecomm customer failed with status ${String(statusOf(result.error))}`)
      if ('status' in result.error && isAnswerLost(result.error)) setLostEmail(request.email)
      return result.error
    }
    logTraceToAppInsights(() => `Create ecomm customer success - ${JSON.stringify(result.data, null, 2)}`)
    setCreatedEmail(request.email)
    await onCreated()
    return undefined
  }

  /**
   * The account that "is there already" may be the one made here, whose answer got lost. The sign-in proves whose it
   * is: its owner goes on with the sign-up. False for anybody else.
   */
  const goOnAsOwner = async () => {
    const customerId = dispatch(getCustomerId())
    if (!lostEmail || !customerId) return false
    const { data } = await dispatch(customerApi.endpoints.getCustomer.initiate(customerId, fresh))
    if (data?.email.emailAddress.toLowerCase() !== lostEmail.toLowerCase()) return false
    onOwnerSignedIn(customerId)
    setCreatedEmail(lostEmail)
    await onCreated()
    return true
  }

  const askToGoOnWithoutCard = ({ vipNumber: _, ...request }: EcommCustomerRequest) => {
    const confirm = () => {
      logTraceToAppInsights('Confirm pressed on number not matched modal')
      dispatch(setIsVipLinking(false))
      create(request)
        .then((failure) =>
          logTraceToAppInsights(
            failure
              ? `Retried register ecomm customer failure - ${String(statusOf(failure))}`
              : 'Retried register ecomm customer success - ',
          ),
        )
        .catch(logErrorToAppInsights)
    }
    const cancel = () => logTraceToAppInsights('Cancel pressed on number not matched modal')
    logTraceToAppInsights('Showing VIP number not matched modal')
    modal.open({
      animation: 'fadeIn',
      children: <VipNumberNotMatchedModal onCancelPress={cancel} onConfirmPress={confirm} />,
    })
  }

  const submit = form.handleSubmit(async (values) => {
    logTraceToAppInsights('Submitting registration form')
    const request = requestOf(values, hasVip)
    // The account is there already when only what follows it failed.
    if (request.email === createdEmail) return onCreated()
    const failure = await create(request)
    if (request.vipNumber && isUnknownCard(failure)) askToGoOnWithoutCard(request)
    return undefined
    // What the last answer said would hide what is wrong now.
  }, reset)

  return {
    ...signupForm,
    submitForm: () => void submit().catch(logErrorToAppInsights),
    goOnAsOwner,
    error,
    isLoading,
  }
}
