import { useEffect } from 'react'

import { fresh } from '@/api/api'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import type { AppDispatch, RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { basketApi } from './basket-api'
import { selectBasketId, setBasketCount, setBasketId } from './basket-slice'

/** The customer may have signed out, or begun another basket, while the answers were on their way. */
const preload = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const customerId = getState().customer.customerId
  const isStillWanted = (heldId: string | null) =>
    getState().customer.customerId === customerId && selectBasketId(getState()) === heldId

  const { data: basketId } = await dispatch(customerApi.endpoints.getLatestBasket.initiate(undefined, fresh))
  if (!basketId || basketId === getState().basket.goneBasketId || !isStillWanted(null)) return
  dispatch(setBasketId(basketId))
  const { data: basket } = await dispatch(basketApi.endpoints.getBasket.initiate(basketId, fresh))
  if (basket?.count && isStillWanted(basketId)) dispatch(setBasketCount(basket.count))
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
