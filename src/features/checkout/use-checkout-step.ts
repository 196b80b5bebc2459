import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { decrementCheckoutProcessStep, incrementCheckoutProcessStep } from './checkout-slice'

/** The name at position n, counted from 1, is the checkout's step n. */
export const steps = ['Delivery', 'Payment', 'Complete']

export const useCheckoutStep = () => {
  const dispatch = useAppDispatch()
  const currentStep = useAppSelector((state) => state.checkout.checkoutProcessStep)
  const increment = () => dispatch(incrementCheckoutProcessStep())
  const decrement = () => dispatch(decrementCheckoutProcessStep())
  return { steps, currentStep, increment, decrement }
}
