import { combineReducers } from '@reduxjs/toolkit'

import { api } from '@/api/api'
import { authReducer } from '@/api/sign-in/auth-slice'
import { withSteadyFailures } from '@/api/steady-failures'
import { basketReducer } from '@/features/basket/basket-slice'
import { checkoutReducer } from '@/features/checkout/checkout-slice'
import { paymentReducer } from '@/features/checkout/payment-slice'
import { cmsLegacyApi } from '@/features/content/cms-legacy-api'
import { customerReducer } from '@/features/customer/customer-slice'
import { homeReducer } from '@/features/home/home-slice'
import { onboardingTutorialReducer } from '@/features/home/onboarding-tutorial-slice'
import { searchReducer } from '@/features/search/search-slice'
import { vouchersReducer } from '@/features/vouchers/vouchers-slice'
import { globalReducer } from '@/store/global-slice'

import { jsonImageApi } from '../api/json-image-api'
import { accountReducer } from '../features/account/account-slice'
import { registrationReducer } from '../features/registration/registration-slice'

export const reducers = combineReducers({
  search: searchReducer,
  basket: basketReducer,
  checkout: checkoutReducer,
  payment: paymentReducer,
  account: accountReducer,
  auth: authReducer,
  customer: customerReducer,
  home: homeReducer,
  registration: registrationReducer,
  global: globalReducer,
  onboardingTutorial: onboardingTutorialReducer,
  vouchers: vouchersReducer,
  [api.reducerPath]: withSteadyFailures(api.reducer),
  [cmsLegacyApi.reducerPath]: cmsLegacyApi.reducer,
  [jsonImageApi.reducerPath]: jsonImageApi.reducer,
})
