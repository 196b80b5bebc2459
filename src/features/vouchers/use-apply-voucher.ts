import { api } from '@/api/api'
import { basketApi } from '@/features/basket/basket-api'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Applies a voucher to the basket, or takes it back. Both tell whether the server agreed. */
export const useApplyVoucher = () => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const { createEmptyBasket, addDiscountCode, removeDiscountCode } = basketApi.endpoints
  /** The voucher is read again, also after a refusal: the basket may have it, when an answer was lost. */
  const hasAgreed = ({ error }: { error?: unknown }) => {
    dispatch(api.util.invalidateTags(['Discount']))
    return !error
  }
  return {
    apply: async (discountCode: string) => {
      if (!basketId && (await dispatch(createEmptyBasket.initiate())).error) return false
      return hasAgreed(await dispatch(addDiscountCode.initiate({ discountCode })))
    },
    remove: async (discountCode: string) =>
      hasAgreed(await dispatch(removeDiscountCode.initiate({ discountCode }))),
  }
}
