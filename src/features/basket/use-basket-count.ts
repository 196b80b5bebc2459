import { useAppSelector } from '@/store/hooks'

import { selectBasketCount } from './basket-slice'
import { useGetBasketQuery } from './use-get-basket-query'

/** How many items the basket holds. What was just added counts before the basket has been fetched again. */
export const useBasketCount = () => {
  const { data, isFetching } = useGetBasketQuery()
  const addedCount = useAppSelector(selectBasketCount)
  return data?.count || (data && !isFetching ? 0 : addedCount)
}
