import { useFocusEffect } from '@react-navigation/native'
import { skipToken } from '@reduxjs/toolkit/query'
import { useCallback, useEffect, useState } from 'react'

import { isOver } from '@/api/guards'
import { useIsInFront } from '@/components/use-is-in-front'
import { noteBasketSeen } from '@/features/basket/add-line'
import { useLazyGetBasketQuery } from '@/features/basket/basket-api'
import { getBasketItemProperties } from '@/features/basket/basket-items'
import { withMethodStock } from '@/features/basket/basket-mappers'
import { forgetGoneBasket, leaveGoneBasket, selectBasketId } from '@/features/basket/basket-slice'
import { findBasket } from '@/features/basket/current-basket'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useIsBasketExpected } from '@/features/basket/use-is-basket-expected'
import { useGetLatestBasketQuery } from '@/features/customer/customer-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useLateSignIn } from '@/features/customer/use-late-sign-in'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { asSupplied, getWarnings, hasMethodChoice } from './supply'
import { useBasketScroll } from './use-basket-scroll'
import { useChangeLine } from './use-change-line'
import { useContinueToCheckout } from './use-continue-to-checkout'

/** Stock and prices may have changed since the last visit, and a customer may have begun a basket elsewhere. */
const useFreshBasket = () => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const customerId = useAppSelector(selectCustomerId)
  const [readBasket] = useLazyGetBasketQuery()
  /** For whom no answer came. */
  const [unfoundFor, setUnfoundFor] = useState<string | null>()
  const find = useCallback(async () => {
    const { error } = await dispatch(findBasket())
    setUnfoundFor(error ? customerId : undefined)
  }, [dispatch, customerId])
  useFocusEffect(
    useCallback(() => {
      void (basketId ? readBasket(basketId) : find())
    }, [basketId, readBasket, find]),
  )
  const isUnfound = !basketId && unfoundFor === customerId
  // Whatever is looked at is read again by itself.
  const { isSuccess: canBeFound } = useGetLatestBasketQuery(isUnfound ? undefined : skipToken)
  useFocusEffect(
    useCallback(() => {
      if (isUnfound && canBeFound) void find()
    }, [isUnfound, canBeFound, find]),
  )
  return { isUnfound, find }
}

/** A basket that the shop has no longer is left, which is told until the shopper goes on. */
const useGoneBasket = (error: unknown) => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const isFocused = useIsInFront()
  useEffect(() => {
    if (isFocused && basketId && isOver(error)) dispatch(leaveGoneBasket(basketId))
  }, [dispatch, isFocused, basketId, error])
  useFocusEffect(useCallback(() => () => void dispatch(forgetGoneBasket()), [dispatch]))
  return useAppSelector(({ basket }) => basket.goneBasketId !== null)
}

const useNoteSeen = ({ data, isFetching, isError }: ReturnType<typeof useGetBasketQuery>) => {
  const isSeen = useIsInFront() && data !== undefined && !isFetching && !isError
  useEffect(() => {
    if (isSeen) noteBasketSeen()
  }, [isSeen])
}

export const useBasket = () => {
  const { isUnfound, find } = useFreshBasket()
  const query = useGetBasketQuery()
  useNoteSeen(query)
  const { data: basket, isFetching, isError, error, refetch } = query
  const data = basket && withMethodStock(asSupplied(basket))
  const isExpected = useIsBasketExpected()
  const signIn = useLateSignIn()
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
    isGone: useGoneBasket(error),
    isFocused: useIsInFront(),
    isLoading: !data && !signIn.isLate && (isFetching || isExpected),
    hasFailed: !data && (isError || isUnfound || signIn.isLate),
    tryAgain: signIn.isLate ? signIn.tryAgain : () => void (isUnfound ? find() : refetch()),
    warnings,
    shouldShowDeliveryBanner: hasMethodChoice(data),
    basketItemPartitions: containsSubscription
      ? itemPartitions
      : [{ itemType: 'None' as const, items: oneTimePurchaseItems }],
    containsSubscription,
  }
}
