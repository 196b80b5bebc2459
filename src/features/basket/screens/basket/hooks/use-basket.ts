import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

import { useIsInFront } from '@/components/use-is-in-front'
import { useLazyGetBasketQuery } from '@/features/basket/basket-api'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { withMethodStock } from '@/features/basket/basket-mappers'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useIsBasketExpected } from '@/features/basket/use-is-basket-expected'
import { useAppSelector } from '@/store/hooks'

import { asSupplied, getWarnings, hasMethodChoice } from './supply'
import { useBasketScroll } from './use-basket-scroll'
import { useChangeLine } from './use-change-line'
import { useContinueToCheckout } from './use-continue-to-checkout'

/** Stock and prices may have changed since the last visit. */
const useFreshBasket = () => {
  const basketId = useAppSelector(selectBasketId)
  const [readBasket] = useLazyGetBasketQuery()
  useFocusEffect(
    useCallback(() => {
      if (basketId) void readBasket(basketId)
    }, [basketId, readBasket]),
  )
}

export const useBasket = () => {
  useFreshBasket()
  const { data: basket, isFetching, isError, refetch } = useGetBasketQuery()
  const data = basket && withMethodStock(asSupplied(basket))
  const isExpected = useIsBasketExpected()
  const scroll = useBasketScroll()
  const { itemPartitions, oneTimePurchaseItems, containsSubscription } = getBasketItemProperties(
    data?.items ?? [],
  )
  const warnings = getWarnings(data)
  return {
    ...scroll,
    ...useChangeLine(scroll.scrollToTop),
    ...useContinueToCheckout({ data, containsSubscription, scrollToBasket: scroll.scrollToBasket }),
    data,
    isFocused: useIsInFront(),
    isLoading: !data && (isFetching || isExpected),
    hasFailed: !data && isError,
    tryAgain: () => void refetch(),
    warnings,
    shouldShowDeliveryBanner: hasMethodChoice(data),
    basketItemPartitions: containsSubscription
      ? itemPartitions
      : [{ itemType: 'None' as const, items: oneTimePurchaseItems }],
    containsSubscription,
  }
}
