import { createSelector, createSlice } from '@reduxjs/toolkit'
import type { PayloadAction } from '@reduxjs/toolkit'

import { logOut } from '@/api/sign-in/auth-slice'
import type { RootState } from '@/app/store'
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

export type AccountSectionId = (typeof menuList)[number]['id']

/** Spread onto the design system's alert. */
export type AccountAlert = { label: string; theme: 'success' | 'error'; iconName: string }

/** A change to one line of the plan being managed, not saved yet. */
export type PlanLineChange = {
  productId: string
  quantity?: number
  frequency?: number
  frequencyType?: string
  baseProductId?: string
  subscriptionItemId?: string
  nextTriggerDate?: string
  removedBy?: string | null
}

export type AccountState = {
  selectedComponent: AccountSectionId
  accountAlert: AccountAlert | null
  managePlanUpdatedItems: PlanLineChange[]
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
    setManagePlanUpdatedItems: (state, { payload }: PayloadAction<PlanLineChange>) => {
      const held = state.managePlanUpdatedItems.find(({ productId }) => productId === payload.productId)
      if (held) Object.assign(held, payload)
      else state.managePlanUpdatedItems.push(payload)
    },
    clearManagePlanUpdatedItems: (state) => {
      state.managePlanUpdatedItems = []
      state.showPlanUpdateApiError = false
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logOut, (state) => showSection(state, 'account'))
  },
})

export const accountReducer = accountSlice.reducer
export const {
  setSelectedComponent,
  setAccountAlert,
  setShowPlanUpdateApiError,
  setIsPlanUpdateLoading,
  setManagePlanUpdatedItems,
  clearManagePlanUpdatedItems,
} = accountSlice.actions

const selectAccount = (state: RootState) => state.account

export const selectComponentMenuItems = createSelector([selectAccount], ({ selectedComponent }) =>
  menuList.find(({ id }) => id === selectedComponent),
)
export const selectManagePlanUpdatedItems = (state: RootState) => state.account.managePlanUpdatedItems
export const selectShowPlanUpdateApiError = (state: RootState) => state.account.showPlanUpdateApiError
export const selectIsPlanUpdateLoading = (state: RootState) => state.account.isPlanUpdateLoading
