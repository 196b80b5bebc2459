import { api } from '@/api/api'
import { basketApi } from '@/features/basket/basket-api'
import { switchItemPurchaseType } from '@/features/basket/switch-purchase'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useAppSelector } from '@/store/hooks'

const { updateBasketQuantity, removeItemFromBasket, addDiscountCode, removeDiscountCode } =
  basketApi.endpoints
const changes = [
  updateBasketQuantity,
  removeItemFromBasket,
  switchItemPurchaseType,
  addDiscountCode,
  removeDiscountCode,
].map(({ name }) => name)

/** The prices shown are those from before a change that is still under way, or couldn't be read since. */
export const useIsUpdating = () => {
  const { isFetching, isError } = useGetBasketQuery()
  const isChanging = useAppSelector((state) =>
    Object.values(state[api.reducerPath].mutations).some(
      (change) => change?.status === 'pending' && changes.includes(change.endpointName),
    ),
  )
  return isChanging || isFetching || isError
}
