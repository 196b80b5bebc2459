import { useEffect } from 'react'

import { selectCustomerId } from '@/features/customer/customer-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useAppSelector } from '@/store/hooks'

import { useLazyGetVipWalletPassQuery } from './club-api'

/** The club card as the phone's wallet takes it. It is fetched once for each customer. */
export const useVipWalletPass = () => {
  const customerId = useAppSelector(selectCustomerId)
  const walletPass = useAppSelector((state) => state.customer.customerWalletPass)
  const { currentData: customer } = useGetCustomerQuery()
  const [getVipWalletPass] = useLazyGetVipWalletPassQuery()
  useEffect(() => {
    if (customer?.vipNumber && !walletPass) void getVipWalletPass({ vipNumber: customer.vipNumber }, true)
  }, [customer, customerId, walletPass, getVipWalletPass])
  return { walletPass }
}
