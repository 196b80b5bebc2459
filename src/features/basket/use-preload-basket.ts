import { useEffect } from 'react'

import { fresh } from '@/api/api'
import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import type { AppDispatch, RootState } from '@/app/store'
import { selectIsReturning } from '@/features/customer/who-is-here'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { basketApi } from './basket-api'
import { selectBasketId } from './basket-slice'
import { storeCount } from './basket-summary-api'
import { findBasket } from './current-basket'

const preload = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { data: basketId } = await dispatch(findBasket())
  if (!basketId) return
  const { data: basket } = await dispatch(basketApi.endpoints.getBasket.initiate(basketId, fresh))
  if (basket?.count) storeCount({ dispatch, getState }, basketId, basket.count)
}

/** Brings the latest basket back: a customer's own, or the one that a guest has begun in another tab. */
export const usePreloadBasket = () => {
  const dispatch = useAppDispatch()
  const readAnewTrigger = useReadAnewTrigger()
  const isReturning = useAppSelector(selectIsReturning)
  const isInFront = useAppSelector(({ global }) => global.appStatus === 'active')
  const basketId = useAppSelector(selectBasketId)
  useEffect(() => {
    if (isInFront && !isReturning && !basketId) void dispatch(preload())
  }, [dispatch, readAnewTrigger, isInFront, isReturning, basketId])
}
