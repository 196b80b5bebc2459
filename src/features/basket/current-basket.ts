import type { BaseQueryApi } from '@reduxjs/toolkit/query'

import { createdId, localFailure, type Outcome, type Send } from '@/api/answers'
import type { AppDispatch, RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { whenShopperIsKnown } from '@/features/customer/who-is-here'

import { selectBasketId, setBasketId } from './basket-slice'

export const noBasket = localFailure('No basketId was found')

type StoreApi = { dispatch: AppDispatch; getState: () => RootState }

const fresh = { subscribe: false, forceRefetch: true } as const

const customerOf = (state: RootState) => state.customer.customerId
const hasLeft = (customerId: string | null, state: RootState) =>
  customerId !== null && customerOf(state) !== customerId

/** Holds the customer's latest basket, if there is one: it may be on its way, or be from another tab. */
export const findBasket = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  // Else a press in the first moments would begin a guest's basket beside the customer's own.
  await whenShopperIsKnown(getState)
  const customerId = customerOf(getState())
  const latest = await (dispatch(customerApi.util.getRunningQueryThunk('getLatestBasket', undefined)) ??
    (getState().auth.authResult &&
      dispatch(customerApi.endpoints.getLatestBasket.initiate(undefined, fresh))))
  if (hasLeft(customerId, getState())) return undefined
  const known = selectBasketId(getState()) ?? latest?.data
  if (known && !selectBasketId(getState())) dispatch(setBasketId(known))
  return known
}

const create = async ({ dispatch, getState }: StoreApi, send: Send): Promise<Outcome<string>> => {
  const customerId = customerOf(getState())
  const known = await dispatch(findBasket())
  if (known) return { data: known }
  if (hasLeft(customerId, getState())) return noBasket
  const answer = await send({ url: 'api/v1/basket/create', method: 'POST' })
  if (answer.error) return { error: answer.error }
  const id = createdId(answer)
  if (!id || hasLeft(customerId, getState())) return noBasket
  dispatch(setBasketId(id))
  return { data: id }
}

export const storeOf = ({ dispatch, getState }: Pick<BaseQueryApi, 'dispatch' | 'getState'>): StoreApi => ({
  dispatch: dispatch as AppDispatch,
  getState: () => getState() as RootState,
})

/** Baskets being created, by the store that waits for them. Additions at the same time share one. */
const creations = new WeakMap<AppDispatch, Promise<Outcome<string>>>()

/** The id of the current basket; without one, a basket is created first. */
export const ensureBasketId = async (store: StoreApi, send: Send): Promise<Outcome<string>> => {
  const held = selectBasketId(store.getState())
  if (held) return { data: held }
  const running = creations.get(store.dispatch)
  if (running) return running
  const creation = create(store, send).finally(() => creations.delete(store.dispatch))
  creations.set(store.dispatch, creation)
  return creation
}
