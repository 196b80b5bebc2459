import { skipToken } from '@reduxjs/toolkit/query'
import { useState } from 'react'

import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useGetCheckoutQuery } from '@/features/checkout/checkout-api'
import { selectCheckoutId } from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** What is bought comes from the basket, what it costs from the checkout. */
export const useOrderSummary = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const [expanded, setExpanded] = useState(false)
  const { data: basketData } = useGetBasketQuery()
  const checkoutId = useAppSelector(selectCheckoutId)
  // `data` could still be a former checkout's.
  const { currentData: checkoutData, isFetching } = useGetCheckoutQuery(checkoutId ?? skipToken)

  const renderItemText = () => {
    const count = basketData?.count ?? 0
    if (count === 0) return t('OrderSummary.0Items')
    return count === 1 ? t('OrderSummary.1Item') : t('OrderSummary.manyItems', { nrOfItems: count })
  }

  return {
    t,
    basketData,
    checkoutData,
    isFetching,
    expanded,
    toggleExpandedState: () => setExpanded(!expanded),
    navigateToBasket: () => open.backTo('Basket'),
    renderItemText,
    totalPrice: checkoutData?.totalPrice,
    subtotalPrice: checkoutData?.subtotalPrice,
    deliveryDate: checkoutData?.deliveryDate,
    deliveryPrice: checkoutData?.deliveryPrice,
  }
}
