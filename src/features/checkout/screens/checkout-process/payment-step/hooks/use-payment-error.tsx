import { isFetchBaseQueryError } from '@/api/guards'
import { useModal } from '@/components/design-system'

import { FailedPaymentModal, type PaymentErrorType } from '../subcomponents/failed-payment-modal'

const typeOf = (error: unknown): PaymentErrorType =>
  isFetchBaseQueryError(error) && textOf(error) === 'ItemsUnavailable' ? 'itemsUnavailable' : 'paymentFailed'

/** The body of a 422, which is plain text rather than JSON. */
const textOf = (error: { status: unknown; originalStatus?: number; data?: unknown }) =>
  error.status === 422 || error.originalStatus === 422 ? error.data : undefined

/** Shows why a payment failed, and returns it. */
export const usePaymentError = () => {
  const modal = useModal()
  const processError = (error: unknown) => {
    const paymentErrorType = typeOf(error)
    modal.open({
      children: <FailedPaymentModal paymentErrorType={paymentErrorType} />,
      animation: 'fadeIn',
    })
    return paymentErrorType
  }
  return { processError }
}
