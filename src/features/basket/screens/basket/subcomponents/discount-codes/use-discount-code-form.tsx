import { useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'

import { useModal } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { useAddDiscountCodeMutation } from '../../../../basket-api'
import { useGetBasketQuery } from '../../../../use-get-basket-query'
import { DeleteDiscountCodeModal } from './delete-discount-code-modal'

export const useDiscountCodeForm = () => {
  const { t } = useTranslation()
  const modal = useModal()
  const { data } = useGetBasketQuery()
  const [addDiscountCode, { isLoading: loading }] = useAddDiscountCodeMutation()
  const [isExpanded, setIsExpanded] = useState(false)
  const [discountInputValue, setDiscountInputValue] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const discountCodeFormRef = useRef<TextInputInstance>(null)

  return {
    discountCodeFormRef,
    discountInputValue,
    errorMessage,
    isExpanded,
    loading,
    discountCodes: data?.discounts?.filter(({ code }) => code) ?? [],
    onDiscountInputValueChange: setDiscountInputValue,
    toggleExpandedState: () => setIsExpanded((before) => !before),
    onAddPress: async () => {
      // The keyboard's own key isn't held back by the busy button.
      if (loading) return
      const code = discountInputValue.trim()
      if (!code) return setErrorMessage(t('Basket.Warnings.emptyDiscountCodeFailure'))
      const { error } = await addDiscountCode({ discountCode: code })
      if (error) return setErrorMessage(t('Basket.Warnings.addDiscountCodeFailure', { code }))
      setDiscountInputValue('')
      setErrorMessage('')
      discountCodeFormRef.current?.blur()
      setIsExpanded(false)
    },
    onRemovePress: (discountCode: string, isVoucherDiscount: boolean) =>
      modal.open({
        animation: 'fadeIn',
        children: (
          <DeleteDiscountCodeModal
            modal={modal}
            discountCode={discountCode}
            isVoucherDiscount={isVoucherDiscount}
          />
        ),
      }),
  }
}
