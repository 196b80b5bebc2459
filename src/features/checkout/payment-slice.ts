import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** News of a payment for a shopper who is elsewhere by now. */
export type PaymentNotice =
  | { type: 'placed'; orderId: string }
  /** Another payment may have been taken for the same goods. */
  | { type: 'placedTwice'; orderId: string; reference: string }
  /** It was paid for, and there will be no order. */
  | { type: 'stranded'; reference: string }
  /** It isn't known yet whether there is an order. */
  | { type: 'unconfirmed' }
  /** The basket is being paid for, so it can't be changed. */
  | { type: 'underWay' }
  /** The session ended before anything was taken. */
  | { type: 'signedOut' }

type PaymentState = {
  /** The checkout's steps are in front. */
  isCheckoutShown: boolean
  /** A payment is being taken: until it has ended, nothing leads out of the checkout. */
  isPaying: boolean
  /** The current basket was or may have been paid for, and there is no order yet. */
  isSettling: boolean
  notice?: PaymentNotice | undefined
}

const initialState: PaymentState = { isCheckoutShown: false, isPaying: false, isSettling: false }

const paymentSlice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setIsCheckoutShown: (state, { payload }: PayloadAction<boolean>) => {
      state.isCheckoutShown = payload
    },
    setIsPaying: (state, { payload }: PayloadAction<boolean>) => {
      state.isPaying = payload
    },
    setIsSettling: (state, { payload }: PayloadAction<boolean>) => {
      state.isSettling = payload
    },
    setNotice: (state, { payload }: PayloadAction<PaymentNotice | undefined>) => {
      state.notice = payload
    },
  },
})

export const paymentReducer = paymentSlice.reducer
export const { setIsCheckoutShown, setIsPaying, setIsSettling, setNotice } = paymentSlice.actions
