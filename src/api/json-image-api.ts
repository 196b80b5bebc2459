import { createApi } from '@reduxjs/toolkit/query/react'

import { records } from '@/api/logger'
import { config } from '@/platform/config'

import { serverAt } from './server'

/** A vector animation, handed to the animation player as it comes. */
type AnimationDocument = Record<string, unknown>

/** Animation files on the content network. It isn't the retailer's API: no token or customer header goes there. */
export const jsonImageApi = createApi({
  reducerPath: 'jsonImageApi',
  baseQuery: serverAt(config.CDN_BASE_URL),
  keepUnusedDataFor: 60,
  endpoints: (build) => ({
    getHomeGuestJson: build.query<AnimationDocument, void>({
      query: () => 'images/home-guest-animation.json',
      onQueryStarted: records('ANIMATED_IMAGE_GET_HOME_GUEST'),
    }),
    getOrderConfirmationScreenJson: build.query<AnimationDocument, void>({
      query: () => 'images/order-conf-animation.json',
      onQueryStarted: records('ANIMATED_IMAGE_GET_ORDER_CONF'),
    }),
    getSplashScreenJson: build.query<AnimationDocument, void>({
      query: () => 'images/home-screen-animation.json',
      onQueryStarted: records('ANIMATED_IMAGE_GET_SPLASH_SCREEN'),
    }),
  }),
})

export const {
  useGetHomeGuestJsonQuery,
  useGetOrderConfirmationScreenJsonQuery,
  useGetSplashScreenJsonQuery,
} = jsonImageApi
