import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { logOut } from '@/api/sign-in/auth-slice'
import type { AppDispatch, RootState } from '@/app/store'

type RegistrationState = {
  registrationFlowId: string | null
  /** Counted from 1. */
  registrationProcessStep: number
  /** The person signing up links a club card they already hold. */
  isVipLinking: boolean
  /** An account was just created and the account area hasn't been shown yet. */
  isRegistering: boolean
  /** Pets that a guest created for a health plan, to be matched with the customer's pets after sign-in. */
  temporaryPetIdArray: string[]
  temporaryGlobalPetId?: string
}

export const initialState: RegistrationState = {
  registrationFlowId: null,
  registrationProcessStep: 1,
  isVipLinking: false,
  isRegistering: false,
  temporaryPetIdArray: [],
}

export const registrationSlice = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    setRegistrationFlowId: (state, { payload }: PayloadAction<string>) => {
      state.registrationFlowId = payload
    },
    incrementRegistrationProcessStep: (state) => {
      state.registrationProcessStep += 1
    },
    resetRegistrationProcess: (state) => {
      state.registrationProcessStep = initialState.registrationProcessStep
      state.registrationFlowId = initialState.registrationFlowId
    },
    setIsVipLinking: (state, { payload }: PayloadAction<boolean>) => {
      state.isVipLinking = payload
    },
    setIsRegistering: (state, { payload }: PayloadAction<boolean>) => {
      state.isRegistering = payload
    },
    setTemporaryGlobalPetId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.temporaryGlobalPetId = payload
    },
    addToTemporaryPetIdArray: (state, { payload }: PayloadAction<string>) => {
      state.temporaryPetIdArray.push(payload)
    },
    removeFromTemporaryPetIdArray: (state, { payload }: PayloadAction<string>) => {
      state.temporaryPetIdArray = state.temporaryPetIdArray.filter((id) => id !== payload)
    },
  },
  extraReducers: (builder) => {
    // The next person at this phone has pets of their own.
    builder.addCase(logOut, (state) => {
      state.temporaryPetIdArray = []
      delete state.temporaryGlobalPetId
    })
  },
})

export const registrationReducer = registrationSlice.reducer
export const {
  setRegistrationFlowId,
  incrementRegistrationProcessStep,
  resetRegistrationProcess,
  setIsVipLinking,
  setIsRegistering,
  setTemporaryGlobalPetId,
  addToTemporaryPetIdArray,
  removeFromTemporaryPetIdArray,
} = registrationSlice.actions

/** Dispatch its result to read the id as it is at that moment. */
export const getRegistrationFlowId = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  getState().registration.registrationFlowId
