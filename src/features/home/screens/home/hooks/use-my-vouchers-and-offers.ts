import { useState } from 'react'

import type { CustomerDiscount } from '@/api/contract/discounts'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useCachedVouchers } from '@/features/vouchers/use-cached-vouchers'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

import { useTopOffers } from './use-top-offers'

export const useMyVouchersAndOffers = () => {
  const open = useOpen()
  const [selectedTab, setSelectedTab] = useState('vouchers')
  const { topOffers, isLoading: areOffersLoading, navigateToVouchersAndOffers } = useTopOffers()
  const { data: vouchers, isLoading } = useCachedVouchers(useAppSelector(selectCustomerId) ?? '')
  return {
    selectedTab,
    setSelectedTab,
    showTabs: topOffers.length > 0 && vouchers.length > 0,
    items: selectedTab === 'vouchers' && vouchers.length > 0 ? vouchers : topOffers,
    isLoading: isLoading || areOffersLoading,
    navigateToVouchersAndOffers,
    openVoucher: ({ customerDiscountId, isNew }: CustomerDiscount) =>
      open('Voucher', { customerDiscountId, isNew }),
  }
}
