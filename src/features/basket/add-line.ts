import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { asks, type Send } from '@/api/answers'
import type { AddItemResponse, BasketLine, BasketSummary } from '@/api/contract/basket'
import { proved } from '@/api/lost-answers'
import { storeOf } from '@/store/store-of'

import { additionOf, asAddition, type AddToBasketRequest } from './basket-mappers'
import { removeHealthPlanItemFromAlert } from './basket-slice'
import { askBasket, basketSummaryApi, pathOf, storeCount } from './basket-summary-api'
import { claimUntouched, ensureBasketId, leaveAfterRefusal } from './current-basket'

const petOf = ({ subscriptionMetadata }: AddToBasketRequest) => subscriptionMetadata?.globalPetId

/** Whether the line holds the same thing, bought the same way. */
export const isLineOf = (wanted: AddToBasketRequest) => (line: BasketLine) => {
  const held = asAddition(line)
  return (
    held.productId === wanted.productId &&
    (held.frequency ?? 0) === (wanted.frequency ?? 0) &&
    petOf(held) === petOf(wanted)
  )
}

export const quantityIn = ({ items }: Pick<BasketSummary, 'items'>, wanted: AddToBasketRequest) =>
  items.filter(isLineOf(wanted)).reduce((sum, { quantity }) => sum + quantity, 0)

type Lines = Pick<BasketSummary, 'items' | 'count'>
type Addition = { basketId: string; wanted: AddToBasketRequest }

const put = asks({
  request: ({ basketId, wanted }: Addition) => {
    const { route, body } = additionOf(wanted)
    return { url: pathOf(basketId, route), method: 'POST', body }
  },
  read: (added) => (added as AddItemResponse | null) ?? undefined,
})

const asAdded = (basket: Lines, wanted: AddToBasketRequest): AddItemResponse | undefined => {
  const line = basket.items.findLast(isLineOf(wanted))
  return line && { basketItemId: line.basketItemId, count: basket.count }
}

let timesSeen = 0

/** Once the shopper has seen what came of an addition, the next press isn't another try: it wants one more. */
export const noteBasketSeen = () => {
  timesSeen++
}

const addGoods = proved<Addition, AddItemResponse, Lines>(put, {
  truth: askBasket,
  known: ({ basketId }) => (claimUntouched(basketId) ? { items: [], count: 0 } : undefined),
  lastRead: ({ basketId }, state) => basketSummaryApi.endpoints.getBasket.select(basketId)(state).data,
  adds: ({ basketId, wanted }) => [basketId, timesSeen, additionOf(wanted)],
  find: (now, { wanted }, before) =>
    quantityIn(now, wanted) >= quantityIn(before, wanted) + wanted.quantity
      ? asAdded(now, wanted)
      : undefined,
})

/** A pet has a plan once, so one that is in the basket already is what was wanted. */
const addPlan = proved(put, { truth: askBasket, find: (now, { wanted }) => asAdded(now, wanted) })

/** Puts a line into the current basket, once, whatever happens on the way. */
export const addLine = async (
  wanted: AddToBasketRequest,
  api: Pick<BaseQueryApi, 'dispatch' | 'getState'>,
  send: Send,
  isSecondTry = false,
): Promise<{ data: AddItemResponse } | { error: FetchBaseQueryError }> => {
  const store = storeOf(api)
  const { departures } = store.getState().auth
  const basket = await ensureBasketId(store, send)
  if (basket.error) return { error: basket.error }
  const basketId = basket.data
  const add = wanted.subscriptionType === 'HealthPlan' ? addPlan : addGoods
  const { data, error } = await add({ basketId, wanted }, api, undefined, send)
  const isOver = !isSecondTry && (await store.dispatch(leaveAfterRefusal(basketId, departures, error)))
  // What replaces another line belongs beside that one.
  if (isOver && !wanted.skipInvalidate) return addLine(wanted, api, send, true)
  if (error) return { error }
  storeCount(store, basketId, data.count)
  const { baseProductId, productId } = wanted
  store.dispatch(removeHealthPlanItemFromAlert({ baseProductId, productId }))
  return { data }
}
