import { skipToken } from '@reduxjs/toolkit/query'

import { useAppSelector } from '@/store/hooks'

import { useGetBasketQueryBase } from './basket-api'
import { withMethodStock } from './basket-mappers'
import { selectBasketId } from './basket-slice'

/**
 * The current basket, each line with the stock for the chosen delivery method. It is read anew when the app or the tab
 * comes to the front: another tab may have filled it.
 */
export const useGetBasketQuery = () => {
  const basketId = useAppSelector(selectBasketId)
  const query = useGetBasketQueryBase(basketId ?? skipToken, { refetchOnFocus: true })
  // `data` would still be the former basket while another one loads.
  const summary = basketId ? query.currentData : undefined
  return { ...query, data: summary && withMethodStock(summary) }
}
