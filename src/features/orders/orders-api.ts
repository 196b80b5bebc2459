import { api } from '@/api/api'
import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { records } from '@/api/logger'

import { readOrder } from './read-order'

export const ordersApi = api.injectEndpoints({
  endpoints: (build) => ({
    trackingDetails: build.query<WithLists<CustomerOrder>, { orderId: string; emailAddress: string }>({
      extraOptions: { isAskedOnce: true },
      query: ({ orderId, emailAddress }) => ({
        url: `/api/v1/tracking/${encodeURIComponent(orderId)}`,
        params: { emailAddress },
      }),
      transformResponse: readOrder,
      onQueryStarted: records('TRACKING_DETAILS_QUERY_STARTED'),
    }),
  }),
})

export const { useTrackingDetailsQuery, useLazyTrackingDetailsQuery } = ordersApi
