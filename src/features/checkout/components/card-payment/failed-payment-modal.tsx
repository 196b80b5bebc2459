import { useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import { returnToDelivery } from '@/features/checkout/checkout-slice'
import type { PaymentErrorType } from '@/features/checkout/payment-error'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch } from '@/store/hooks'

const useFailedPaymentModal = (type: PaymentErrorType) => {
  const { t } = useTranslation()
  const open = useOpen()
  const modal = useModal()
  const dispatch = useAppDispatch()
  const modalData =
    type === 'itemsUnavailable'
      ? {
          title: t('Payment.Modal.titleCheckoutFailed'),
          body: t('Payment.Modal.messageCheckoutFailed'),
          confirmLabel: t('Common.okay'),
          onConfirm: () => {
            // What has run out one way may still be had the other.
            dispatch(returnToDelivery())
            open('Basket')
          },
        }
      : {
          title: t('Payment.Modal.title'),
          body: t('Payment.Modal.message'),
          confirmLabel: t('Payment.Modal.tryAgain'),
          onConfirm: undefined,
        }
  return { modalData, closeModal: () => modal.close() }
}

/** Tells that nothing was bought, and leads to the basket when it can't be bought as it is. */
export function FailedPaymentModal({ paymentErrorType }: { paymentErrorType: PaymentErrorType }) {
  const { modalData, closeModal } = useFailedPaymentModal(paymentErrorType)
  return (
    <Dialog
      {...modalData}
      id="failed-payment"
      testID="payment-failed-dialog"
      onConfirm={() => {
        modalData.onConfirm?.()
        closeModal()
      }}
    />
  )
}
