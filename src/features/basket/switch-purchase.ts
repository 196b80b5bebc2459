import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { localFailure, success, type Outcome, type Success } from '@/api/answers'
import { isOutcomeUnknown } from '@/api/lost-answers'
import type { AppDispatch, RootState } from '@/app/store'
import { tabMemory } from '@/platform/tab-memory'
import { storeOf, type StoreApi } from '@/store/store-of'

import { isLineOf, quantityIn } from './add-line'
import { basketApi } from './basket-api'
import type { AddToBasketRequest } from './basket-mappers'
import { selectBasketId } from './basket-slice'
import { currentBasket, readBasketNow } from './basket-summary-api'

type SwitchRequest = Omit<
  AddToBasketRequest,
  'skipInvalidate' | 'subscriptionMetadata' | 'lastTreatmentDate'
> & { basketItemId: string }

/** A line that is being replaced by one that is bought another way. */
type OpenSwitch = {
  basketId: string
  basketItemId: string
  wanted: AddToBasketRequest
  /** How many of the wanted line there will be. */
  expected: number
}

const key = 'open-switch'
/** Held here too, since a browser may forbid storage. */
let held: OpenSwitch | null = null
const recall = () => (held ??= JSON.parse(tabMemory.read(key) ?? 'null') as OpenSwitch | null)
const remember = (open: OpenSwitch | null) => {
  held = open
  tabMemory.write(key, open && JSON.stringify(open))
}

export const hasOpenSwitch = (basketId: string | null) => recall()?.basketId === basketId

const unfinished = localFailure('The line isn’t replaced yet')

const { addToBasket, removeItemFromBasket, updateBasketQuantity } = basketApi.endpoints

/**
 * The last step, once the replacement is in the basket: the former line leaves it. Where the shop has made one line of
 * both, that gets its quantity back.
 */
const takeOut =
  ({ basketId, basketItemId, wanted: { productId, quantity } }: OpenSwitch, isOneLine: boolean) =>
  async (dispatch: AppDispatch) => {
    const { error } = isOneLine
      ? await dispatch(updateBasketQuantity.initiate({ basketItemId, productId, quantity }))
      : await dispatch(removeItemFromBasket.initiate({ basketItemId, skipInvalidate: true }))
    if (error) return 'unknown'
    remember(null)
    await dispatch(readBasketNow(basketId))
    return 'done'
  }

/** Ends a switch that was left half done, however long ago, or finds that nothing came of it. */
export const finishSwitch =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<'done' | 'notMade' | 'unknown'> => {
    const open = recall()
    if (!open || open.basketId !== selectBasketId(getState())) return 'notMade'
    const { data: now, isSuccess } = await dispatch(readBasketNow(open.basketId))
    if (!isSuccess) return 'unknown'
    const isAdded = quantityIn(now, open.wanted) >= open.expected
    const former = now.items.find(({ basketItemId }) => basketItemId === open.basketItemId)
    const isOneLine = former !== undefined && isLineOf(open.wanted)(former)
    // Any other quantity than both together is the shopper's own choice by now.
    const isLeft = isOneLine ? former.quantity === 2 * open.wanted.quantity : former
    if (isAdded && isLeft) return dispatch(takeOut(open, isOneLine))
    remember(null)
    return isAdded ? 'done' : 'notMade'
  }

/** Replaces a line by one that is bought another way or at another interval. At no moment is the product missing. */
const switchPurchaseType = async (
  { basketItemId, ...request }: SwitchRequest,
  { dispatch, getState }: StoreApi,
): Promise<Outcome<Success>> => {
  const basketId = selectBasketId(getState())
  if (!basketId) return currentBasket.refusal
  if (hasOpenSwitch(basketId) && (await dispatch(finishSwitch())) === 'unknown') return unfinished
  const { data: basket, error } = await dispatch(readBasketNow(basketId))
  if (!basket) return { error: error as FetchBaseQueryError }
  const former = basket.items.find((line) => line.basketItemId === basketItemId)
  if (!former) return localFailure('The line is gone')
  // As many as there are now, whatever is shown.
  const wanted = { ...request, quantity: former.quantity }
  if (isLineOf(wanted)(former)) return { data: success() }

  const open = { basketId, basketItemId, wanted, expected: quantityIn(basket, wanted) + wanted.quantity }
  remember(open)
  const added = await dispatch(addToBasket.initiate({ ...wanted, skipInvalidate: true }))
  if (added.error && !isOutcomeUnknown(added.error)) {
    remember(null)
    return { error: added.error as FetchBaseQueryError }
  }
  const end = await dispatch(
    added.data ? takeOut(open, added.data.basketItemId === basketItemId) : finishSwitch(),
  )
  return end === 'done' ? { data: success() } : unfinished
}

export const {
  endpoints: { switchItemPurchaseType },
  useSwitchItemPurchaseTypeMutation,
} = basketApi.injectEndpoints({
  endpoints: (build) => ({
    switchItemPurchaseType: build.mutation<Success, SwitchRequest>({
      queryFn: (request, queryApi) => switchPurchaseType(request, storeOf(queryApi)),
      invalidatesTags: ['Checkout'],
    }),
  }),
})
