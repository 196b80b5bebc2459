import { api } from '@/api/api'
import type {
  CollectionDateBody,
  CollectionDateResponse,
  CustomerOrder,
  DeliveryPromiseBody,
  DeliveryPromiseResponse,
  StockLevelResponse,
  UnifiedStockResponse,
} from '@/api/contract/orders'
import { appInsightsApiLogger } from '@/api/logger'

/** The timestamp isn't sent: it makes each asker's answer its own. */
type BatchStockRequest = { productIds: string[]; timestamp: string }

export const ordersApi = api.injectEndpoints({
  endpoints: (build) => ({
    collectionDate: build.mutation<CollectionDateResponse, CollectionDateBody>({
      query: (body) => ({ url: '/api/v1/orders/collection-dates', method: 'POST', body }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('COLLECTION_DATE_API_QUERY_STARTED', queryFulfilled),
    }),
    stockLevel: build.query<StockLevelResponse, string>({
      query: (productId) => `api/v1/orders/stock-level/${encodeURIComponent(productId)}`,
      onQueryStarted: (productId, { queryFulfilled }) =>
        appInsightsApiLogger('STOCK_LEVEL_API_QUERY_STARTED', queryFulfilled, productId),
    }),
    batchUnifiedStockLevel: build.query<UnifiedStockResponse, BatchStockRequest>({
      query: ({ productIds }) => ({
        url: '/api/v1/orders/unified-stock-position',
        method: 'POST',
        body: { productIds },
      }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('BATCH_UNIFIED_STOCK_POSITION_STARTED', queryFulfilled),
    }),
    deliveryPromise: build.mutation<DeliveryPromiseResponse, DeliveryPromiseBody>({
      query: (body) => ({ url: '/api/v1/orders/delivery-promise', method: 'POST', body }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('DELIVERY_PROMISE_API_QUERY_STARTED', queryFulfilled),
    }),
    trackingDetails: build.query<CustomerOrder, { orderId: string; emailAddress: string }>({
      query: ({ orderId, emailAddress }) => ({
        url: `/api/v1/tracking/${encodeURIComponent(orderId)}`,
        params: { emailAddress },
      }),
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('TRACKING_DETAILS_QUERY_STARTED', queryFulfilled),
    }),
  }),
})

export const {
  useCollectionDateMutation,
  useStockLevelQuery,
  useBatchUnifiedStockLevelQuery,
  useDeliveryPromiseMutation,
  useTrackingDetailsQuery,
  useLazyTrackingDetailsQuery,
} = ordersApi
