import type { BaseQueryApi, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

import type { AppDispatch, RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'

import { selectBasketId, setBasketId } from './basket-slice'

type Answer = { data?: unknown; error?: FetchBaseQueryError; meta?: FetchBaseQueryMeta }
export type Send = (request: string | FetchArgs) => Answer | PromiseLike<Answer>

type Outcome<Data> = { data: Data; error?: undefined } | { error: FetchBaseQueryError; data?: undefined }

export const noBasket = { error: { status: 400, data: 'No basketId was found' } } as const

/** Any other answer than the one agreed on is a failure, a successful one too. */
export const expectStatus = <Data>(
  status: number,
  { data, error, meta }: Answer,
  read: (body: unknown) => Data,
): Outcome<Data> => {
  const actual = meta?.response?.status
  if (error) return { error }
  return actual === status ? { data: read(data) } : { error: { status: actual ?? 0, data } }
}

/** The id of what was created is the last part of its address. */
export const createdId = ({ meta }: Answer) =>
  meta?.response?.headers.get('location')?.split('/').at(-1) || undefined

type StoreApi = { dispatch: AppDispatch; getState: () => RootState }

const fresh = { subscribe: false, forceRefetch: true } as const

const customerOf = (state: RootState) => state.customer.customerId

const create = async ({ dispatch, getState }: StoreApi, send: Send): Promise<Outcome<string>> => {
  const customerId = customerOf(getState())
  // What a customer adds belongs into their latest basket: it may be on its way, or be from another tab.
  const latest = await (dispatch(customerApi.util.getRunningQueryThunk('getLatestBasket', undefined)) ??
    (getState().auth.authResult &&
      dispatch(customerApi.endpoints.getLatestBasket.initiate(undefined, fresh))))
  const isOtherCustomer = () => customerId !== null && customerOf(getState()) !== customerId
  if (isOtherCustomer()) return noBasket
  const known = selectBasketId(getState()) ?? latest?.data
  if (known) {
    if (!selectBasketId(getState())) dispatch(setBasketId(known))
    return { data: known }
  }
  const answer = await send({ url: 'api/v1/basket/create', method: 'POST' })
  if (answer.error) return { error: answer.error }
  const id = createdId(answer)
  if (!id || isOtherCustomer()) return noBasket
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
