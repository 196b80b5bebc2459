import { api } from '@/api/api'
import type {
  CollectionDateBody,
  CollectionDateResponse,
  DeliveryPromiseBody,
  DeliveryPromiseResponse,
  StockLevelResponse,
  UnifiedStockPosition,
  UnifiedStockResponse,
} from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { withLists } from '@/api/guards'
import { records } from '@/api/logger'

/** The timestamp isn't sent: it keeps each caller's answer apart in the cache. */
type BatchStockRequest = { productIds: string[]; timestamp: string }

/** What can be had, where and when. */
export const availabilityApi = api.injectEndpoints({
  endpoints: (build) => ({
    collectionDate: build.mutation<WithLists<CollectionDateResponse>, CollectionDateBody>({
      query: (body) => ({ url: '/api/v1/orders/collection-dates', method: 'POST', body }),
      transformResponse: (dates: CollectionDateResponse) => withLists(dates, 'collectionDateOptionDetails'),
      onQueryStarted: records('COLLECTION_DATE_API_QUERY_STARTED'),
    }),
    stockLevel: build.query<StockLevelResponse, string>({
      query: (productId) => `api/v1/orders/stock-level/${encodeURIComponent(productId)}`,
      onQueryStarted: records('STOCK_LEVEL_API_QUERY_STARTED', (productId) => productId),
    }),
    unifiedStockLevel: build.query<UnifiedStockPosition, string>({
      query: (productId) => `api/v1/orders/unified-stock-position/${encodeURIComponent(productId)}`,
      onQueryStarted: records('UNIFIED_STOCK_POSITION_STARTED', (productId) => productId),
    }),
    batchUnifiedStockLevel: build.query<UnifiedStockResponse, BatchStockRequest>({
      query: ({ productIds }) => ({
        url: '/api/v1/orders/unified-stock-position',
        method: 'POST',
        body: { productIds },
      }),
      onQueryStarted: records('BATCH_UNIFIED_STOCK_POSITION_STARTED'),
    }),
    deliveryPromise: build.mutation<WithLists<DeliveryPromiseResponse>, DeliveryPromiseBody>({
      query: (body) => ({ url: '/api/v1/orders/delivery-promise', method: 'POST', body }),
      transformResponse: (promise: DeliveryPromiseResponse) =>
        withLists(promise, 'deliveryPromiseOptionDetails'),
      onQueryStarted: records('DELIVERY_PROMISE_API_QUERY_STARTED'),
    }),
  }),
})

export const {
  useCollectionDateMutation,
  useStockLevelQuery,
  useUnifiedStockLevelQuery,
  useLazyUnifiedStockLevelQuery,
  useBatchUnifiedStockLevelQuery,
  useLazyBatchUnifiedStockLevelQuery,
  useDeliveryPromiseMutation,
} = availabilityApi
