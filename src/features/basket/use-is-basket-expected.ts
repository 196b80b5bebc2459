import { customerApi } from '@/features/customer/customer-api'
import { selectIsReturning } from '@/features/customer/who-is-here'
import { useAppSelector } from '@/store/hooks'

import { selectBasketId } from './basket-slice'

const selectLatest = customerApi.endpoints.getLatestBasket.select(undefined)

/** A customer's own basket is on its way: theirs isn't empty yet. */
export const useIsBasketExpected = () => {
  const isReturning = useAppSelector(selectIsReturning)
  const basketId = useAppSelector(selectBasketId)
  const isAsked = useAppSelector((state) => selectLatest(state).isLoading)
  return !basketId && (isReturning || isAsked)
}
