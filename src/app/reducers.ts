import { combineReducers, type Reducer } from '@reduxjs/toolkit'

import { api } from '@/api/api'
import { authReducer } from '@/api/sign-in/auth-slice'
import { withSteadyFailures } from '@/api/steady-failures'
import { basketReducer } from '@/features/basket/basket-slice'
import { checkoutReducer } from '@/features/checkout/checkout-slice'
import { paymentReducer } from '@/features/checkout/payment-slice'
import { cmsLegacyApi } from '@/features/content/cms-legacy-api'
import { accountReducer } from '@/features/customer/account-slice'
import { customerReducer } from '@/features/customer/customer-slice'
import { homeReducer } from '@/features/home/home-slice'
import { onboardingTutorialReducer } from '@/features/home/onboarding-tutorial-slice'
import { guestPetsReducer } from '@/features/my-pets/guest-pets-slice'
import { registrationReducer } from '@/features/registration/registration-slice'
import { searchReducer } from '@/features/search/search-slice'
import { planChangesReducer } from '@/features/subscriptions/plan-changes-slice'
import { vouchersReducer } from '@/features/vouchers/vouchers-slice'
import { globalReducer } from '@/store/global-slice'

import { jsonImageApi } from '../api/json-image-api'

/**
 * One entry of the store whose fields belong to two areas. Their cases change fields, and never give a state of their own,
 * which would lack those of the other area.
 */
const together = <One extends object, Other extends object>(
  one: Reducer<One>,
  other: Reducer<Other>,
): Reducer<One & Other> => {
  const start = { type: 'start' }
  const initialState = { ...one(undefined, start), ...other(undefined, start) }
  return (state = initialState, action) => other(one(state, action) as One & Other, action) as One & Other
}

export const reducers = combineReducers({
  search: searchReducer,
  basket: basketReducer,
  checkout: checkoutReducer,
  payment: paymentReducer,
  account: together(accountReducer, planChangesReducer),
  auth: authReducer,
  customer: customerReducer,
  home: homeReducer,
  registration: together(registrationReducer, guestPetsReducer),
  global: globalReducer,
  onboardingTutorial: onboardingTutorialReducer,
  vouchers: vouchersReducer,
  [api.reducerPath]: withSteadyFailures(api.reducer),
  [cmsLegacyApi.reducerPath]: cmsLegacyApi.reducer,
  [jsonImageApi.reducerPath]: jsonImageApi.reducer,
})
