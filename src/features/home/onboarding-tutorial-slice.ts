import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export const onboardingTutorialSlice = createSlice({
  name: 'onboarding-tutorial',
  initialState: { onboardingTutorialHasBeenShown: false },
  reducers: {
    setOnboardingTutorialHasBeenShown: (state, { payload }: PayloadAction<boolean>) => {
      state.onboardingTutorialHasBeenShown = payload
    },
  },
})

export const onboardingTutorialReducer = onboardingTutorialSlice.reducer
export const { setOnboardingTutorialHasBeenShown } = onboardingTutorialSlice.actions
