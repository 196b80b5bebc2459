import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import type { Outcome, Send } from '@/api/answers'
import type { AddItemResponse, BasketSummary } from '@/api/contract/basket'

import { additionOf, asAddition, type AddToBasketRequest } from './basket-mappers'
import { removeHealthPlanItemFromAlert, selectBasketId, setBasketCount, setBasketId } from './basket-slice'
import { pathOf, storeCount } from './basket-summary-api'
import { ensureBasketId, type storeOf } from './current-basket'

type Store = ReturnType<typeof storeOf>

/** Errors that leave open whether the server has done what it was asked. */
export const isAnswerLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || (typeof status === 'number' && status >= 500)

const linesOf = ({ items }: BasketSummary, { productId, frequency = 0 }: AddToBasketRequest) =>
  items.filter((line) => line.productId === productId && (asAddition(line).frequency ?? 0) === frequency)

const quantityIn = (summary: BasketSummary, request: AddToBasketRequest) =>
  linesOf(summary, request).reduce((sum, { quantity }) => sum + quantity, 0)

/** The line of an addition whose answer was lost, if the basket holds just so many more of it. */
const findArrivedLine = (
  before: BasketSummary,
  after: BasketSummary,
  request: AddToBasketRequest,
): AddItemResponse | undefined => {
  if (quantityIn(after, request) !== quantityIn(before, request) + request.quantity) return undefined
  const line = linesOf(after, request).at(-1)
  return line && { basketItemId: line.basketItemId, count: after.count }
}

const post = async (basketId: string, request: AddToBasketRequest, send: Send) => {
  const readSummary = async () => (await send(pathOf(basketId, 'summary'))) as Partial<Outcome<BasketSummary>>
  // Another tab may have changed the basket. Nobody waits for this reading unless the answer gets lost.
  const reading = readSummary()
  const { route, body } = additionOf(request)
  const answer = await send({ url: pathOf(basketId, route), method: 'POST', body })
  const added = answer.data as AddItemResponse | null | undefined
  if (added) return { data: added }
  const error = answer.error ?? { status: answer.meta?.response?.status ?? 0, data: null }
  if (error.status !== 404 && !isAnswerLost(error)) return { error }

  // The line may be in the basket all the same, or the basket may be gone.
  const [{ data: before }, { data: after, error: readingError }] = [await reading, await readSummary()]
  const arrived = before && after && findArrivedLine(before, after, request)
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
  const { data, error, isBasketGone } = await post(basketId, request, send)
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
