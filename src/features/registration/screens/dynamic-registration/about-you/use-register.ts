import { useEffect, useRef, useState } from 'react'
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native'

import { useAppDispatch } from '@/store/hooks'

import { setIsVipLinking } from '../../../registration-slice'
import type { RegistrationOption, StepProps } from '../types'
import { isUnknownCard, statusOf, useSignup } from './use-signup'

export const useRegister = ({
  preselectedRadioButton,
  onStepSubmit,
}: Pick<StepProps, 'preselectedRadioButton' | 'onStepSubmit'>) => {
  const dispatch = useAppDispatch()
  const signup = useSignup(onStepSubmit, preselectedRadioButton === 'AlreadyHasCard')
  const [selectedRadioButton, setSelected] = useState(preselectedRadioButton)
  const keyboardScrollRef = useRef<ScrollViewInstance>(null)
  const formTop = useRef(0)
  const scrolledTo = useRef(0)

  const select = (option: RegistrationOption) => {
    setSelected(option)
    signup.setVipStatus(option === 'AlreadyHasCard')
  }
  useEffect(() => {
    dispatch(setIsVipLinking(preselectedRadioButton === 'AlreadyHasCard'))
  }, [dispatch, preselectedRadioButton])

  const { errors, submitCount } = signup.form.formState
  const isServerError = Boolean(signup.error) && !isUnknownCard(signup.error)
  const termsError = errors.termsAndConditions?.message
  // A field with an error takes the focus, and the page follows it.
  const showsBannerFirst = isServerError || (termsError !== undefined && Object.keys(errors).length === 1)
  useEffect(() => {
    if (showsBannerFirst) keyboardScrollRef.current?.scrollTo({ y: formTop.current, animated: true })
  }, [showsBannerFirst, submitCount, signup.error])

  return {
    ...signup,
    selectedRadioButton,
    select,
    isDuplicate: statusOf(signup.error) === 409,
    isServerError,
    termsError,
    keyboardScrollRef,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrolledTo.current = nativeEvent.contentOffset.y
    },
    onRadioButtonLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      formTop.current = layout.y + layout.height
    },
    scrollToShowAddressOptions: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      keyboardScrollRef.current?.scrollTo({ y: scrolledTo.current + layout.height, animated: true }),
  }
}
