import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type GlobalState = {
  appStatus: 'active' | 'backgrounded'
  /** The full-screen loading overlay is shown. */
  showLoadingScreen: boolean
  /** One id per run of the process. */
  principalCorrelationId?: string
  /** One id per stay in the foreground. */
  sessionCorrelationId?: string
}

export const initialState: GlobalState = { appStatus: 'active', showLoadingScreen: false }

export const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    setAppActive: (state) => {
      state.appStatus = 'active'
    },
    setAppBackgrounded: (state) => {
      state.appStatus = 'backgrounded'
    },
    setPrincipalCorrelationId: (state, { payload }: PayloadAction<string>) => {
      state.principalCorrelationId = payload
    },
    setSessionCorrelationId: (state, { payload }: PayloadAction<string>) => {
      state.sessionCorrelationId = payload
    },
    setShowLoadingScreen: (state, { payload }: PayloadAction<boolean>) => {
      state.showLoadingScreen = payload
    },
  },
})

export const globalReducer = globalSlice.reducer
export const {
  setAppActive,
  setAppBackgrounded,
  setPrincipalCorrelationId,
  setSessionCorrelationId,
  setShowLoadingScreen,
} = globalSlice.actions
