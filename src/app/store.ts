import { configureStore } from '@reduxjs/toolkit'
import { createMigrate, persistReducer, persistStore, type PersistedState } from 'redux-persist'
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2'

import { api } from '@/api/api'
import { logOut } from '@/api/sign-in/auth-slice'
import { keepGuestBasket } from '@/features/basket/keep-guest-basket'
import { lookAfterBasket } from '@/features/basket/look-after-basket'
import { guardPaidBaskets } from '@/features/checkout/guard-paid-baskets'
import { keepCheckout } from '@/features/checkout/keep-checkout'
import { cmsLegacyApi } from '@/features/content/cms-legacy-api'
import { setAccountAlert } from '@/features/customer/account-slice'
import {
  setIsPlanUpdateLoading,
  setShowPlanUpdateApiError,
} from '@/features/subscriptions/plan-changes-slice'
import { otherTabs } from '@/platform/tabs'
import { listenerMiddleware } from '@/store/listener'
import { mmkvStorage, stateKey } from '@/store/storage'

import { jsonImageApi } from '../api/json-image-api'
import { startListeners } from './listeners'
import { migrations, PERSISTED_STATE_VERSION } from './migrations'
import { createPersistedRecord } from './persisted-record'
import { reducers } from './reducers'

export type RootState = ReturnType<typeof reducers>

const initialState = reducers(undefined, { type: 'initial-state' })
const record = { key: stateKey, storage: createPersistedRecord(mmkvStorage) }

export const persistedRootReducer = persistReducer<RootState>(
  {
    ...record,
    keyPrefix: '',
    whitelist: ['account', 'customer', 'onboardingTutorial', 'vouchers'],
    version: PERSISTED_STATE_VERSION,
    migrate: createMigrate(
      migrations as unknown as Record<string, (record: PersistedState) => PersistedState>,
      {
        debug: false,
      },
    ),
    // Compared with the state at launch, not that just before the restore: a slice that an action changed
    // in between keeps its value.
    stateReconciler: (inbound: RootState, _before, reduced, settings) =>
      autoMergeLevel2(inbound, initialState, reduced, settings),
    // Without a time limit: a slow read must not be taken for an empty store and then overwritten.
    timeout: 0,
  },
  reducers,
)

export const store = configureStore({
  devTools: __DEV__,
  reducer: persistedRootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false }).concat(
      api.middleware,
      cmsLegacyApi.middleware,
      jsonImageApi.middleware,
      listenerMiddleware.middleware,
    ),
})

export type AppDispatch = typeof store.dispatch

export const persistor = persistStore(store, null, () => {
  // An app that ended while plan changes were being saved isn't saving them now.
  store.dispatch(setIsPlanUpdateLoading(false))
  store.dispatch(setShowPlanUpdateApiError(false))
  // What was told before isn't news any more.
  store.dispatch(setAccountAlert(null))
})

startListeners({
  save: () => persistor.flush(),
  forget: () => record.storage.removeItem(record.key),
})
keepGuestBasket(store.dispatch)
lookAfterBasket()
keepCheckout(store.dispatch)
guardPaidBaskets()
otherTabs.onSignOut(() => {
  // A guest has an id as well, and goes on.
  if (store.getState().customer.isMember) store.dispatch(logOut())
})
