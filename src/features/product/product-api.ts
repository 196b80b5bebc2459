import { api } from '@/api/api'
import type { BaseProduct, FreeDeliveryOption } from '@/api/contract/product'
import { complete } from '@/api/guards'
import { records } from '@/api/logger'

type Listed = 'brand' | 'imageUrls' | 'itemSelectors' | 'products'

/** A new product may lack its pictures, brand and sizes yet. */
type ProductAnswer = Omit<BaseProduct, Listed> & Partial<Pick<BaseProduct, Listed>>

/** What holds of a variant that says nothing else. */
const plainVariant = {
  price: {},
  prices: [],
  subscriptionOptions: { type: 'Unknown', availability: 'All', isSubscription: false },
}

const readProduct = ({
  brand = [],
  imageUrls = [],
  itemSelectors = [],
  products = [],
  guides,
  offerTermsAndConditions,
  ...product
}: ProductAnswer): BaseProduct => ({
  ...product,
  brand,
  imageUrls,
  itemSelectors: complete(itemSelectors, 'selectorValues'),
  guides: complete(guides ?? [], 'id'),
  offerTermsAndConditions: complete(offerTermsAndConditions ?? [], 'body'),
  products: complete(products, 'id').map((variant) => ({
    ...plainVariant,
    ...variant,
    prices: complete(variant.prices, 'price'),
  })),
})

export const productApi = api.injectEndpoints({
  endpoints: (build) => ({
    getProductById: build.query<BaseProduct, string>({
      query: (baseProductId) => `api/v1/product/${encodeURIComponent(baseProductId)}`,
      transformResponse: (product: ProductAnswer, _meta, baseProductId) =>
        readProduct({ ...product, baseProductId: product.baseProductId ?? baseProductId }),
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
