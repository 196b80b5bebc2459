import { useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'

import { isRefused } from '@/api/guards'
import { useModal } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useAddDiscountCodeMutation } from '@/features/basket/basket-api'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useTranslation } from '@/i18n/use-translation'

import { DeleteDiscountCodeModal } from './delete-discount-code-modal'

export const useDiscountCodeForm = () => {
  const { t } = useTranslation()
  const modal = useModal()
  const { data } = useGetBasketQuery()
  const [addDiscountCode] = useAddDiscountCodeMutation()
  const [isExpanded, setIsExpanded] = useState(false)
  const [discountInputValue, setDiscountInputValue] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const discountCodeFormRef = useRef<TextInputInstance>(null)

  const [add, loading] = useOneAtATime(async () => {
    const code = discountInputValue.trim()
    if (!code) return setErrorMessage(t('Basket.Warnings.emptyDiscountCodeFailure'))
    const { error } = await addDiscountCode({ discountCode: code })
    if (isRefused(error)) return setErrorMessage(t('Basket.Warnings.addDiscountCodeFailure', { code }))
    if (error) return setErrorMessage(t('Common.errors.generic'))
    setDiscountInputValue('')
    setErrorMessage('')
    discountCodeFormRef.current?.blur()
    return setIsExpanded(false)
  })

  return {
    discountCodeFormRef,
    discountInputValue,
    errorMessage,
    isExpanded,
    loading,
    discountCodes: data?.discounts.filter(({ code }) => code) ?? [],
    onDiscountInputValueChange: setDiscountInputValue,
    toggleExpandedState: () => setIsExpanded((before) => !before),
    onAddPress: () => void add(),
    onRemovePress: (discountCode: string, isVoucherDiscount: boolean) =>
      modal.open({
        animation: 'fadeIn',
        children: (
          <DeleteDiscountCodeModal discountCode={discountCode} isVoucherDiscount={isVoucherDiscount} />
        ),
      }),
  }
}
