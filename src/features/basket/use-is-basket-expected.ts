import { api } from '@/api/api'
import type { RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { selectIsReturning } from '@/features/customer/who-is-here'
import { useAppSelector } from '@/store/hooks'

import { selectBasketId } from './basket-slice'
import { basketSummaryApi } from './basket-summary-api'

/** A customer's latest, or the one of a guest's other tab. */
const readings = [customerApi.endpoints.getLatestBasket.name, basketSummaryApi.endpoints.getBasket.name]

const selectIsAsked = (state: RootState) =>
  Object.values(state[api.reducerPath].queries).some(
    (query) => query?.status === 'pending' && readings.includes(query.endpointName),
  )

/** The shopper's own basket is on its way: theirs isn't empty yet. */
export const useIsBasketExpected = () => {
  const isReturning = useAppSelector(selectIsReturning)
  const basketId = useAppSelector(selectBasketId)
  const isAsked = useAppSelector(selectIsAsked)
  return !basketId && (isReturning || isAsked)
}
