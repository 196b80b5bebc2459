import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { BasketLine } from '@/api/contract/basket'
import { logOut } from '@/api/sign-in/auth-slice'
import type { RootState } from '@/app/store'
import { completeOrder } from '@/store/complete-order'

export type BasketState = {
  basketId: string | null
  basketCount: number
  /** The club voucher open on the voucher page is applied to the basket. */
  isAppliedDiscount: boolean
  /** Health-plan lines that a sign-in took out of the basket; the basket offers to add them again. */
  healthPlanAlertItems: BasketLine[]
}

export const initialState: BasketState = {
  basketId: null,
  basketCount: 0,
  isAppliedDiscount: false,
  healthPlanAlertItems: [],
}

export const basketSlice = createSlice({
  name: 'basket',
  initialState,
  reducers: {
    setBasketId: (state, { payload }: PayloadAction<string | null>) => {
      state.basketId = payload
      state.healthPlanAlertItems = []
    },
    setBasketCount: (state, { payload }: PayloadAction<number>) => {
      state.basketCount = payload
    },
    setIsAppliedDiscount: (state, { payload }: PayloadAction<boolean>) => {
      state.isAppliedDiscount = payload
    },
    addHealthPlanItemsToAlert: (state, { payload }: PayloadAction<BasketLine[]>) => {
      state.healthPlanAlertItems.push(...payload)
    },
    removeHealthPlanItemFromAlert: (
      state,
      { payload }: PayloadAction<Pick<BasketLine, 'baseProductId' | 'productId'>>,
    ) => {
      const place = state.healthPlanAlertItems.findIndex(
        (line) => line.baseProductId === payload.baseProductId && line.productId === payload.productId,
      )
      if (place >= 0) state.healthPlanAlertItems.splice(place, 1)
    },
  },
  extraReducers: (builder) => {
    builder.addCase(completeOrder, () => initialState).addCase(logOut, () => initialState)
  },
})

export const basketReducer = basketSlice.reducer
export const {
  setBasketId,
  setBasketCount,
  setIsAppliedDiscount,
  addHealthPlanItemsToAlert,
  removeHealthPlanItemFromAlert,
} = basketSlice.actions

export const selectBasketId = (state: RootState) => state.basket.basketId
export const selectBasketCount = (state: RootState) => state.basket.basketCount
export const selectIsAppliedDiscount = (state: RootState) => state.basket.isAppliedDiscount
