import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useEffectEvent } from 'react'

import { useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import { useGetOrderSummaryQuery } from '@/features/checkout/payment-api'
import { noteNoticeShown, type PaymentNotice as Notice } from '@/features/checkout/payment-slice'
import { noteReferenceRead } from '@/features/checkout/present-outcome'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

/** An order's number stands in its summary, which may be out of reach. */
const useBody = (notice: Notice) => {
  const { t } = useTranslation()
  const { data: order } = useGetOrderSummaryQuery('orderId' in notice ? notice.orderId : skipToken)
  const isUnsure = notice.type === 'stranded' && !notice.isTaken
  const body = t(`Payment.Notice.${isUnsure ? 'strandedUnsure' : notice.type}Body`, notice)
  if (notice.type === 'stranded' && notice.hasNewBasket) return `${body}\n\n${t('Payment.Notice.newBasket')}`
  return order ? `${t('Payment.Notice.orderNumber', order)} ${body}` : body
}

function NoticeDialog({ notice, onConfirm }: { notice: Notice; onConfirm: () => void }) {
  const { t } = useTranslation()
  return (
    <Dialog
      id="payment-notice"
      testID="payment-notice"
      title={t(`Payment.Notice.${notice.type}Title`)}
      body={useBody(notice)}
      confirmLabel={t('Common.okay')}
      onConfirm={onConfirm}
    />
  )
}

/** Tells in the app's modal what became of a payment elsewhere. */
export function PaymentNotice({ notice }: { notice: Notice }) {
  const modal = useModal()
  const dispatch = useAppDispatch()
  /** Until then a reference is told again at the next start. */
  const noteRead = () => {
    if ('reference' in notice) void dispatch(noteReferenceRead(notice.reference))
  }
  const tell = useEffectEvent(() => {
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: noteRead,
      children: <NoticeDialog notice={notice} onConfirm={() => modal.close(noteRead)} />,
    })
    dispatch(noteNoticeShown())
  })
  useEffect(() => tell(), [notice])
  return null
}
