import { createSlice, isFulfilled, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit'

import type { Customer } from '@/api/contract/customers'
import { customerReplaced, logOut, setAuthResult } from '@/api/sign-in/auth-slice'
import type { AppDispatch, RootState } from '@/app/store'
import type { clubApi } from '@/features/registration/club-api'

/** The club card's barcode: a PNG picture in Base64. */
export type VipBarcode = { content?: string }

type CustomerState = {
  clickCollectDisplayedStores: unknown
  customerEmail: string | null
  customerId: string | null
  customerRecentLocationSearch: string | null
  customerRecentlyAddedPet: string | null
  customerWalletPass: string | null
  /** The record is that of a customer who has signed in; else it is a guest's. */
  isMember: boolean
  vipBarcode: VipBarcode | null
  /** The club card that the barcode and the wallet pass are of. */
  vipNumber: string | null
}

export const customerSliceInitialState: CustomerState = {
  clickCollectDisplayedStores: null,
  customerEmail: null,
  customerId: null,
  customerRecentLocationSearch: null,
  customerRecentlyAddedPet: null,
  customerWalletPass: null,
  isMember: false,
  vipBarcode: null,
  vipNumber: null,
}

const noCard = { vipBarcode: null, customerWalletPass: null, vipNumber: null }

type Asked = { globalCustomerId?: string; vipNumber?: string }
type Answer<T> = { payload: T; meta: { arg: { originalArgs?: Asked } } }

/** Told by the endpoint's name, since the customer's API, which the club's extends, imports this slice. */
const answerOf =
  <T>(endpointName: keyof typeof clubApi.endpoints) =>
  (action: UnknownAction): action is UnknownAction & Answer<T> =>
    isFulfilled(action) && (action.meta.arg as { endpointName?: string }).endpointName === endpointName

/** An answer may come after its customer has signed out, or has another club card. */
const isOfPresentCard = ({ customerId, vipNumber }: CustomerState, { meta }: Answer<unknown>) => {
  const asked = meta.arg.originalArgs
  const isOwn = asked?.globalCustomerId === undefined || asked.globalCustomerId === customerId
  const isCurrent = !asked?.vipNumber || !vipNumber || asked.vipNumber === vipNumber
  return customerId !== null && isOwn && isCurrent
}

export const customerSlice = createSlice({
  name: 'customer',
  initialState: customerSliceInitialState,
  reducers: {
    setCustomerId: (state, { payload }: PayloadAction<string | null | undefined>) => {
      const customerId = payload ?? null
      // The card is the former customer's, and nobody has signed in as the new one yet.
      if (customerId !== state.customerId) Object.assign(state, { ...noCard, isMember: false })
      state.customerId = customerId
    },
    setCustomerEmail: (state, { payload }: PayloadAction<string | null>) => {
      state.customerEmail = payload
    },
    setCustomerRecentLocationSearch: (state, { payload }: PayloadAction<string | null>) => {
      state.customerRecentLocationSearch = payload
    },
    setCustomerRecentlyAddedPetId: (state, { payload }: PayloadAction<string>) => {
      state.customerRecentlyAddedPet = payload
    },
    removeCustomerRecentlyAddedPetId: (state) => {
      state.customerRecentlyAddedPet = null
    },
    /** The customer has another club card now. */
    replaceClubCard: (state, { payload: vipNumber }: PayloadAction<string>) => {
      Object.assign(state, { ...noCard, vipNumber })
    },
    setClickCollectDisplayedStores: (state, { payload }: PayloadAction<unknown>) => {
      state.clickCollectDisplayedStores = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(logOut, () => customerSliceInitialState)
      .addCase(customerReplaced, (_state, { payload }) => ({
        ...customerSliceInitialState,
        customerId: payload,
      }))
      .addCase(setAuthResult, (state, { payload }) => {
        if (payload) state.isMember = true
      })
      // Another tab may have changed the card, or a change whose answer was lost.
      .addMatcher(answerOf<Customer | null>('getCustomer'), (state, { payload }) => {
        const vipNumber = payload?.vipNumber ?? null
        if (state.vipNumber && state.vipNumber !== vipNumber) Object.assign(state, noCard)
        state.vipNumber = vipNumber
      })
      .addMatcher(answerOf<VipBarcode>('getVipBarcode'), (state, action) => {
        if (isOfPresentCard(state, action)) state.vipBarcode = action.payload
      })
      .addMatcher(answerOf<{ pass: string }>('getVipWalletPass'), (state, action) => {
        if (isOfPresentCard(state, action)) state.customerWalletPass = action.payload.pass
      })
  },
})

export const customerReducer = customerSlice.reducer
export const {
  setCustomerId,
  setCustomerEmail,
  setCustomerRecentLocationSearch,
  setCustomerRecentlyAddedPetId,
  removeCustomerRecentlyAddedPetId,
  replaceClubCard,
  setClickCollectDisplayedStores,
} = customerSlice.actions

export const selectCustomerId = (state: RootState) => state.customer.customerId
export const selectCustomerEmail = (state: RootState) => state.customer.customerEmail
export const selectCustomerRecentLocationSearch = (state: RootState) =>
  state.customer.customerRecentLocationSearch
export const selectCustomerRecentlyAddedPet = (state: RootState) => state.customer.customerRecentlyAddedPet
export const selectClickCollectDisplayedStores = (state: RootState) =>
  state.customer.clickCollectDisplayedStores

/** Dispatch its result to read the id as it is at that moment. */
export const getCustomerId = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  selectCustomerId(getState())
