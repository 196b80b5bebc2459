import { api } from '@/api/api'
import type { AppDispatch } from '@/app/store'
import { clearManagePlanUpdatedItems, setIsPlanUpdateLoading } from '@/features/account/account-slice'
import { resetDiscountsAPIResponse } from '@/features/vouchers/vouchers-slice'

/** Drops what is kept of a customer outside the slices that answer `logOut` themselves. Nothing is awaited here. */
export const forgetCustomerData = (dispatch: AppDispatch) => {
  dispatch(resetDiscountsAPIResponse())
  dispatch(clearManagePlanUpdatedItems())
  dispatch(setIsPlanUpdateLoading(false))
  dispatch(api.util.resetApiState())
}
