import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { string } from 'yup'

import { setIsVipLinking } from '@/features/registration/registration-slice'
import { useAppDispatch } from '@/store/hooks'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'
import {
  confirmPasswordValidation,
  emailAddressValidation,
  passwordValidation,
  termsAndConditionsValidation,
  vipNumberValidation,
} from '@/validation/rules'
import { deliveryDetailsSchema, formResolver, type FormValues } from '@/validation/schemas'

/** A card's number stays in its field while no card is linked, and is neither checked nor sent. */
export const createSignupRules = (hasVip: boolean) => ({
  ...deliveryDetailsSchema,
  emailAddress: emailAddressValidation,
  password: passwordValidation,
  confirmPassword: confirmPasswordValidation,
  vipNumber: hasVip ? vipNumberValidation : string().defined(),
  termsAndConditions: termsAndConditionsValidation,
})

export type SignupFormValues = FormValues<ReturnType<typeof createSignupRules>>

const empty = {
  firstName: '',
  lastName: '',
  mobileNumber: '',
  emailAddress: '',
  line1: '',
  line2: '',
  city: '',
  postcode: '',
  password: '',
  confirmPassword: '',
  vipNumber: '',
  termsAndConditions: false,
  checkbox: false,
}

export const useSignupForm = (startsWithVip = false) => {
  const dispatch = useAppDispatch()
  const [hasVip, setHasVip] = useState(startsWithVip)
  const form = useForm({
    resolver: formResolver(createSignupRules(hasVip)),
    mode: 'onTouched',
    defaultValues: empty as SignupFormValues,
  })
  useTraces(() => [`${hasVip ? 'Registering' : 'Unregistering'} vip number field on form`])
  const setVipStatus = (on: boolean) => {
    if (on !== hasVip) logTraceToAppInsights(`Toggling vip status to ${on}`)
    logTraceToAppInsights(`Setting VIP status to be ${on}`)
    setHasVip(on)
    dispatch(setIsVipLinking(on))
  }
  return { form, hasVip, setVipStatus }
}
