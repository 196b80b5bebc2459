import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import type { AddItemResponse, BasketSummary } from '@/api/contract/basket'

import { type AddToBasketRequest, asAddition } from './basket-mappers'

/** Errors that leave open whether the server has done what it was asked. */
export const isAnswerLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || (typeof status === 'number' && status >= 500)

/** The line of an addition whose answer was lost, if the basket has grown by just that. */
export const findArrivedLine = (
  { count, items }: BasketSummary,
  { productId, quantity, frequency }: AddToBasketRequest,
  countBefore: number,
): AddItemResponse | undefined => {
  if (count !== countBefore + quantity) return undefined
  const line = items.find(
    (item) => item.productId === productId && (asAddition(item).frequency ?? 0) === (frequency ?? 0),
  )
  return line && { basketItemId: line.basketItemId, count }
}
