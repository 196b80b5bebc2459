import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type { RootState } from '@/app/store'

type HomeState = {
  /** The welcome message is still to be removed when the home screen is left. */
  showSuccesfulAccountCreation: boolean
  /** When the customer hid the notifications, in milliseconds. */
  notificationsTimeHidden: number | null
}

export const initialState: HomeState = { showSuccesfulAccountCreation: true, notificationsTimeHidden: null }

export const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    showNotifications: (state) => {
      state.notificationsTimeHidden = null
    },
    hideNotifications: {
      prepare: () => ({ payload: Date.now() }),
      reducer: (state, { payload }: PayloadAction<number>) => {
        state.notificationsTimeHidden = payload
      },
    },
    setShowSuccessfulAccountCreation: (state, { payload }: PayloadAction<boolean>) => {
      state.showSuccesfulAccountCreation = payload
    },
  },
})

export const homeReducer = homeSlice.reducer
export const { showNotifications, hideNotifications, setShowSuccessfulAccountCreation } = homeSlice.actions

const day = 86_400_000

/** Hidden notifications come back by themselves after a day. */
export const selectIsNotificationsCollapsed = ({ home }: Pick<RootState, 'home'>) =>
  Boolean(home.notificationsTimeHidden) && Date.now() - day < Number(home.notificationsTimeHidden)
