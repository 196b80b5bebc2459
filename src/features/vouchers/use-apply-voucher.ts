import { basketApi } from '@/features/basket/basket-api'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Applies a voucher to the basket, or takes it back. Both tell whether the server agreed. */
export const useApplyVoucher = () => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const { createEmptyBasket, addDiscountCode, removeDiscountCode } = basketApi.endpoints
  return {
    apply: async (discountCode: string) => {
      if (!basketId) await dispatch(createEmptyBasket.initiate())
      return !(await dispatch(addDiscountCode.initiate({ discountCode }))).error
    },
    remove: async (discountCode: string) =>
      !(await dispatch(removeDiscountCode.initiate({ discountCode }))).error,
  }
}
