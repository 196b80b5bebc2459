import type { AppDispatch } from '@/app/store'
import { alone } from '@/platform/lock'

import { settlePayment, type PaymentOutcome } from './settle-payment'
import { lockOf, unsettledPayments } from './unsettled-payment'

/** What became of a basket's former payment; nothing when there is none, or none any more. */
export const settleBasket = (basketId: string) => (dispatch: AppDispatch) =>
  alone<PaymentOutcome | undefined>(lockOf(basketId), async () => {
    const payment = await unsettledPayments.ofBasket(basketId)
    return payment && dispatch(settlePayment(payment))
  })
