import { api } from '@/api/api'
import type { BaseProduct, FreeDeliveryOption } from '@/api/contract/product'
import { records } from '@/api/logger'

type Listed = 'brand' | 'callouts' | 'imageUrls' | 'promotionDescriptions'

/** A new product may have no pictures or brand yet, and its lists may have gaps. */
type ProductAnswer = Omit<BaseProduct, Listed> & {
  [Key in Listed]?: (NonNullable<BaseProduct[Key]>[number] | null)[] | null
}

const filled = <Entry>(list: (Entry | null)[] | null | undefined) =>
  (list ?? []).filter((entry) => entry !== null)

export const productApi = api.injectEndpoints({
  endpoints: (build) => ({
    getProductById: build.query<BaseProduct, string>({
      query: (baseProductId) => `api/v1/product/${encodeURIComponent(baseProductId)}`,
      transformResponse: (product: ProductAnswer) => ({
        ...product,
        brand: filled(product.brand),
        callouts: filled(product.callouts),
        imageUrls: filled(product.imageUrls),
        promotionDescriptions: filled(product.promotionDescriptions),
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
