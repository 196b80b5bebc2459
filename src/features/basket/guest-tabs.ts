import type { AppDispatch, RootState } from '@/app/store'
import { alone, isTaken, takenNames } from '@/platform/lock'

import { setBasketId } from './basket-slice'
import { payingLockOf } from './payment-ledger'

const mark = 'guest-basket.'
let letGo = () => undefined as void
/** What this tab has offered last. Just left, it may still be listed. */
let own: string | undefined

/**
 * Lets a guest's other tabs find the basket of this one for as long as it is open. A browser may have put it to sleep by
 * then, so that it couldn't answer them, but what it holds stays known.
 */
export const offerBasket = (basketId: string | null) => {
  letGo()
  if (!basketId) return
  own = basketId
  const isOver = new Promise<void>((resolve) => {
    letGo = resolve
  })
  // Where a browser forbids it, each tab has a basket of its own.
  alone(`${mark}${basketId}`, () => isOver).catch(() => undefined)
}

/** The baskets of the guest's other open tabs. */
export const offeredBaskets = async () =>
  (await takenNames(mark)).map((name) => name.slice(mark.length)).filter((basketId) => basketId !== own)

/** Before a sign-in: a basket that another tab is paying for, as the guest, stays with that tab. */
export const leaveBasketPaidElsewhere = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { auth, basket, payment } = getState()
  if (!basket.basketId || auth.authResult || payment.isPaying) return
  if (await isTaken(payingLockOf(basket.basketId))) dispatch(setBasketId(null))
}
