import { useEffect } from 'react'

import { fresh } from '@/api/api'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import type { AppDispatch, RootState } from '@/app/store'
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

/** Brings a signed-in customer's latest basket back. */
export const usePreloadBasket = () => {
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const basketId = useAppSelector(selectBasketId)
  useEffect(() => {
    if (isSignedIn && !basketId) void dispatch(preload())
  }, [dispatch, isSignedIn, basketId])
}
