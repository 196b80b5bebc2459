import { useFocusEffect } from '@react-navigation/native'
import { skipToken } from '@reduxjs/toolkit/query'
import { useCallback } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useGetOrderHistoryQuery } from '@/features/orders/orders-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

export const useOrders = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const { data, isLoading, isFetching, refetch } = useGetOrderHistoryQuery(isSignedIn ? undefined : skipToken)
  // Orders move on while the customer looks elsewhere.
  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) void refetch()
    }, [isSignedIn, refetch]),
  )
  return {
    t,
    orders: data?.orders,
    // A further try after a failed one is a first load too.
    isLoading: !isSignedIn || isLoading || (isFetching && !data),
    refetchOrders: () => void refetch(),
    navigateToShop: () => open('ExploreScreen'),
  }
}
