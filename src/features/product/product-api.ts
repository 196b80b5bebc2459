import { api } from '@/api/api'
import type { BaseProduct, FreeDeliveryOption } from '@/api/contract/product'
import { records } from '@/api/logger'

/** A new product may have no pictures yet. */
type ProductAnswer = Omit<BaseProduct, 'imageUrls'> & { imageUrls?: string[] | null }

export const productApi = api.injectEndpoints({
  endpoints: (build) => ({
    getProductById: build.query<BaseProduct, string>({
      query: (baseProductId) => `api/v1/product/${encodeURIComponent(baseProductId)}`,
      transformResponse: ({ imageUrls, ...product }: ProductAnswer) => ({
        ...product,
        imageUrls: imageUrls ?? [],
      }),
      providesTags: ['Product'],
      onQueryStarted: records('PRODUCT_API_QUERY_STARTED', (baseProductId) => baseProductId),
    }),
    getFreeDeliveryOptions: build.query<FreeDeliveryOption[], void>({
      query: () => 'api/v1/delivery-options/free-delivery',
      onQueryStarted: records('DELIVERY_OPTIONS_API_GET_FREE_DELIVERY_OPTIONS_QUERY_STARTED'),
    }),
  }),
})

export const { useGetProductByIdQuery, useLazyGetProductByIdQuery, useGetFreeDeliveryOptionsQuery } =
  productApi
