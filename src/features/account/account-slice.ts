import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { customerReplaced, logOut } from '@/api/sign-in/auth-slice'
import type { RootState } from '@/app/store'
import type { IconName } from '@/components/design-system'
import { i18n } from '@/i18n/i18n'

export const menuList = [
  { id: 'account', title: i18n.t('Account.menuItems.myAccount'), icon: { name: 'MyAccount' } },
  { id: 'details', title: i18n.t('Account.menuItems.myDetails'), icon: { name: 'AccountOutline' } },
  { id: 'petProfiles', title: i18n.t('Account.menuItems.myPets'), icon: { name: 'DogOutline' } },
  { id: 'orders', title: i18n.t('Account.menuItems.myOrders'), icon: { name: 'OrderSuccessOutline' } },
  { id: 'petcarePlans', title: i18n.t('Account.menuItems.petcarePlans'), icon: { name: 'ClipBoard' } },
  { id: 'settings', title: i18n.t('Account.menuItems.mySettings'), icon: { name: 'FilterOutline' } },
  { id: 'signOut', title: i18n.t('Account.menuItems.signOut'), icon: { name: 'SignOut' } },
] as const

/** Signing out is in the menu, but shows nothing. */
export type AccountSectionId = Exclude<(typeof menuList)[number]['id'], 'signOut'>

/** Spread onto the design system's alert. */
type AccountAlert = { label: string; theme: 'success' | 'error'; iconName: IconName }

/** What the customer has touched on a line of a plan. The rest stays as the server has it. */
export type PlanItemChange = { subscriptionItemId: string; quantity?: number; frequency?: number }

type AccountState = {
  selectedComponent: AccountSectionId
  accountAlert: AccountAlert | null
  /** Changes to the plan that is open, not saved yet. */
  managePlanUpdatedItems: PlanItemChange[]
  showPlanUpdateApiError: boolean
  isPlanUpdateLoading: boolean
}

export const initialState: AccountState = {
  selectedComponent: 'account',
  accountAlert: null,
  managePlanUpdatedItems: [],
  showPlanUpdateApiError: false,
  isPlanUpdateLoading: false,
}

const showSection = (state: AccountState, id: AccountSectionId) => {
  if (state.selectedComponent !== id) state.accountAlert = null
  state.selectedComponent = id
}

const dropPlanChanges = (state: AccountState) => {
  state.managePlanUpdatedItems = []
  state.showPlanUpdateApiError = false
  state.isPlanUpdateLoading = false
}

export const accountSlice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    setSelectedComponent: (state, { payload }: PayloadAction<AccountSectionId>) =>
      showSection(state, payload),
    setAccountAlert: (state, { payload }: PayloadAction<AccountAlert | null>) => {
      state.accountAlert = payload
    },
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
    builder
      .addCase(logOut, (state) => {
        showSection(state, 'account')
        dropPlanChanges(state)
      })
      .addCase(customerReplaced, dropPlanChanges)
  },
})

export const accountReducer = accountSlice.reducer
export const {
  setSelectedComponent,
  setAccountAlert,
  setShowPlanUpdateApiError,
  setIsPlanUpdateLoading,
  setManagePlanUpdatedItems,
  dropPlanItemUpdate,
  clearManagePlanUpdatedItems,
} = accountSlice.actions

const selectAccount = (state: RootState) => state.account

export const selectComponentMenuItems = createSelector([selectAccount], ({ selectedComponent }) =>
  menuList.find(({ id }) => id === selectedComponent),
)
export const selectManagePlanUpdatedItems = (state: RootState) => state.account.managePlanUpdatedItems
export const selectShowPlanUpdateApiError = (state: RootState) => state.account.showPlanUpdateApiError
export const selectIsPlanUpdateLoading = (state: RootState) => state.account.isPlanUpdateLoading
