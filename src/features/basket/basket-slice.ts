import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { BasketLine } from '@/api/contract/basket'
import { logOut, setAuthResult } from '@/api/sign-in/auth-slice'
import type { RootState } from '@/app/store'
import { completeOrder } from '@/store/complete-order'

type BasketState = {
  basketId: string | null
  basketCount: number
  /** The club voucher open on the voucher page is applied to the basket. */
  isAppliedDiscount: boolean
  /** Health-plan lines that a sign-in took out of the basket; the basket offers to add them again. */
  healthPlanAlertItems: BasketLine[]
  /** The basket that the shop had no longer, until the shopper has been told. */
  goneBasketId: string | null
  /** The basket that was paid for and couldn't be ordered. It isn't held again. */
  paidBasketId: string | null
}

export const initialState: BasketState = {
  basketId: null,
  basketCount: 0,
  isAppliedDiscount: false,
  healthPlanAlertItems: [],
  goneBasketId: null,
  paidBasketId: null,
}

export const basketSlice = createSlice({
  name: 'basket',
  initialState,
  reducers: {
    setBasketId: (state, { payload }: PayloadAction<string | null>) => {
      state.basketId = payload
      state.healthPlanAlertItems = []
      // A shop that keeps one basket gives it again.
      if (payload === state.goneBasketId) state.goneBasketId = null
    },
    /** It was ordered, or too old. */
    leaveGoneBasket: (state, { payload }: PayloadAction<string>) =>
      state.basketId === payload ? { ...initialState, goneBasketId: payload } : state,
    leavePaidBasket: (_state, { payload }: PayloadAction<string>) => ({
      ...initialState,
      paidBasketId: payload,
    }),
    forgetGoneBasket: (state) => {
      state.goneBasketId = null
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
    builder
      .addCase(completeOrder, () => initialState)
      .addCase(logOut, () => initialState)
      // Without a sign-in, a customer's basket can't be told from one that is gone.
      .addCase(setAuthResult, (state) => {
        state.goneBasketId = null
      })
  },
})

export const basketReducer = basketSlice.reducer
export const {
  setBasketId,
  leaveGoneBasket,
  leavePaidBasket,
  forgetGoneBasket,
  setBasketCount,
  setIsAppliedDiscount,
  addHealthPlanItemsToAlert,
  removeHealthPlanItemFromAlert,
} = basketSlice.actions

export const selectBasketId = (state: RootState) => state.basket.basketId
export const selectBasketCount = (state: RootState) => state.basket.basketCount
export const selectIsAppliedDiscount = (state: RootState) => state.basket.isAppliedDiscount
