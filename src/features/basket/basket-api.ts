import type { SerializedError } from '@reduxjs/toolkit'
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { createdId, expectStatus, success, type Success } from '@/api/answers'
import type { AddItemResponse, DeliveryPreferenceBody, RemoveItemResponse } from '@/api/contract/basket'
import { isFetchBaseQueryError } from '@/api/guards'
import { appInsightsApiLogger } from '@/api/logger'

import { addLine } from './add-line'
import { asAddition } from './basket-mappers'
import type { AddToBasketRequest } from './basket-mappers'
import { selectBasketId, setBasketId } from './basket-slice'
import { basketSummaryApi, pathOf, readBasketNow, storeCount } from './basket-summary-api'
import { noBasket, storeOf } from './current-basket'

type RemoveItemRequest = { basketItemId: string; skipInvalidate?: boolean }
type UpdateQuantityRequest = { basketItemId: string; productId: string | number; quantity: number }
type DiscountCodeRequest = { discountCode: string }
type SwitchRequest = Omit<
  AddToBasketRequest,
  'skipInvalidate' | 'subscriptionMetadata' | 'lastTreatmentDate'
> & {
  basketItemId: string
}

const nothing = () => null
const changed = ['Basket', 'Checkout'] as const
const changedUnlessSkipped = (
  _result: unknown,
  _error: unknown,
  { skipInvalidate }: { skipInvalidate?: boolean },
) => (skipInvalidate ? [] : changed)

type Store = ReturnType<typeof storeOf>

const asQueryError = (error: FetchBaseQueryError | SerializedError): FetchBaseQueryError =>
  isFetchBaseQueryError(error) ? error : { status: 'CUSTOM_ERROR', error: error.message ?? 'Unknown' }

const basketLineApi = basketSummaryApi.injectEndpoints({
  endpoints: (build) => ({
    createEmptyBasket: build.mutation<unknown, void>({
      queryFn: async (_, queryApi, _options, send) => {
        const answer = await send({ url: 'api/v1/basket/create', method: 'POST' })
        const result = expectStatus(201, answer, (body) => body ?? null)
        const id = createdId(answer)
        if (!result.error && id) queryApi.dispatch(setBasketId(id))
        return result
      },
      invalidatesTags: ['Basket'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_CREATE_EMPTY_API_QUERY_STARTED', queryFulfilled),
    }),
    addToBasket: build.mutation<AddItemResponse, AddToBasketRequest>({
      queryFn: (request, queryApi, _options, send) => addLine(request, storeOf(queryApi), send),
      invalidatesTags: changedUnlessSkipped,
      onQueryStarted: ({ frequencyType }, { queryFulfilled }) =>
        appInsightsApiLogger(
          frequencyType
            ? 'BASKET_ADD_SUBSCRIPTION_ITEM_API_QUERY_STARTED'
            : 'BASKET_ADD_ITEM_API_QUERY_STARTED',
          queryFulfilled,
        ),
    }),
    updateBasketQuantity: build.mutation<unknown, UpdateQuantityRequest>({
      queryFn: async ({ basketItemId, productId, quantity }, queryApi, _options, send) => {
        const basketId = selectBasketId(storeOf(queryApi).getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, `items/${encodeURIComponent(basketItemId)}/basket-item-quantity`)
        const answer = await send({ url, method: 'PATCH', body: { quantity, productId: String(productId) } })
        return expectStatus(200, answer, (body) => body ?? null)
      },
      invalidatesTags: changed,
    }),
    removeItemFromBasket: build.mutation<RemoveItemResponse, RemoveItemRequest>({
      queryFn: async ({ basketItemId }, queryApi, _options, send) => {
        const store = storeOf(queryApi)
        const basketId = selectBasketId(store.getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, `items/${encodeURIComponent(basketItemId)}`)
        const result = expectStatus(
          200,
          await send({ url, method: 'DELETE' }),
          (body) => body as RemoveItemResponse,
        )
        if (result.data) storeCount(store, basketId, result.data.value.count)
        return result
      },
      invalidatesTags: changedUnlessSkipped,
      // The event table has no entry for a removal of its own.
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_ADD_ITEM_API_QUERY_STARTED', queryFulfilled),
    }),
    addDiscountCode: build.mutation<null, DiscountCodeRequest>({
      queryFn: async ({ discountCode }, queryApi, _options, send) => {
        const basketId = selectBasketId(storeOf(queryApi).getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, 'discount-code')
        return expectStatus(204, await send({ url, method: 'POST', body: { discountCode } }), nothing)
      },
      invalidatesTags: changed,
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_ADD_DISCOUNT_CODE_API_QUERY_STARTED', queryFulfilled),
    }),
    removeDiscountCode: build.mutation<null, DiscountCodeRequest>({
      queryFn: async ({ discountCode }, queryApi, _options, send) => {
        const basketId = selectBasketId(storeOf(queryApi).getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, `discount-code/${encodeURIComponent(discountCode)}`)
        return expectStatus(204, await send({ url, method: 'DELETE' }), nothing)
      },
      invalidatesTags: changed,
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_DELETE_DISCOUNT_CODE_API_QUERY_STARTED', queryFulfilled),
    }),
    updateDeliveryPreference: build.mutation<Success, DeliveryPreferenceBody>({
      queryFn: async (preference, queryApi, _options, send) => {
        const basketId = selectBasketId(storeOf(queryApi).getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, 'delivery-preference')
        return expectStatus(204, await send({ url, method: 'PATCH', body: preference }), success)
      },
      invalidatesTags: changed,
    }),
  }),
})

/** Replaces a line by one that is bought another way or at another interval. */
const switchPurchaseType = async (
  { basketItemId, ...addition }: SwitchRequest,
  { dispatch, getState }: Store,
): Promise<{ data: Success } | { error: FetchBaseQueryError }> => {
  const { getBasket, removeItemFromBasket, addToBasket } = basketLineApi.endpoints
  const basketId = selectBasketId(getState())
  const summary = basketId ? getBasket.select(basketId)(getState()).data : undefined
  const original = summary?.items.find((line) => line.basketItemId === basketItemId)

  const removal = await dispatch(removeItemFromBasket.initiate({ basketItemId, skipInvalidate: true }))
  if (removal.error) return { error: asQueryError(removal.error) }
  const added = await dispatch(addToBasket.initiate({ ...addition, skipInvalidate: true }))
  // Without its replacement the shopper would lose the line.
  if (added.error && original)
    await dispatch(addToBasket.initiate({ ...asAddition(original), skipInvalidate: true }))

  const currentId = selectBasketId(getState())
  const reading = currentId ? await dispatch(readBasketNow(currentId)) : undefined
  const error = added.error ?? reading?.error
  return error ? { error: asQueryError(error) } : { data: success() }
}

export const basketApi = basketLineApi.injectEndpoints({
  endpoints: (build) => ({
    switchItemPurchaseType: build.mutation<Success, SwitchRequest>({
      queryFn: (request, queryApi) => switchPurchaseType(request, storeOf(queryApi)),
      invalidatesTags: ['Checkout'],
    }),
  }),
})

export const {
  useGetBasketQuery: useGetBasketQueryBase,
  useLazyGetBasketQuery,
  useCreateEmptyBasketMutation,
  useAddToBasketMutation,
  useUpdateBasketQuantityMutation,
  useRemoveItemFromBasketMutation,
  useAddDiscountCodeMutation,
  useRemoveDiscountCodeMutation,
  useUpdateDeliveryPreferenceMutation,
  useSwitchItemPurchaseTypeMutation,
} = basketApi
