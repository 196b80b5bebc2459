import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'

import { fresh } from '@/api/api'
import type { CustomerDiscount } from '@/api/contract/discounts'
import type { AppDispatch, RootState } from '@/app/store'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useGetDiscountsQuery, vouchersApi } from './vouchers-api'
import { setDiscountsAPIResponse, type CachedDiscount } from './vouchers-slice'

/** Keeps the vouchers with their details for a time without a connection. */
export const keepVouchers =
  (vouchers: CustomerDiscount[], customerId: string) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const isPresent = () => selectCustomerId(getState()) === customerId
    const discounts: CachedDiscount[] = []
    for (const voucher of vouchers) {
      if (!isPresent()) return
      const { customerDiscountId } = voucher
      // One after the other: nobody waits for them.
      const { data, error } = await dispatch(
        vouchersApi.endpoints.getVoucherDetails.initiate({ customerDiscountId }, fresh),
      )
      discounts.push({ ...voucher, details: { data, error } })
    }
    // The next customer must not find them.
    if (isPresent()) dispatch(setDiscountsAPIResponse({ discounts }))
  }

/** Lists whose details are being stored already: several screens show the same one. */
const beingKept = new WeakSet<CustomerDiscount[]>()

/** The customer's vouchers: the latest that could be read. */
export const useCachedVouchers = (globalCustomerId: string) => {
  const dispatch = useAppDispatch()
  const kept = useAppSelector((state) => state.vouchers.discountsAPIResponse.discounts)
  const { currentData, isFetching, isError, refetch } = useGetDiscountsQuery(
    { globalCustomerId },
    { skip: !globalCustomerId, refetchOnMountOrArgChange: true },
  )
  const fetched = currentData?.discounts
  const data = fetched ?? kept

  useFocusEffect(
    useCallback(() => {
      if (globalCustomerId) void refetch()
    }, [globalCustomerId, refetch]),
  )
  useEffect(() => {
    if (!fetched || beingKept.has(fetched)) return
    beingKept.add(fetched)
    void dispatch(keepVouchers(fetched, globalCustomerId))
  }, [dispatch, fetched, globalCustomerId])

  return {
    data,
    // Also when an earlier reading has failed: nobody knows yet that there are none.
    isLoading: isFetching && !fetched && data.length === 0,
    /** There may be some that couldn't be read. */
    hasFailed: isError && !fetched && data.length === 0,
    refetch,
    getCachedDetails: (customerDiscountId: string) =>
      kept.find((voucher) => voucher.customerDiscountId === customerDiscountId)?.details,
  }
}
