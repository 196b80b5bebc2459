import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { incrementRegistrationProcessStep } from './registration-slice'

export const useRegistrationStep = () => {
  const dispatch = useAppDispatch()
  const currentStep = useAppSelector((state) => state.registration.registrationProcessStep)
  return { currentStep, increment: () => dispatch(incrementRegistrationProcessStep()) }
}
