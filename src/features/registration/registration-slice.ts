import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { AppDispatch, RootState } from '@/app/store'

type RegistrationState = {
  registrationFlowId: string | null
  /** Counted from 1. */
  registrationProcessStep: number
  /** The person signing up links a club card they already hold. */
  isVipLinking: boolean
  /** An account was just created and the account area hasn't been shown yet. */
  isRegistering: boolean
}

export const initialState: RegistrationState = {
  registrationFlowId: null,
  registrationProcessStep: 1,
  isVipLinking: false,
  isRegistering: false,
}

/** The store's `registration` holds guests' pets as well: a case changes fields, and never gives a state of its own. */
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
  },
})

export const registrationReducer = registrationSlice.reducer
export const {
  setRegistrationFlowId,
  incrementRegistrationProcessStep,
  resetRegistrationProcess,
  setIsVipLinking,
  setIsRegistering,
} = registrationSlice.actions

/** Dispatch its result to read the id as it is at that moment. */
export const getRegistrationFlowId = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  getState().registration.registrationFlowId
