import { useEffect, useRef, useState } from 'react'
import { useFormState } from 'react-hook-form'
import type { LayoutChangeEvent } from 'react-native'

import { useOptionsInView } from '@/components/form-screen/use-options-in-view'
import { setIsVipLinking } from '@/features/registration/registration-slice'
import { useAppDispatch } from '@/store/hooks'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'

import type { RegistrationOption, StepProps } from '../types'
import { isUnknownCard, statusOf, useSignup } from './use-signup'

const optionNames: Record<RegistrationOption, string> = {
  Join: 'Join',
  AlreadyHasCard: 'Already have card',
  AlreadyHasAccount: 'Already have account',
}

export const useRegister = ({
  preselectedRadioButton,
  onStepSubmit,
  onOwnerSignedIn,
}: Pick<StepProps, 'preselectedRadioButton' | 'onStepSubmit' | 'onOwnerSignedIn'>) => {
  const dispatch = useAppDispatch()
  const signup = useSignup(onStepSubmit, onOwnerSignedIn, preselectedRadioButton === 'AlreadyHasCard')
  const [selectedRadioButton, setSelected] = useState(preselectedRadioButton)
  const { scrolling, onOptionsShow } = useOptionsInView()
  const page = scrolling.ref
  const formTop = useRef(0)

  const select = (option: RegistrationOption) => {
    logTraceToAppInsights(`${optionNames[option]} radio button pressed`)
    setSelected(option)
    signup.setVipStatus(option === 'AlreadyHasCard')
  }
  useEffect(() => {
    dispatch(setIsVipLinking(preselectedRadioButton === 'AlreadyHasCard'))
  }, [dispatch, preselectedRadioButton])

  const { errors, submitCount } = useFormState({ control: signup.form.control })
  const isCardToBlame = selectedRadioButton === 'AlreadyHasCard' && isUnknownCard(signup.error)
  const isServerError = Boolean(signup.error) && !isCardToBlame
  const termsError = errors.termsAndConditions?.message
  const isDuplicate = statusOf(signup.error) === 409
  useTraces(() => {
    // The fields alone: the errors hold what was typed.
    const wrongFields = Object.keys(errors).join(', ')
    return [
      'Rendering about you screen',
      selectedRadioButton === 'AlreadyHasCard' && 'Customer selected already has card option',
      wrongFields && `Validation errors occured in form - ${wrongFields}`,
      isDuplicate
        ? 'Duplicate email found'
        : isServerError
          ? 'General API error occurred'
          : termsError && 'Terms and conditions not accepted',
    ]
  })
  // A field with an error takes the focus, and the page follows it.
  const showsBannerFirst = isServerError || (termsError !== undefined && Object.keys(errors).length === 1)
  useEffect(() => {
    if (showsBannerFirst) page.current?.scrollTo({ y: formTop.current, animated: true })
  }, [page, showsBannerFirst, submitCount, signup.error])

  return {
    ...signup,
    selectedRadioButton,
    select,
    isDuplicate,
    isServerError,
    termsError,
    scrolling,
    /** All that stands above the form: browsers tell of a new height, but not of a new place. */
    onIntroductionLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      formTop.current = layout.y + layout.height
      logTraceToAppInsights(`Layout out radio buttons at ${layout.y} and ${layout.height}`)
    },
    scrollToShowAddressOptions: (event: LayoutChangeEvent) => {
      logTraceToAppInsights('Scrolling to show address combobox')
      onOptionsShow(event)
    },
  }
}
