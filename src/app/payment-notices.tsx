import { lateExtra } from '@/components/design-system'
import { loadLateTexts } from '@/i18n/late-texts'
import { useAppSelector } from '@/store/hooks'

const PaymentNotice = lateExtra(async () => {
  await loadLateTexts()
  return (await import('@/features/checkout/components/payment-notice/payment-notice')).PaymentNotice
})

/** News of payments reach the shopper on every screen. */
export function PaymentNotices() {
  const notice = useAppSelector((state) => state.payment.notice)
  return notice ? <PaymentNotice notice={notice} /> : null
}
