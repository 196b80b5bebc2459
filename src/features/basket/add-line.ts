import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { isAnswerLost, type Send } from '@/api/answers'
import type { AddItemResponse, BasketLine, BasketSummary } from '@/api/contract/basket'
import { isFetchBaseQueryError } from '@/api/guards'

import { additionOf, asAddition, type AddToBasketRequest } from './basket-mappers'
import { removeHealthPlanItemFromAlert, selectBasketId, setBasketCount, setBasketId } from './basket-slice'
import { basketSummaryApi, pathOf, readBasketNow, storeCount } from './basket-summary-api'
import { ensureBasketId, type storeOf } from './current-basket'

type Store = ReturnType<typeof storeOf>

const linesOf = (items: BasketLine[], { productId, frequency = 0 }: AddToBasketRequest) =>
  items.filter((line) => line.productId === productId && (asAddition(line).frequency ?? 0) === frequency)

const quantityIn = (items: BasketLine[], request: AddToBasketRequest) =>
  linesOf(items, request).reduce((sum, { quantity }) => sum + quantity, 0)

/** The line of an addition whose answer was lost, if the basket holds just so many more of it. */
const findArrivedLine = (
  before: BasketLine[],
  after: BasketSummary,
  request: AddToBasketRequest,
): AddItemResponse | undefined => {
  if (quantityIn(after.items, request) !== quantityIn(before, request) + request.quantity) return undefined
  const line = linesOf(after.items, request).at(-1)
  return line && { basketItemId: line.basketItemId, count: after.count }
}

/** The basket's lines as they were last read, or are being read at this moment. One just created has none. */
const readBefore = async (basketId: string, { dispatch, getState }: Store) => {
  const { endpoints, util } = basketSummaryApi
  const running = dispatch(util.getRunningQueryThunk('getBasket', basketId))
  const { data } = running ? await running : endpoints.getBasket.select(basketId)(getState())
  return data?.items ?? []
}

const post = async (basketId: string, request: AddToBasketRequest, store: Store, send: Send) => {
  // Nobody waits for it unless the answer gets lost.
  const reading = readBefore(basketId, store)
  const { route, body } = additionOf(request)
  const answer = await send({ url: pathOf(basketId, route), method: 'POST', body })
  const added = answer.data as AddItemResponse | null | undefined
  if (added) return { data: added }
  const error = answer.error ?? { status: answer.meta?.response?.status ?? 0, data: null }
  if (error.status !== 404 && !isAnswerLost(error)) return { error }

  // The line may be in the basket all the same, or the basket may be gone.
  const before = await reading
  const { data: after, error: readingError } = await store.dispatch(readBasketNow(basketId))
  const arrived = after && findArrivedLine(before, after, request)
  if (arrived) return { data: arrived }
  return { error, isBasketGone: isFetchBaseQueryError(readingError) && readingError.status === 404 }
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
