import { customerApi } from '@/features/customer/customer-api'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useHasWaited } from '@/features/customer/use-has-waited'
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
  const isOverdue = useHasWaited(patience)
  const isSigningIn = Boolean(customerId) && !isSignedIn && !hasInitialized

  return !basketId && !isOverdue && (isSigningIn || isAsked)
}
