import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'

import { setIsAppliedDiscount } from '@/features/basket/basket-slice'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { markVoucherSeen } from '@/features/vouchers/mark-vouchers-seen'
import { useCachedVouchers } from '@/features/vouchers/use-cached-vouchers'
import { useGetVoucherDetailsQuery } from '@/features/vouchers/vouchers-api'
import type { RootStackParams } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** The voucher's details: the latest, or those that were kept for a time without a connection. */
export const useVoucher = (params: RootStackParams['Voucher'] | undefined) => {
  const { customerDiscountId = '', isNew = true } = params ?? {}
  const dispatch = useAppDispatch()
  const customerId = useAppSelector(selectCustomerId) ?? ''
  const {
    currentData: fetched,
    isFetching,
    isError,
  } = useGetVoucherDetailsQuery({ customerDiscountId }, { refetchOnMountOrArgChange: true })
  const { data: vouchers, getCachedDetails } = useCachedVouchers(customerId)
  const data = fetched ?? (isError ? getCachedDetails(customerDiscountId)?.data : undefined)

  useEffect(() => {
    dispatch(setIsAppliedDiscount(fetched?.isApplied ?? false))
  }, [dispatch, fetched])
  useFocusEffect(
    useCallback(
      () => () => {
        if (isNew) void dispatch(markVoucherSeen(customerDiscountId))
      },
      [dispatch, customerDiscountId, isNew],
    ),
  )

  const { isValidInStore, isValidOnline } = fetched ?? {}
  return {
    data,
    isLoading: isFetching,
    /** Only the list tells by which code the basket knows the voucher, and whether it can be used. */
    listed: vouchers.find((voucher) => voucher.customerDiscountId === customerDiscountId),
    hasBothWays: Boolean(isValidInStore && isValidOnline),
    onlyWay: fetched && isValidInStore !== isValidOnline ? (isValidOnline ? 'online' : 'instore') : undefined,
  }
}
