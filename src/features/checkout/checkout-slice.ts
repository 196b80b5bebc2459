import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit'

import type { CheckoutDeliveryMethod, PersonalDetailsBody } from '@/api/contract/checkout'
import type { PetCareCentreSearchResult } from '@/api/contract/pet-care-centres'
import { customerReplaced, logOut, shopperChanged } from '@/api/sign-in/auth-slice'
import type { AppDispatch, RootState } from '@/app/store'
import type { DeliveryDetailsFormValues } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import type { PersonalDetailsValues } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { setClickAndCollectSelectedStore, setDeliveryMethod } from '@/store/choose-delivery'
import { completeOrder } from '@/store/complete-order'

export type Geolocation = { latitude: number; longitude: number }
export type SelectedStore = PetCareCentreSearchResult & {
  /** When the items can be collected; absent when the store can't supply them all. */
  availability?: string | undefined
  /** Ids of the products that the store can't supply in full. */
  missingItems?: string[]
}
export type DeliveryAddress = {
  line1: string
  line2?: string
  city: string
  postcode: string
  /** Present on an address saved with the customer. */
  id?: string
}
/** What the delivery step's fields hold, whether it was sent or not. */
export type TypedDelivery = {
  tab: 'saved' | 'new'
  addressId: string
  address: Partial<DeliveryDetailsFormValues>
  collector: Partial<PersonalDetailsValues>
}
type SavedPaymentDetails = { cardId: string | null; securityCode: string; isFuturePrimary: boolean }

export type CheckoutState = {
  checkoutId: string | null
  /** What the checkout was begun for: another basket needs another one. */
  checkoutBasketId?: string | null
  /** Counted from 1: delivery, payment, complete. */
  checkoutProcessStep: number
  clickAndCollectGeolocation?: Geolocation
  clickAndCollectSelectedStore?: SelectedStore
  /** Who gets the order, as last entered: a guest who steps back finds it again. */
  contactDetails?: PersonalDetailsBody
  deliveryAddress: DeliveryAddress
  /** What the basket held when the delivery was chosen. */
  deliveredGoods?: string | undefined
  /** How fast a home delivery is to come; chosen again when the options are shown anew. */
  deliveryType?: string
  deliveryMethod: CheckoutDeliveryMethod
  hasCompletedDeliveryStep: boolean
  orderId: string | null
  savedPaymentDetails: SavedPaymentDetails
  selectedDeliveryAddressId: string
  signifydSessionId?: string
  typedDelivery?: TypedDelivery
}

/** What the shopper has told of themselves and of the delivery. */
export type EnteredDetails = {
  [
    Field in
      | 'contactDetails'
      | 'deliveryAddress'
      | 'deliveryMethod'
      | 'deliveryType'
      | 'selectedDeliveryAddressId'
      | 'clickAndCollectSelectedStore'
      | 'typedDelivery'
  ]: CheckoutState[Field] | undefined
}

export const initialState: CheckoutState = {
  checkoutId: null,
  checkoutProcessStep: 1,
  deliveryAddress: { line1: '', line2: '', city: '', postcode: '' },
  deliveryMethod: 'ClickAndCollect',
  hasCompletedDeliveryStep: false,
  orderId: null,
  savedPaymentDetails: { cardId: null, securityCode: '', isFuturePrimary: false },
  selectedDeliveryAddressId: '',
  signifydSessionId: '',
}

export const checkoutSlice = createSlice({
  name: 'checkout',
  initialState,
  reducers: {
    setCheckoutId: (state, { payload }: PayloadAction<string>) => {
      state.checkoutId = payload
    },
    setCheckoutBasketId: (state, { payload }: PayloadAction<string | null>) => {
      state.checkoutBasketId = payload
    },
    setOrderId: (state, { payload }: PayloadAction<string>) => {
      state.orderId = payload
    },
    /** Wherever the shopper has gone meanwhile, the checkout is at its last step. */
    showOrder: (state, { payload }: PayloadAction<{ orderId: string; basketId: string | null }>) => {
      state.orderId = payload.orderId
      state.checkoutBasketId = payload.basketId
      state.checkoutProcessStep = 3
    },
    incrementCheckoutProcessStep: (state) => {
      state.checkoutProcessStep += 1
    },
    decrementCheckoutProcessStep: (state) => {
      state.checkoutProcessStep -= 1
    },
    setClickAndCollectGeolocation: (state, { payload }: PayloadAction<Geolocation | undefined>) => {
      state.clickAndCollectGeolocation = payload
    },
    setContactDetails: (state, { payload }: PayloadAction<PersonalDetailsBody>) => {
      state.contactDetails = payload
    },
    setDeliveryType: (state, { payload }: PayloadAction<string>) => {
      state.deliveryType = payload
    },
    setDeliveryAddress: (state, { payload }: PayloadAction<DeliveryAddress>) => {
      state.deliveryAddress = payload
    },
    setSelectedDeliveryAddressId: (state, { payload }: PayloadAction<string>) => {
      state.selectedDeliveryAddressId = payload
    },
    completeHomeDelivery: (state) => {
      state.clickAndCollectSelectedStore = undefined
      state.clickAndCollectGeolocation = undefined
      state.hasCompletedDeliveryStep = true
      state.checkoutProcessStep = 2
    },
    completeClickAndCollect: (state) => {
      state.deliveryAddress = initialState.deliveryAddress
      state.hasCompletedDeliveryStep = true
      state.checkoutProcessStep = 2
    },
    noteTypedDelivery: (state, { payload }: PayloadAction<TypedDelivery>) => {
      state.typedDelivery = payload
    },
    setDeliveredGoods: (state, { payload }: PayloadAction<string | undefined>) => {
      state.deliveredGoods = payload
    },
    returnToDelivery: (state) => {
      state.checkoutProcessStep = 1
    },
    setSavedPaymentCardId: (state, { payload }: PayloadAction<string>) => {
      // The security code and the primary choice belong to one card.
      if (payload !== state.savedPaymentDetails.cardId) {
        state.savedPaymentDetails = { ...initialState.savedPaymentDetails, cardId: payload }
      }
    },
    setSecurityCode: (state, { payload }: PayloadAction<string>) => {
      state.savedPaymentDetails.securityCode = payload
    },
    setIsFuturePrimary: (state, { payload }: PayloadAction<boolean>) => {
      state.savedPaymentDetails.isFuturePrimary = payload
    },
    forgetSavedPaymentChoices: (state) => {
      state.savedPaymentDetails = initialState.savedPaymentDetails
    },
    setSignifydSessionId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.signifydSessionId = payload
    },
    resumeCheckout: (state, { payload }: PayloadAction<EnteredDetails>) => {
      Object.assign(state, payload)
    },
    /** The server has forgotten the checkout. What was entered is sent again with the next one. */
    forgetCheckout: (state) => {
      state.checkoutId = null
      state.checkoutProcessStep = 1
    },
    resetCheckoutState: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(completeOrder, () => initialState)
      .addCase(setDeliveryMethod, (state, { payload }) => {
        // The basket's choice between its own two methods may come after the delivery step, which then begins anew.
        if (state.checkoutProcessStep === 2 && payload !== state.deliveryMethod) state.checkoutProcessStep = 1
        state.deliveryMethod = payload
      })
      .addCase(setClickAndCollectSelectedStore, (state, { payload }) => {
        state.clickAndCollectSelectedStore = payload
      })
      .addCase(logOut, () => initialState)
      .addMatcher(isAnyOf(customerReplaced, shopperChanged), (state) =>
        // What was chosen in the basket, before any checkout, stays with the basket.
        state.checkoutBasketId || state.typedDelivery
          ? initialState
          : {
              ...initialState,
              deliveryMethod: state.deliveryMethod,
              clickAndCollectSelectedStore: state.clickAndCollectSelectedStore,
            },
      )
  },
})

export const checkoutReducer = checkoutSlice.reducer
export const {
  setCheckoutId,
  setCheckoutBasketId,
  setOrderId,
  showOrder,
  incrementCheckoutProcessStep,
  decrementCheckoutProcessStep,
  setClickAndCollectGeolocation,
  setContactDetails,
  setDeliveryType,
  setDeliveryAddress,
  setSelectedDeliveryAddressId,
  completeHomeDelivery,
  completeClickAndCollect,
  noteTypedDelivery,
  setDeliveredGoods,
  returnToDelivery,
  setSavedPaymentCardId,
  setSecurityCode,
  setIsFuturePrimary,
  forgetSavedPaymentChoices,
  setSignifydSessionId,
  resumeCheckout,
  forgetCheckout,
  resetCheckoutState,
} = checkoutSlice.actions

export const selectCheckoutId = (state: RootState) => state.checkout.checkoutId
export const selectOrderId = (state: RootState) => state.checkout.orderId
export const selectDeliveryAddress = (state: RootState) => state.checkout.deliveryAddress
export const selectSavedDeliveryAddressId = (state: RootState) => state.checkout.selectedDeliveryAddressId
export const selectSavedPaymentDetails = (state: RootState) => state.checkout.savedPaymentDetails
export const selectClickAndCollectGeolocation = (state: RootState) =>
  state.checkout.clickAndCollectGeolocation

/** Dispatch its result to read the id as it is at that moment. */
export const getCheckoutId = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  selectCheckoutId(getState())
