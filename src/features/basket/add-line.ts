import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import type { Send } from '@/api/answers'
import type { AddItemResponse, BasketSummary } from '@/api/contract/basket'

import { type AddToBasketRequest, additionOf, asAddition } from './basket-mappers'
import { removeHealthPlanItemFromAlert, selectBasketId, setBasketCount, setBasketId } from './basket-slice'
import { basketSummaryApi, pathOf, storeCount } from './basket-summary-api'
import { ensureBasketId, type storeOf } from './current-basket'

type Store = ReturnType<typeof storeOf>

/** Errors that leave open whether the server has done what it was asked. */
const isAnswerLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || (typeof status === 'number' && status >= 500)

/** The line of an addition whose answer was lost, if the basket has grown by just that. */
const findArrivedLine = (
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

const post = async (basketId: string, request: AddToBasketRequest, store: Store, send: Send) => {
  const state = store.getState()
  const held = basketSummaryApi.endpoints.getBasket.select(basketId)(state).data
  const countBefore = held?.count ?? state.basket.basketCount
  const { route, body } = additionOf(request)
  const answer = await send({ url: pathOf(basketId, route), method: 'POST', body })
  const added = answer.data as AddItemResponse | null | undefined
  if (added) return { data: added }
  const error = answer.error ?? { status: answer.meta?.response?.status ?? 0, data: null }
  if (error.status !== 404 && !isAnswerLost(error)) return { error }

  // The line may be in the basket all the same, or the basket may be gone.
  const { data: summary, error: readingError } = await send(pathOf(basketId, 'summary'))
  const arrived = summary ? findArrivedLine(summary as BasketSummary, request, countBefore) : undefined
  return arrived ? { data: arrived } : { error, isBasketGone: readingError?.status === 404 }
}

/** Puts a line into the current basket, once, whatever happens on the way. */
export const addLine = async (
  request: AddToBasketRequest,
  store: Store,
  send: Send,
  isSecondTry = false,
): Promise<{ data: AddItemResponse } | { error: FetchBaseQueryError }> => {
  const basket = await ensureBasketId(store, send)
  if (basket.error) return { error: basket.error }
  const basketId = basket.data
  const { data, error, isBasketGone } = await post(basketId, request, store, send)
  if (isBasketGone && !isSecondTry) {
    // An order was made of it in another tab, or it was too old.
    if (selectBasketId(store.getState()) === basketId) {
      store.dispatch(setBasketId(null))
      store.dispatch(setBasketCount(0))
    }
    return addLine(request, store, send, true)
  }
  if (!data) return { error }
  storeCount(store, basketId, data.count)
  const { baseProductId, productId } = request
  store.dispatch(removeHealthPlanItemFromAlert({ baseProductId, productId }))
  return { data }
}
