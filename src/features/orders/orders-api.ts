import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { CustomerOrder, OrderHistoryResponse } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { records } from '@/api/logger'

import { readOrder, readOrderHistory } from './read-order'

export const ordersApi = api.injectEndpoints({
  endpoints: (build) => ({
    getOrderHistory: build.query<ReturnType<typeof readOrderHistory>, void>({
      queryFn: asks({
        request: () => '/api/v1/orders/customers/me/history',
        none: {},
        read: (body) => readOrderHistory(body as OrderHistoryResponse),
      }),
      providesTags: ['Orders'],
      onQueryStarted: records('ACCOUNT_API_GET_ORDER_HISTORY'),
    }),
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

export const { useGetOrderHistoryQuery, useTrackingDetailsQuery, useLazyTrackingDetailsQuery } = ordersApi
