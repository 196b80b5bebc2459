import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { CustomerDiscount, VoucherDetails } from '@/api/contract/discounts'
import { customerReplaced, logOut } from '@/api/sign-in/auth-slice'

/** A voucher with the outcome of the request for its details. */
export type CachedDiscount = CustomerDiscount & { details?: { data?: VoucherDetails; error?: unknown } }
/** The last answer of the discounts service, kept so that vouchers can be shown without a connection. */
type DiscountsResponse = { discounts: CachedDiscount[] }

const initialState: { discountsAPIResponse: DiscountsResponse } = { discountsAPIResponse: { discounts: [] } }

export const vouchersSlice = createSlice({
  name: 'vouchers',
  initialState,
  reducers: {
    setDiscountsAPIResponse: (state, { payload }: PayloadAction<DiscountsResponse>) => {
      state.discountsAPIResponse = payload
    },
    resetDiscountsAPIResponse: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(logOut, () => initialState).addCase(customerReplaced, () => initialState)
  },
})

export const vouchersReducer = vouchersSlice.reducer
export const { setDiscountsAPIResponse, resetDiscountsAPIResponse } = vouchersSlice.actions
