import { api } from '@/api/api'
import { useToast } from '@/components/design-system'
import { basketApi } from '@/features/basket/basket-api'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** Applies a voucher to the basket, or takes it back. Both give whether the server agreed, and tell when it didn't. */
export const useApplyVoucher = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const { createEmptyBasket, addDiscountCode, removeDiscountCode } = basketApi.endpoints
  /** The voucher is read again, also after a refusal: the basket may have it, when an answer was lost. */
  const hasAgreed = ({ error }: { error?: unknown }) => {
    dispatch(api.util.invalidateTags(['Discount']))
    if (error) toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    return !error
  }
  return {
    apply: async (discountCode: string) => {
      const created = basketId ? undefined : await dispatch(createEmptyBasket.initiate())
      return hasAgreed(created?.error ? created : await dispatch(addDiscountCode.initiate({ discountCode })))
    },
    remove: async (discountCode: string) =>
      hasAgreed(await dispatch(removeDiscountCode.initiate({ discountCode }))),
  }
}
