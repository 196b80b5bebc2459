import { useModal } from '@/components/design-system'
import { paymentErrorTypeOf, type PaymentErrorType } from '@/features/checkout/payment-error'

import { FailedPaymentModal } from './failed-payment-modal'

/** Shows why a payment failed. */
export const usePaymentError = () => {
  const modal = useModal()
  const showError = (paymentErrorType: PaymentErrorType) =>
    modal.open({
      children: <FailedPaymentModal paymentErrorType={paymentErrorType} />,
      animation: 'fadeIn',
    })
  /** Shows the error of a request, and returns what it means. */
  const processError = (error: unknown) => {
    const paymentErrorType = paymentErrorTypeOf(error)
    showError(paymentErrorType)
    return paymentErrorType
  }
  return { processError, showError }
}
