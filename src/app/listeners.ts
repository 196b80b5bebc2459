import { isAnyOf } from '@reduxjs/toolkit'

import { api } from '@/api/api'
import { readFailedAgain } from '@/api/read-again'
import { customerReplaced, logOut } from '@/api/sign-in/auth-slice'
import { removeCustomerRecentlyAddedPetId } from '@/features/customer/customer-slice'
import { otherTabs } from '@/platform/tabs'
import { setAppBackgrounded } from '@/store/global-slice'
import { startAppListening } from '@/store/listener'
import { appInsights } from '@/telemetry/telemetry'

type StoredRecord = { save: () => Promise<unknown>; forget: () => Promise<unknown> }

/** What one part of the state does in answer to another, where the two may not know each other. */
export const startListeners = (record: StoredRecord) => {
  readFailedAgain()
  startAppListening({
    actionCreator: setAppBackgrounded,
    effect: (_action, { dispatch }) => {
      dispatch(removeCustomerRecentlyAddedPetId())
      // The system may end the app from here on.
      void record.save()
    },
  })
  // However a customer came to be signed out, the next one must not meet their data. Slices see to their own.
  startAppListening({
    matcher: isAnyOf(logOut, customerReplaced),
    effect: (_action, { dispatch }) => {
      dispatch(api.util.resetApiState())
    },
  })
  startAppListening({
    actionCreator: logOut,
    effect: () => {
      appInsights.clearAuthenticatedUserContext()
      // The new record follows at once, but a full storage might refuse it and keep the former customer's.
      void record.forget()
      otherTabs.announceSignOut()
    },
  })
}
