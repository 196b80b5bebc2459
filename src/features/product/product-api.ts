import { api } from '@/api/api'
import type { BaseProduct, FreeDeliveryOption } from '@/api/contract/product'
import { appInsightsApiLogger } from '@/api/logger'

export const productApi = api.injectEndpoints({
  endpoints: (build) => ({
    getProductById: build.query<BaseProduct, string>({
      query: (baseProductId) => `api/v1/product/${encodeURIComponent(baseProductId)}`,
      providesTags: (_result, _error, id) => [{ type: 'Product', id }],
      onQueryStarted: (baseProductId, { queryFulfilled }) =>
        appInsightsApiLogger('PRODUCT_API_QUERY_STARTED', queryFulfilled, baseProductId),
    }),
    getFreeDeliveryOptions: build.query<FreeDeliveryOption[], void>({
      query: () => 'api/v1/delivery-options/free-delivery',
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('DELIVERY_OPTIONS_API_GET_FREE_DELIVERY_OPTIONS_QUERY_STARTED', queryFulfilled),
    }),
  }),
})

export const { useGetProductByIdQuery, useLazyGetProductByIdQuery, useGetFreeDeliveryOptionsQuery } =
  productApi
