import { useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import type { PaymentErrorType } from '@/features/checkout/payment-error'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

const useFailedPaymentModal = (type: PaymentErrorType) => {
  const { t } = useTranslation()
  const open = useOpen()
  const modal = useModal()
  const modalData =
    type === 'itemsUnavailable'
      ? {
          title: t('Payment.Modal.titleCheckoutFailed'),
          body: t('Payment.Modal.messageCheckoutFailed'),
          confirmLabel: t('Common.okay'),
          onConfirm: () => open('Basket'),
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
