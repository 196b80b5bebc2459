import { useEffect, useEffectEvent } from 'react'

import { useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import { paymentLedger } from '@/features/checkout/payment-ledger'
import { noteNoticeShown, type PaymentNotice as Notice } from '@/features/checkout/payment-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

/** Tells in the app's modal what became of a payment elsewhere. */
export function PaymentNotice({ notice }: { notice: Notice }) {
  const { t } = useTranslation()
  const modal = useModal()
  const dispatch = useAppDispatch()
  const body = t(`Payment.Notice.${notice.type}Body`, notice)
  const hasNewBasket = notice.type === 'stranded' && notice.hasNewBasket
  /** Until then a reference is told again at the next start. */
  const noteRead = () => {
    if ('reference' in notice)
      void paymentLedger.note({ checkoutId: notice.reference, state: 'stranded' }, { isTold: true })
  }
  const tell = useEffectEvent(() => {
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: noteRead,
      children: (
        <Dialog
          id="payment-notice"
          testID="payment-notice"
          title={t(`Payment.Notice.${notice.type}Title`)}
          body={hasNewBasket ? `${body}\n\n${t('Payment.Notice.newBasket')}` : body}
          confirmLabel={t('Common.okay')}
          onConfirm={() => modal.close(noteRead)}
        />
      ),
    })
    dispatch(noteNoticeShown())
  })
  useEffect(() => tell(), [notice])
  return null
}
