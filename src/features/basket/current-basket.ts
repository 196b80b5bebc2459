import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { createdId, localFailure, type Outcome, type Send } from '@/api/answers'
import { fresh } from '@/api/api'
import { isOver, isRefused } from '@/api/guards'
import { isHeldBack } from '@/api/request-guard'
import type { AppDispatch, RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { whenShopperIsKnown } from '@/features/customer/who-is-here'
import { addToTemporaryPetIdArray } from '@/features/my-pets/guest-pets-slice'
import type { StoreApi } from '@/store/store-of'

import { leaveGoneBasket, selectBasketId, setBasketId } from './basket-slice'
import {
  basketSummaryApi,
  currentBasket,
  leaveIfGone,
  petsWithPlan,
  readBasketNow,
} from './basket-summary-api'
import { offeredBaskets } from './guest-tabs'
import { paymentLedger } from './payment-ledger'
import { takenBasket } from './taken-basket'

const noBasket = currentBasket.refusal

const customerOf = (state: RootState) => state.customer.customerId
const hasLeft = (customerId: string | null, state: RootState) =>
  customerId !== null && customerOf(state) !== customerId

/** The longest that a press waits for the sign-in, in milliseconds; then it fails and can be tried again. */
const patience = 10_000

/** The pets that a guest's basket has a plan for are known nowhere else. */
export const knowGuestPets = (basketId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().customer.isMember) return
  const { data } = basketSummaryApi.endpoints.getBasket.select(basketId)(getState())
  for (const petId of petsWithPlan(data)) dispatch(addToTemporaryPetIdArray(petId))
}

/** Reads a basket that an order stands for: it may be there for the next goods by now. */
export const noteContentNow = (basketId: string) => (dispatch: AppDispatch) =>
  paymentLedger.noteContent(basketId, async () => (await dispatch(readBasketNow(basketId))).data)

/** The shop may go on answering for what was ordered here, or use the same basket for the next goods. */
const isOrdered = (basketId: string) => async (dispatch: AppDispatch) => {
  await dispatch(noteContentNow(basketId))
  return (await paymentLedger.ofBasket(basketId))[0]?.state === 'ordered'
}

/** The basket that a guest has begun in another tab. Who comes after a customer begins anew. */
const readOffered = async ({ dispatch, getState }: StoreApi) => {
  const isGuest = () => !getState().auth.authResult && !getState().auth.departures
  const { goneBasketId, paidBasketId } = getState().basket
  for (const basketId of await offeredBaskets()) {
    if (!isGuest()) return null
    if (basketId === goneBasketId || basketId === paidBasketId) continue
    // It may have been ordered meanwhile.
    const { error } = await dispatch(readBasketNow(basketId))
    if (!isOver(error) && !(await dispatch(isOrdered(basketId))) && isGuest()) return basketId
  }
  return null
}

/** The customer's latest basket, if there is one: it may be on its way, or be from another tab. */
const readLatest = async (store: StoreApi): Promise<Outcome<string | null>> => {
  const { dispatch, getState } = store
  const running = dispatch(customerApi.util.getRunningQueryThunk('getLatestBasket', undefined))
  if (!running && !getState().auth.authResult) return { data: await readOffered(store) }
  const { data, error } = await (running ??
    dispatch(customerApi.endpoints.getLatestBasket.initiate(undefined, fresh)))
  if (error) return { error: error as FetchBaseQueryError }
  const taken = takenBasket.of(customerOf(getState()))
  if (taken && taken !== data && !(await dispatch(isOrdered(taken)))) return { data: taken }
  takenBasket.forget()
  const { goneBasketId, paidBasketId } = getState().basket
  const isLeft = !data || data === goneBasketId || data === paidBasketId || (await dispatch(isOrdered(data)))
  return { data: isLeft ? null : data }
}

/** Whether a basket that takes no change was ordered, though the shop goes on answering for it. */
const wasOrdered =
  (basketId: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    const { data: basket } = await dispatch(readBasketNow(basketId))
    if (!basket) return false
    // The order has emptied it, and nothing is lost with it.
    if (!basket.items.length && (await paymentLedger.wasPaidFor(basketId))) return true
    const { auth, customer } = getState()
    if (!auth.authResult || takenBasket.of(customer.customerId) === basketId) return false
    const latest = await dispatch(customerApi.endpoints.getLatestBasket.initiate(undefined, fresh))
    if (!latest.isSuccess || latest.data === basketId) return false
    // A newer one may have been begun beside it. What was ordered refuses even what changes nothing.
    for (const line of basket.items) {
      const { error } = await dispatch(basketSummaryApi.endpoints.confirmLine.initiate({ basketId, line }))
      if (!isRefused(error)) return false
    }
    return true
  }

/** Leaves a basket that has refused a change if it is gone or was ordered. Gives whether it was so. */
export const leaveIfOver =
  (basketId: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    if (!(await dispatch(leaveIfGone(basketId))) && (await dispatch(wasOrdered(basketId))))
      dispatch(leaveGoneBasket(basketId))
    // Not that of a customer who has signed out meanwhile.
    return getState().basket.goneBasketId === basketId
  }

/**
 * Whether a change has failed because its basket is over. It is left by then, so another try goes into the next one, but for
 * one that a customer had begun who has left since.
 */
export const leaveAfterRefusal =
  (basketId: string, departures: number, error: unknown) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> =>
    // What is held back for an order leaves the basket by itself.
    isHeldBack(error)
      ? selectBasketId(getState()) !== basketId && getState().auth.departures === departures
      : isRefused(error) && dispatch(leaveIfOver(basketId))

const seek = async (store: StoreApi, waitFor?: number): Promise<Outcome<string | null>> => {
  const { dispatch, getState } = store
  // Else a press in the first moments would begin a guest's basket beside the customer's own.
  if (!(await whenShopperIsKnown(getState, waitFor)))
    return localFailure('The customer is still being signed in')
  const customerId = customerOf(getState())
  const latest = await readLatest(store)
  if (hasLeft(customerId, getState())) return noBasket
  const held = selectBasketId(getState())
  if (held) return { data: held }
  if (latest.data) {
    dispatch(setBasketId(latest.data))
    dispatch(knowGuestPets(latest.data))
  }
  return latest
}

/** Holds the shopper's latest basket, if there is one. An error leaves that open. */
export const findBasket = () => (dispatch: AppDispatch, getState: () => RootState) =>
  seek({ dispatch, getState })

/** A basket that nothing can be in yet. */
let untouched: string | undefined

/** Whether the basket was just created. Only the first caller hears so, who is about to fill it. */
export const claimUntouched = (basketId: string) => {
  const isIt = basketId === untouched
  if (isIt) untouched = undefined
  return isIt
}

const create = async (store: StoreApi, send: Send): Promise<Outcome<string>> => {
  const { dispatch, getState } = store
  const known = await seek(store, patience)
  // While the latest isn't known, another one would take its place.
  if (known.error) return known
  if (known.data) return { data: known.data }
  const customerId = customerOf(getState())
  const answer = await send({ url: 'api/v1/basket/create', method: 'POST' })
  if (answer.error) return { error: answer.error }
  const id = createdId(answer)
  if (!id || hasLeft(customerId, getState())) return noBasket
  dispatch(setBasketId(id))
  untouched = id
  return { data: id }
}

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
