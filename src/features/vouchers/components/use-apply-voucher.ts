import { api } from '@/api/api'
import type { AppDispatch, RootState } from '@/app/store'
import { useToast } from '@/components/design-system'
import { basketApi } from '@/features/basket/basket-api'
import { selectBasketId } from '@/features/basket/basket-slice'
import { leaveAfterRefusal } from '@/features/basket/current-basket'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

const { createEmptyBasket, addDiscountCode, removeDiscountCode } = basketApi.endpoints

/** Without a basket, or with one that is over, the voucher begins another. */
const applyCode =
  (discountCode: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<{ error?: unknown }> => {
    const basketId = selectBasketId(getState())
    const { departures } = getState().auth
    const created = basketId ? undefined : await dispatch(createEmptyBasket.initiate())
    if (created?.error) return created
    const applied = await dispatch(addDiscountCode.initiate({ discountCode }))
    const isOver = basketId && (await dispatch(leaveAfterRefusal(basketId, departures, applied.error)))
    return isOver ? dispatch(applyCode(discountCode)) : applied
  }

/** Applies a voucher to the basket, or takes it back. Both give whether the server agreed, and tell when it didn't. */
export const useApplyVoucher = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  /** The voucher is read again, also after a refusal: the basket may have it, when an answer was lost. */
  const hasAgreed = ({ error }: { error?: unknown }) => {
    dispatch(api.util.invalidateTags(['Discount']))
    if (error) toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    return !error
  }
  return {
    apply: async (discountCode: string) => hasAgreed(await dispatch(applyCode(discountCode))),
    remove: async (discountCode: string) =>
      hasAgreed(await dispatch(removeDiscountCode.initiate({ discountCode }))),
  }
}
