import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** News of a payment for a shopper who is elsewhere by now. */
export type PaymentNotice =
  | { type: 'placed'; orderId: string }
  /** Another payment may have been taken for the same goods. */
  | { type: 'placedTwice'; orderId: string; reference: string }
  /** There is no order for what was taken, or may have been. Who still had the basket gets another one. */
  | { type: 'stranded'; reference: string; isTaken: boolean; hasNewBasket: boolean }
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
  /** Those that a notice has told since the app was started or the page loaded. */
  shownReferences: string[]
  /** Those that a notice has told since then. A confirmation may end with a sign-in before it is read. */
  toldOrders: string[]
}

const initialState: PaymentState = {
  isCheckoutShown: false,
  isPaying: false,
  isSettling: false,
  shownReferences: [],
  toldOrders: [],
}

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
    setNotice: (state, { payload }: PayloadAction<PaymentNotice>) => {
      state.notice = payload
    },
    noteNoticeShown: (state) => {
      if (state.notice && 'reference' in state.notice) state.shownReferences.push(state.notice.reference)
      if (state.notice && 'orderId' in state.notice) state.toldOrders.push(state.notice.orderId)
      state.notice = undefined
    },
  },
})

export const paymentReducer = paymentSlice.reducer
export const { setIsCheckoutShown, setIsPaying, setIsSettling, setNotice, noteNoticeShown } =
  paymentSlice.actions
