import type { SerializedError } from '@reduxjs/toolkit'
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import {
  asks,
  createdId,
  expectStatus,
  isAnswerLost,
  needed,
  success,
  type Outcome,
  type Success,
} from '@/api/answers'
import type {
  AddItemResponse,
  BasketSummary,
  DeliveryPreferenceBody,
  RemoveItemResponse,
} from '@/api/contract/basket'
import { isFetchBaseQueryError } from '@/api/guards'
import { appInsightsApiLogger, records } from '@/api/logger'

import { addLine } from './add-line'
import { asAddition, type AddToBasketRequest } from './basket-mappers'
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

const currentBasket = needed(selectBasketId, noBasket.error.data)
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

/** How many things the basket holds, if this line is gone though the removal got no answer. */
const findRemoval = async (
  basketItemId: string,
  basketId: string,
  { dispatch }: Store,
): Promise<Outcome<number> | undefined> => {
  const { data, isSuccess } = await dispatch(readBasketNow(basketId))
  const isGone = isSuccess && !data.items.some((line) => line.basketItemId === basketItemId)
  return isGone ? { data: data.count } : undefined
}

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
      onQueryStarted: records('BASKET_CREATE_EMPTY_API_QUERY_STARTED'),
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
      queryFn: asks({
        needs: currentBasket,
        request: ({ basketItemId, productId, quantity }, basketId) => ({
          url: pathOf(basketId, `items/${encodeURIComponent(basketItemId)}/basket-item-quantity`),
          method: 'PATCH',
          body: { quantity, productId: String(productId) },
        }),
        status: 200,
        read: (body) => body ?? null,
      }),
      invalidatesTags: changed,
    }),
    removeItemFromBasket: build.mutation<RemoveItemResponse, RemoveItemRequest>({
      queryFn: async ({ basketItemId }, queryApi, _options, send) => {
        const store = storeOf(queryApi)
        const basketId = selectBasketId(store.getState())
        if (!basketId) return noBasket
        const url = pathOf(basketId, `items/${encodeURIComponent(basketItemId)}`)
        const answer = await send({ url, method: 'DELETE' })
        const result = expectStatus(200, answer, (body) => (body as RemoveItemResponse).value.count)
        const found =
          result.error && isAnswerLost(result.error)
            ? await findRemoval(basketItemId, basketId, store)
            : undefined
        const { data: count, error } = found ?? result
        if (error) return { error }
        storeCount(store, basketId, count)
        return { data: { value: { count } } }
      },
      invalidatesTags: changedUnlessSkipped,
      // The event table has no entry for a removal of its own.
      onQueryStarted: records('BASKET_ADD_ITEM_API_QUERY_STARTED'),
    }),
    addDiscountCode: build.mutation<null, DiscountCodeRequest>({
      queryFn: asks({
        needs: currentBasket,
        request: (body, basketId) => ({ url: pathOf(basketId, 'discount-code'), method: 'POST', body }),
        status: 204,
        read: nothing,
      }),
      invalidatesTags: changed,
      onQueryStarted: records('BASKET_ADD_DISCOUNT_CODE_API_QUERY_STARTED'),
    }),
    removeDiscountCode: build.mutation<null, DiscountCodeRequest>({
      queryFn: asks({
        needs: currentBasket,
        request: ({ discountCode }, basketId) => ({
          url: pathOf(basketId, `discount-code/${encodeURIComponent(discountCode)}`),
          method: 'DELETE',
        }),
        status: 204,
        read: nothing,
      }),
      invalidatesTags: changed,
      onQueryStarted: records('BASKET_DELETE_DISCOUNT_CODE_API_QUERY_STARTED'),
    }),
    updateDeliveryPreference: build.mutation<Success, DeliveryPreferenceBody>({
      queryFn: asks({
        needs: currentBasket,
        request: (body, basketId) => ({
          url: pathOf(basketId, 'delivery-preference'),
          method: 'PATCH',
          body,
        }),
        status: 204,
        read: success,
      }),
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
  const findLine = (summary?: BasketSummary) =>
    summary?.items.find((line) => line.basketItemId === basketItemId)
  const read = async () => {
    const basketId = selectBasketId(getState())
    return basketId ? dispatch(readBasketNow(basketId)) : undefined
  }
  const add = (line: AddToBasketRequest) => dispatch(addToBasket.initiate({ ...line, skipInvalidate: true }))

  const basketId = selectBasketId(getState())
  const original = findLine(basketId ? getBasket.select(basketId)(getState()).data : undefined)
  const removal = await dispatch(removeItemFromBasket.initiate({ basketItemId, skipInvalidate: true }))
  if (removal.error) {
    await read()
    return { error: asQueryError(removal.error) }
  }
  const added = await add(addition)
  // Without its replacement the shopper would lose the line.
  if (added.error && original) {
    const former = asAddition(original)
    const { error } = await add(former)
    if (error) await add(former)
  }
  const reading = await read()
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
