import { useEffect, useState } from 'react'

import { customerApi } from '@/features/customer/customer-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useAppSelector } from '@/store/hooks'

import { useAuth } from '../customer/use-auth'
import { selectBasketId } from './basket-slice'

const selectLatest = customerApi.endpoints.getLatestBasket.select(undefined)
/** A sign-in that fails says nothing. */
const patience = 8000

/** A customer's own basket is on its way: theirs isn't empty yet. */
export const useIsBasketExpected = () => {
  const { isSignedIn, hasInitialized } = useAuth()
  const customerId = useAppSelector(selectCustomerId)
  const basketId = useAppSelector(selectBasketId)
  const isAsked = useAppSelector((state) => selectLatest(state).isLoading)
  const [isOverdue, setIsOverdue] = useState(false)
  const isSigningIn = Boolean(customerId) && !isSignedIn && !hasInitialized

  useEffect(() => {
    const timer = setTimeout(() => setIsOverdue(true), patience)
    return () => clearTimeout(timer)
  }, [])

  return !basketId && !isOverdue && (isSigningIn || isAsked)
}
