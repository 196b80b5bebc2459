/*
 * Adds the product and free delivery endpoints to the shared api and exports their hooks. Answers
 * are put in order in transformResponse, before they reach the cache, so components read lists
 * where the server may have left them out.
 */
import { api } from '@/api/api'
import type { BaseProduct, FreeDeliveryOption } from '@/api/contract/product'
import { complete, withLists } from '@/api/guards'
import { records } from '@/api/logger'

/** What holds of a variant that says nothing else. */
const plainVariant = {
  price: {},
  prices: [],
  subscriptionOptions: { type: 'Unknown', availability: 'All', isSubscription: false },
}

/** A new product may lack its pictures, brand and sizes yet. */
const readProduct = (answer: BaseProduct): BaseProduct => {
  // Comes first because the steps below read itemSelectors and products from this result, not from
  // the raw answer.
  const product = withLists(answer, 'brand', 'imageUrls', 'itemSelectors', 'products')
  return {
    ...product,
    itemSelectors: complete(product.itemSelectors, 'selectorValues'),
    guides: complete(product.guides ?? [], 'id').map(({ table, ...guide }) => ({
      ...guide,
      table: table && withLists(table, 'headers', 'rows'),
    })),
    offerTermsAndConditions: complete(product.offerTermsAndConditions ?? [], 'body'),
    products: complete(product.products, 'id').map((variant) => ({
      ...plainVariant,
      ...variant,
      prices: complete(variant.prices, 'price'),
    })),
  }
}

export const productApi = api.injectEndpoints({
  endpoints: (build) => ({
    getProductById: build.query<BaseProduct, string>({
      // Encoding keeps an id with a slash or question mark within one path segment.
      query: (baseProductId) => `api/v1/product/${encodeURIComponent(baseProductId)}`,
      // An absent or empty baseProductId is replaced by the id that was asked for, so the cached
      // product carries one.
      transformResponse: (product: BaseProduct, _meta, baseProductId) =>
        readProduct({ ...product, baseProductId: product.baseProductId || baseProductId }),
      providesTags: ['Product'],
      onQueryStarted: records('PRODUCT_API_QUERY_STARTED', (baseProductId) => baseProductId),
    }),
    getFreeDeliveryOptions: build.query<FreeDeliveryOption[], void>({
      query: () => 'api/v1/delivery-options/free-delivery',
      // A null answer becomes an empty list before complete sees it.
      transformResponse: (options: FreeDeliveryOption[] | null) =>
        complete(options ?? [], 'purchaseTypes', 'deliveryDetails'),
      onQueryStarted: records('DELIVERY_OPTIONS_API_GET_FREE_DELIVERY_OPTIONS_QUERY_STARTED'),
    }),
  }),
})

/**
 * The lazy variant fetches a product when its trigger is called, not when the component mounts.
 */
export const { useGetProductByIdQuery, useLazyGetProductByIdQuery, useGetFreeDeliveryOptionsQuery } =
  productApi
