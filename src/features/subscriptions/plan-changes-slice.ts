import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { customerReplaced, logOut } from '@/api/sign-in/auth-slice'
import type { RootState } from '@/app/store'

/** What the customer has touched on a line of a plan. The rest stays as the server has it. */
export type PlanItemChange = { subscriptionItemId: string; quantity?: number; frequency?: number }

type PlanChanges = {
  /** Changes to the plan that is open, not saved yet. */
  managePlanUpdatedItems: PlanItemChange[]
  showPlanUpdateApiError: boolean
  isPlanUpdateLoading: boolean
}

const initialState: PlanChanges = {
  managePlanUpdatedItems: [],
  showPlanUpdateApiError: false,
  isPlanUpdateLoading: false,
}

const dropPlanChanges = (state: PlanChanges) => {
  state.managePlanUpdatedItems = []
  state.showPlanUpdateApiError = false
  state.isPlanUpdateLoading = false
}

/** Its fields stand in the store's `account`, which the device keeps as one. */
const planChangesSlice = createSlice({
  name: 'planChanges',
  initialState,
  reducers: {
    setShowPlanUpdateApiError: (state, { payload }: PayloadAction<boolean>) => {
      state.showPlanUpdateApiError = payload
    },
    setIsPlanUpdateLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isPlanUpdateLoading = payload
    },
    setManagePlanUpdatedItems: (state, { payload }: PayloadAction<PlanItemChange>) => {
      const held = state.managePlanUpdatedItems.find(
        ({ subscriptionItemId }) => subscriptionItemId === payload.subscriptionItemId,
      )
      if (held) Object.assign(held, payload)
      else state.managePlanUpdatedItems.push(payload)
    },
    /** A line that was taken out of the plan has nothing left to change. */
    dropPlanItemUpdate: (state, { payload }: PayloadAction<string>) => {
      state.managePlanUpdatedItems = state.managePlanUpdatedItems.filter(
        ({ subscriptionItemId }) => subscriptionItemId !== payload,
      )
    },
    clearManagePlanUpdatedItems: (state) => {
      state.managePlanUpdatedItems = []
      state.showPlanUpdateApiError = false
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logOut, dropPlanChanges).addCase(customerReplaced, dropPlanChanges)
  },
})

export const planChangesReducer = planChangesSlice.reducer
export const {
  setShowPlanUpdateApiError,
  setIsPlanUpdateLoading,
  setManagePlanUpdatedItems,
  dropPlanItemUpdate,
  clearManagePlanUpdatedItems,
} = planChangesSlice.actions

export const selectManagePlanUpdatedItems = (state: RootState) => state.account.managePlanUpdatedItems
export const selectShowPlanUpdateApiError = (state: RootState) => state.account.showPlanUpdateApiError
export const selectIsPlanUpdateLoading = (state: RootState) => state.account.isPlanUpdateLoading
