import { useEffect, useEffectEvent } from 'react'

import { useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import { setNotice, type PaymentNotice as Notice } from '@/features/checkout/payment-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

/** Tells in the app's modal what became of a payment elsewhere. */
export function PaymentNotice({ notice }: { notice: Notice }) {
  const { t } = useTranslation()
  const modal = useModal()
  const dispatch = useAppDispatch()
  const tell = useEffectEvent(() => {
    modal.open({
      animation: 'fadeIn',
      children: (
        <Dialog
          id="payment-notice"
          testID="payment-notice"
          title={t(`Payment.Notice.${notice.type}Title`)}
          body={t(`Payment.Notice.${notice.type}Body`, notice)}
          confirmLabel={t('Common.okay')}
          onConfirm={() => modal.close()}
        />
      ),
    })
    dispatch(setNotice(undefined))
  })
  useEffect(() => tell(), [notice])
  return null
}
