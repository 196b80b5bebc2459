import { asks, success, type Ask, type Success } from '@/api/answers'
import type { AddItemResponse, BasketSummary, DeliveryPreferenceBody } from '@/api/contract/basket'
import { appInsightsApiLogger, records } from '@/api/logger'
import { proved } from '@/api/lost-answers'
import { storeOf } from '@/store/store-of'

import { addLine } from './add-line'
import type { AddToBasketRequest } from './basket-mappers'
import { selectBasketId } from './basket-slice'
import { askBasket, basketSummaryApi, currentBasket, pathOf, storeCount } from './basket-summary-api'
import { ensureBasketId } from './current-basket'

type RemoveItemRequest = { basketItemId: string; skipInvalidate?: boolean }
/** Of a line that was gone already, only the next reading tells the count. */
type Removal = { value?: { count?: number } }
type UpdateQuantityRequest = { basketItemId: string; productId: string | number; quantity: number }
type DiscountCodeRequest = { discountCode: string }

const nothing = () => null
const changed = ['Basket', 'Checkout'] as const
const changedUnlessSkipped = (
  _result: unknown,
  _error: unknown,
  { skipInvalidate }: { skipInvalidate?: boolean },
) => (skipInvalidate ? [] : changed)

/** A change counts as made once the basket shows it. */
const provedByBasket = <Argument, Data>(
  change: Ask<Argument, Data>,
  isMade: (basket: BasketSummary, argument: NoInfer<Argument>) => boolean,
  give: (basket: BasketSummary) => NoInfer<Data>,
) =>
  proved(change, {
    truth: askBasket,
    find: (basket, argument) => (isMade(basket, argument) ? give(basket) : undefined),
  })

const hasCode = ({ discounts }: BasketSummary, { discountCode }: DiscountCodeRequest) =>
  discounts.some(({ code }) => code === discountCode)

const removeLine = provedByBasket(
  asks({
    needs: currentBasket,
    request: ({ basketItemId }: RemoveItemRequest, basketId) => ({
      url: pathOf(basketId, `items/${encodeURIComponent(basketItemId)}`),
      method: 'DELETE',
    }),
    status: 200,
    read: (removal) => (removal ?? {}) as Removal,
  }),
  ({ items }, { basketItemId }) => !items.some((line) => line.basketItemId === basketItemId),
  ({ count }) => ({ value: { count } }),
)

/** What changes the basket, each proved by the basket itself. */
export const basketApi = basketSummaryApi.injectEndpoints({
  endpoints: (build) => ({
    createEmptyBasket: build.mutation<unknown, void>({
      queryFn: async (_, queryApi, _options, send) => {
        const { error } = await ensureBasketId(storeOf(queryApi), send)
        return error ? { error } : { data: null }
      },
      invalidatesTags: ['Basket'],
      onQueryStarted: records('BASKET_CREATE_EMPTY_API_QUERY_STARTED'),
    }),
    addToBasket: build.mutation<AddItemResponse, AddToBasketRequest>({
      extraOptions: { changes: 'basket' },
      queryFn: (wanted, queryApi, _options, send) => addLine(wanted, queryApi, send),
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
      extraOptions: { changes: 'basket' },
      queryFn: provedByBasket(
        asks({
          needs: currentBasket,
          request: ({ basketItemId, productId, quantity }: UpdateQuantityRequest, basketId) => ({
            url: pathOf(basketId, `items/${encodeURIComponent(basketItemId)}/basket-item-quantity`),
            method: 'PATCH',
            body: { quantity, productId: String(productId) },
          }),
          status: 200,
          read: nothing,
        }),
        ({ items }, asked) =>
          items.some(
            ({ basketItemId, quantity }) =>
              basketItemId === asked.basketItemId && quantity === asked.quantity,
          ),
        nothing,
      ),
      invalidatesTags: changed,
    }),
    removeItemFromBasket: build.mutation<Removal, RemoveItemRequest>({
      extraOptions: { changes: 'basket' },
      queryFn: async (request, queryApi, options, send) => {
        const store = storeOf(queryApi)
        const basketId = selectBasketId(store.getState())
        const result = await removeLine(request, queryApi, options, send)
        const count = result.data?.value?.count
        if (basketId && count !== undefined) storeCount(store, basketId, count)
        return result
      },
      invalidatesTags: changedUnlessSkipped,
      // The event table has no entry for a removal of its own.
      onQueryStarted: records('BASKET_ADD_ITEM_API_QUERY_STARTED'),
    }),
    addDiscountCode: build.mutation<null, DiscountCodeRequest>({
      extraOptions: { changes: 'basket' },
      queryFn: provedByBasket(
        asks({
          needs: currentBasket,
          request: (body: DiscountCodeRequest, basketId) => ({
            url: pathOf(basketId, 'discount-code'),
            method: 'POST',
            body,
          }),
          status: 204,
          read: nothing,
        }),
        hasCode,
        nothing,
      ),
      invalidatesTags: changed,
      onQueryStarted: records('BASKET_ADD_DISCOUNT_CODE_API_QUERY_STARTED'),
    }),
    removeDiscountCode: build.mutation<null, DiscountCodeRequest>({
      extraOptions: { changes: 'basket' },
      queryFn: provedByBasket(
        asks({
          needs: currentBasket,
          request: ({ discountCode }: DiscountCodeRequest, basketId) => ({
            url: pathOf(basketId, `discount-code/${encodeURIComponent(discountCode)}`),
            method: 'DELETE',
          }),
          status: 204,
          read: nothing,
        }),
        (basket, code) => !hasCode(basket, code),
        nothing,
      ),
      invalidatesTags: changed,
      onQueryStarted: records('BASKET_DELETE_DISCOUNT_CODE_API_QUERY_STARTED'),
    }),
    updateDeliveryPreference: build.mutation<Success, DeliveryPreferenceBody>({
      extraOptions: { changes: 'basket' },
      queryFn: provedByBasket(
        asks({
          needs: currentBasket,
          request: (body: DeliveryPreferenceBody, basketId) => ({
            url: pathOf(basketId, 'delivery-preference'),
            method: 'PATCH',
            body,
          }),
          status: 204,
          read: success,
        }),
        (basket, { deliveryMethod, clickAndCollectStoreId }) =>
          basket.deliveryMethod === deliveryMethod &&
          (deliveryMethod === 'HomeDelivery' || basket.clickAndCollectStoreId === clickAndCollectStoreId),
        success,
      ),
      invalidatesTags: changed,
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
} = basketApi
