import type { SerializedError } from '@reduxjs/toolkit'
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { api } from '@/api/api'
import type {
  AddItemResponse,
  BasketSummary,
  DeliveryPreferenceBody,
  RemoveItemResponse,
} from '@/api/contract/basket'
import { isFetchBaseQueryError } from '@/api/guards'
import { appInsightsApiLogger } from '@/api/logger'

import { additionOf, asAddition, basketMapper } from './basket-mappers'
import type { AddToBasketRequest } from './basket-mappers'
import { removeHealthPlanItemFromAlert, selectBasketId, setBasketCount, setBasketId } from './basket-slice'
import { createdId, ensureBasketId, expectStatus, noBasket, storeOf } from './current-basket'
import type { Send } from './current-basket'
import { findArrivedLine, isAnswerLost } from './lost-answer'

type Success = { isSuccess: true }
type RemoveItemRequest = { basketItemId: string; skipInvalidate?: boolean }
type UpdateQuantityRequest = { basketItemId: string; productId: string | number; quantity: number }
type DiscountCodeRequest = { discountCode: string }
type SwitchRequest = Omit<
  AddToBasketRequest,
  'skipInvalidate' | 'subscriptionMetadata' | 'lastTreatmentDate'
> & {
  basketItemId: string
}

const success = (): Success => ({ isSuccess: true })
const nothing = () => null
const pathOf = (basketId: string, rest: string) => `api/v1/basket/${encodeURIComponent(basketId)}/${rest}`
const changed = ['Basket', 'Checkout'] as const
const changedUnlessSkipped = (
  _result: unknown,
  _error: unknown,
  { skipInvalidate }: { skipInvalidate?: boolean },
) => (skipInvalidate ? [] : changed)

type Store = ReturnType<typeof storeOf>

/** The basket may have been left (a sign-out, a finished order) while its answer was on the way. */
const storeCount = ({ dispatch, getState }: Store, basketId: string, count: number) => {
  if (selectBasketId(getState()) !== basketId) return
  dispatch(setBasketCount(count))
  // The header counts along before the basket has been fetched again.
  dispatch(
    basketLineApi.util.updateQueryData('getBasket', basketId, (summary) => {
      summary.count = count
    }),
  )
}

const post = async (request: AddToBasketRequest, store: Store, send: Send) => {
  const basket = await ensureBasketId(store, send)
  if (basket.error) return { error: basket.error }
  const basketId = basket.data
  const state = store.getState()
  const countBefore =
    basketLineApi.endpoints.getBasket.select(basketId)(state).data?.count ?? state.basket.basketCount
  const { route, body } = additionOf(request)
  const answer = await send({ url: pathOf(basketId, route), method: 'POST', body })
  const added = answer.data as AddItemResponse | null | undefined
  if (added) return { basketId, data: added }
  const error = answer.error ?? { status: answer.meta?.response?.status ?? 0, data: null }
  if (error.status !== 404 && !isAnswerLost(error)) return { error }

  // The line may be in the basket all the same, or the basket may be gone.
  const { data: summary, error: readingError } = await send(pathOf(basketId, 'summary'))
  const arrived = summary ? findArrivedLine(summary as BasketSummary, request, countBefore) : undefined
  return arrived ? { basketId, data: arrived } : { error, goneId: readingError?.status === 404 && basketId }
}

const add = async (request: AddToBasketRequest, store: Store, send: Send) => {
  let result = await post(request, store, send)
  // An order was made of it in another tab, or it was too old.
  if (result.goneId) {
    if (selectBasketId(store.getState()) === result.goneId) {
      store.dispatch(setBasketId(null))
      store.dispatch(setBasketCount(0))
    }
    result = await post(request, store, send)
  }
  if (!result.data) return { error: result.error }
  storeCount(store, result.basketId, result.data.count)
  const { baseProductId, productId } = request
  store.dispatch(removeHealthPlanItemFromAlert({ baseProductId, productId }))
  return { data: result.data }
}

const asQueryError = (error: FetchBaseQueryError | SerializedError): FetchBaseQueryError =>
  isFetchBaseQueryError(error) ? error : { status: 'CUSTOM_ERROR', error: error.message ?? 'Unknown' }

const fresh = { subscribe: false, forceRefetch: true } as const

const basketLineApi = api.injectEndpoints({
  endpoints: (build) => ({
    getBasket: build.query<BasketSummary, string>({
      query: (basketId) => pathOf(basketId, 'summary'),
      transformResponse: basketMapper,
      providesTags: ['Basket'],
      onQueryStarted: (basketId, { queryFulfilled }) =>
        appInsightsApiLogger('BASKET_GET_API_QUERY_STARTED', queryFulfilled, basketId),
    }),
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
      queryFn: (request, queryApi, _options, send) => add(request, storeOf(queryApi), send),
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
  const reading = currentId ? await dispatch(getBasket.initiate(currentId, fresh)) : undefined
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
