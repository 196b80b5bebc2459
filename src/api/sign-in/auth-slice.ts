import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { AuthResult } from '@/platform/sign-in/types'

export type { AuthResult }

/** The sign-in configurations: customers of the previous app, and everybody else. */
export type B2cInstance = 'Varnel' | 'QDX'

export type AuthState = {
  /** The sign-in check at start-up has finished. It isn't a sign of being signed in. */
  hasInitialized: boolean
  authResult: AuthResult | null
  /** From a press on "Sign in" until what was to follow it has been done. */
  isSigningIn: boolean
  b2cInstance: B2cInstance
  /** The sign-in service hasn't answered the check at start-up so far. */
  isLate: boolean
  /** Each one begins that check anew. */
  retries: number
  /** Why the sign-in that was asked for didn't come about, or that one has ended, until the customer has been told. */
  failure: 'blocked' | 'failed' | 'ended' | null
  /** How many customers have signed out here: the next one isn't told how their requests ended. */
  departures: number
  /** How often all that was read from the servers has been forgotten, since it was read for somebody else. */
  timesForgotten: number
}

export const initialState: AuthState = {
  hasInitialized: false,
  authResult: null,
  isSigningIn: false,
  b2cInstance: 'Varnel',
  isLate: false,
  retries: 0,
  failure: null,
  departures: 0,
  timesForgotten: 0,
}

/** A token belongs to another customer than the one held. Carries the new id, where the token has one. */
export const customerReplaced = createAction<string | null>('auth/customerReplaced')

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    initialize: (state) => {
      state.hasInitialized = true
    },
    setAuthResult: (state, { payload }: PayloadAction<AuthResult | null | undefined>) => {
      state.authResult = payload ?? null
    },
    setIsSigningIn: (state, { payload }: PayloadAction<boolean>) => {
      state.isSigningIn = payload
    },
    setSignInFailure: (state, { payload }: PayloadAction<AuthState['failure']>) => {
      state.failure = payload
    },
    setB2cInstance: (state, { payload }: PayloadAction<B2cInstance>) => {
      state.b2cInstance = payload
    },
    reportLateSignIn: (state) => {
      state.isLate = true
    },
    retrySignIn: (state) => {
      state.isLate = false
      state.retries += 1
    },
    /** The one sign-out signal: other slices and the store's listeners answer it. */
    logOut: (state) => {
      state.authResult = null
      state.hasInitialized = false
      state.departures += 1
      state.timesForgotten += 1
    },
  },
  extraReducers: (builder) =>
    void builder.addCase(customerReplaced, (state) => {
      state.timesForgotten += 1
    }),
})

/** Somebody has just signed in, or gone on as another guest. What a guest had entered isn't theirs. */
export const shopperChanged = createAction('auth/shopperChanged')

export const authReducer = authSlice.reducer
export const {
  initialize,
  setAuthResult,
  setIsSigningIn,
  setSignInFailure,
  setB2cInstance,
  reportLateSignIn,
  retrySignIn,
  logOut,
} = authSlice.actions
