import type { Success } from '@/api/answers'
import { storeOf } from '@/store/store-of'

import { basketLineApi } from './basket-line-api'
import { switchPurchaseType, type SwitchRequest } from './switch-purchase'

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
