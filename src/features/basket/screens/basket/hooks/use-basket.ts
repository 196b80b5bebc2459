import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

import { useIsInFront } from '@/components/use-is-in-front'
import { config, isOn } from '@/platform/config'
import { useAppSelector } from '@/store/hooks'

import { useLazyGetBasketQuery } from '../../../basket-api'
import { getBasketItemProperties } from '../../../basket-items'
import type { Basket } from '../../../basket-mappers'
import { selectBasketId } from '../../../basket-slice'
import { useGetBasketQuery } from '../../../use-get-basket-query'
import { useIsBasketExpected } from '../../../use-is-basket-expected'
import { getWarnings } from './get-warnings'
import { useBasketScroll } from './use-basket-scroll'
import { useChangeLine } from './use-change-line'
import { useContinueToCheckout } from './use-continue-to-checkout'

/** The chooser between collection and delivery, where collection comes first. */
const hasMethodChoice = (basket: Basket | undefined) =>
  isOn(config.SHOW_CLICK_AND_COLLECT_ONLY) &&
  basket !== undefined &&
  basket.items.length > 0 &&
  basket.items.every((line) => line.availableForClickAndCollect) &&
  (basket.homeDeliveryWarnings.length > 0 ||
    Boolean(basket.clickAndCollectStoreId) ||
    basket.deliveryMethod !== 'Unknown')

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
  const { data, isFetching, isError, refetch } = useGetBasketQuery()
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
