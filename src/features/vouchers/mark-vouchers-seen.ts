import type { AppDispatch, RootState } from '@/app/store'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { vouchersApi } from './vouchers-api'

/** Until the list is read again, a voucher that was just marked still looks new. */
const marked = new Set<string>()

/** Marks a voucher as seen, once. */
export const markVoucherSeen = (id: string) => async (dispatch: AppDispatch) => {
  if (marked.has(id)) return
  marked.add(id)
  const { error } = await dispatch(vouchersApi.endpoints.setVoucherSeen.initiate(id))
  if (!error) return
  marked.delete(id)
  logErrorToAppInsights(new Error(`Error setting ${id} seen`))
}

/** Marks what is new in the customer's list as it is now. */
export const markAllVouchersSeen = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const globalCustomerId = selectCustomerId(getState()) ?? ''
  const { data } = vouchersApi.endpoints.getDiscounts.select({ globalCustomerId })(getState())
  for (const { customerDiscountId, isNew } of data?.discounts ?? [])
    if (isNew) await dispatch(markVoucherSeen(customerDiscountId))
}
