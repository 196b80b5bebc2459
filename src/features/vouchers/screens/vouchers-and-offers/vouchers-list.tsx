import type { CustomerDiscount } from '@/api/contract/discounts'
import { Voucher } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { selectMemberId } from '@/features/customer/who-is-here'
import { useApplyVoucher } from '@/features/vouchers/components/use-apply-voucher'
import { useCachedVouchers } from '@/features/vouchers/use-cached-vouchers'
import { canBeUsedOnline } from '@/features/vouchers/vouchers-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

import { TicketList } from './ticket-list'
import { VouchersEmpty } from './vouchers-empty'

/** The member's vouchers. Opened from the basket, each can be applied at once. */
export function VouchersList({ isApplying }: { isApplying: boolean }) {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const { apply, remove } = useApplyVoucher()
  const memberId = useAppSelector(selectMemberId)
  // Until they are signed in again, the vouchers that were kept are shown.
  const { isLate, tryAgain } = useLateSignIn()
  const { data, isLoading, hasFailed, refetch } = useCachedVouchers(memberId ?? '')
  const vouchers: CustomerDiscount[] = isApplying ? data.filter(canBeUsedOnline) : data

  const handleApply = async ({ discountCode, isApplied }: CustomerDiscount, wasApplied: boolean) => {
    // The box may be ahead of the list.
    if (isApplied !== wasApplied) return refetch()
    const isDone = await (wasApplied ? remove : apply)(discountCode)
    await refetch()
    if (!isDone) throw new Error('The voucher stays as it was')
    const text = 'VouchersAndOffers.vouchers.voucherAppliedModal'
    if (!wasApplied)
      confirm({
        id: 'voucher-applied',
        title: t(`${text}.title`),
        body: t(`${text}.body`),
        confirmLabel: t(`${text}.confirmLabel`),
        onConfirm: () => open('Basket'),
      })
    return undefined
  }

  return (
    <TicketList
      testID="vouchers"
      isLoading={(isLoading || (!memberId && !isLate)) && !data.length}
      items={vouchers}
      count={{ text: 'VouchersAndOffers.vouchers.availableVouchers', noun: 'voucher' }}
      renderItem={(voucher) => {
        const openDetails = () => open('Voucher', { customerDiscountId: voucher.customerDiscountId })
        return (
          <Voucher
            key={voucher.customerDiscountId}
            {...voucher}
            buttonText={t('VouchersAndOffers.vouchers.voucherButton')}
            curvedTagText={voucher.isNew ? t('VouchersAndOffers.vouchers.newTag') : ''}
            showApply={isApplying}
            onButtonPress={openDetails}
            onTermsAndConditionsPress={openDetails}
            onApplyPress={(wasApplied) => handleApply(voucher, wasApplied)}
          />
        )
      }}
      whenEmpty={
        hasFailed || isLate ? (
          <LoadingFailed onRetry={isLate ? tryAgain : () => void refetch()} />
        ) : (
          <VouchersEmpty />
        )
      }
    />
  )
}
