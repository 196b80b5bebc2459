import { createApi } from '@reduxjs/toolkit/query/react'
import { Platform } from 'react-native'

import { config } from '@/platform/config'

import { withCleanAnswers } from './clean-answers'
import { prepareHeaders } from './headers'
import { createBaseQueryWithReauth } from './reauth'
import { withGuard } from './request-guard'
import { withKnownOptions } from './request-options'
import { serverAt } from './server'

/** A browser would keep a customer's record on its disk, also after they have signed out. */
const cache = Platform.OS === 'web' ? 'no-store' : 'default'

/** The retailer's API. Each feature injects its own endpoints. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: withKnownOptions(
    withGuard(
      createBaseQueryWithReauth(withCleanAnswers(serverAt(config.API_BASE, { prepareHeaders, cache }))),
    ),
  ),
  keepUnusedDataFor: 60,
  // Else a change shows only once no other request is under way, however slow that is.
  invalidationBehavior: 'immediately',
  tagTypes: [
    'Basket',
    'CharityLifelineBanner',
    'Checkout',
    'Customer',
    'ExploreMenuContent',
    'Messages',
    'Orders',
    'PaymentCards',
    'PetCareCentre',
    'PetImage',
    'Pets',
    'PetsWelcomeArea',
    'Product',
    'Search',
    'SiteNavigationAllBrands',
    'Discounts',
    'Discount',
    'PetPlans',
    'PetPlan',
  ],
  endpoints: () => ({}),
})

/** Options of a reading outside a component: the server is asked, whatever is held. */
export const fresh = { subscribe: false, forceRefetch: true } as const
