import { isFetchBaseQueryError } from '@/api/guards'
import type { AppDispatch, RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { useAppDispatch } from '@/store/hooks'

import { incrementCheckoutProcessStep, selectCheckoutId, setCheckoutId } from './checkout-slice'
import { usePostCreateOrderMutation } from './payment-api'
import { unsettledPayment } from './unsettled-payment'
import { steps } from './use-checkout-step'

type Thunk<Result> = (dispatch: AppDispatch, getState: () => RootState) => Result

/** The server has understood the request and declined it. After any other failure it may still have acted. */
export const isRefusal = (error: unknown) =>
  isFetchBaseQueryError(error) &&
  typeof error.status === 'number' &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== 408

/** Wherever the shopper has gone meanwhile, the checkout is at its last step. */
const showConfirmation = (): Thunk<void> => (dispatch, getState) => {
  while (getState().checkout.checkoutProcessStep < steps.length) dispatch(incrementCheckoutProcessStep())
}

const noteUnsettled =
  (isTaken: boolean): Thunk<void> =>
  (_dispatch, getState) => {
    const checkoutId = selectCheckoutId(getState())
    if (checkoutId) unsettledPayment.write({ checkoutId, basketId: selectBasketId(getState()), isTaken })
  }

const isOrdered = (): Thunk<boolean> => (_dispatch, getState) =>
  getState().checkout.checkoutProcessStep >= steps.length

let last: Promise<unknown> = Promise.resolve()

/** Sees to it that one checkout is paid once and that what was paid becomes an order. */
export const useSettlePayment = () => {
  const dispatch = useAppDispatch()
  const [createOrder] = usePostCreateOrderMutation()

  /** Makes the order and shows its confirmation. */
  const placeOrder = async () => {
    const { data, error } = await createOrder()
    if (!data) return isRefusal(error) ? 'refused' : 'unknown'
    unsettledPayment.forget()
    dispatch(showConfirmation())
    return 'placed'
  }

  /** Settles what an earlier attempt has left open. Only after "unpaid" may the checkout be paid. */
  const settleFormer = async (): Promise<'unpaid' | 'placed' | 'open'> => {
    if (dispatch(isOrdered())) return 'placed'
    const former = unsettledPayment.read()
    const { basketId, checkoutId } = dispatch(readIds())
    if (!former || former.basketId !== basketId) return 'unpaid'
    const isOther = checkoutId !== null && checkoutId !== former.checkoutId
    if (isOther) dispatch(setCheckoutId(former.checkoutId))
    const outcome = await placeOrder()
    if (outcome === 'placed') return 'placed'
    if (isOther) dispatch(setCheckoutId(checkoutId))
    if (outcome === 'unknown' || former.isTaken) return 'open'
    unsettledPayment.forget()
    return 'unpaid'
  }

  return {
    placeOrder,
    settleFormer,
    /** To be called before money can be taken. */
    notePaymentSent: () => dispatch(noteUnsettled(false)),
    notePaymentTaken: () => dispatch(noteUnsettled(true)),
    notePaymentRefused: unsettledPayment.forget,
    /** One attempt at a time, also when the step was left and opened again during the one before. */
    inTurn: <Result>(attempt: () => Promise<Result>): Promise<Result> => {
      const turn = last.then(attempt, attempt)
      last = turn
      return turn
    },
  }
}

const readIds =
  (): Thunk<{ basketId: string | null; checkoutId: string | null }> => (_dispatch, getState) => ({
    basketId: selectBasketId(getState()),
    checkoutId: selectCheckoutId(getState()),
  })
