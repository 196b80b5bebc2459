import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'

import { logOut } from '@/api/sign-in/auth-slice'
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

type AccountState = {
  selectedComponent: AccountSectionId
  accountAlert: AccountAlert | null
}

export const initialState: AccountState = {
  selectedComponent: 'account',
  accountAlert: null,
}

const showSection = (state: AccountState, id: AccountSectionId) => {
  if (state.selectedComponent !== id) state.accountAlert = null
  state.selectedComponent = id
}

/** The store's `account` holds a plan's changes as well: a case changes fields, and never gives a state of its own. */
export const accountSlice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    setSelectedComponent: (state, { payload }: PayloadAction<AccountSectionId>) =>
      showSection(state, payload),
    setAccountAlert: (state, { payload }: PayloadAction<AccountAlert | null>) => {
      state.accountAlert = payload
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logOut, (state) => showSection(state, 'account'))
  },
})

export const accountReducer = accountSlice.reducer
export const { setSelectedComponent, setAccountAlert } = accountSlice.actions

const selectAccount = (state: RootState) => state.account

export const selectComponentMenuItems = createSelector([selectAccount], ({ selectedComponent }) =>
  menuList.find(({ id }) => id === selectedComponent),
)
