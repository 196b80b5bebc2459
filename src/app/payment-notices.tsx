import { lateExtra } from '@/components/design-system'
import { useAppSelector } from '@/store/hooks'

const PaymentNotice = lateExtra(
  async () => (await import('@/features/checkout/components/payment-notice/payment-notice')).PaymentNotice,
)

/** News of payments reach the shopper on every screen. */
export function PaymentNotices() {
  const notice = useAppSelector((state) => state.payment.notice)
  return notice ? <PaymentNotice notice={notice} /> : null
}
