import { useEffect, useEffectEvent, useState } from 'react'

import { selectBasketId } from '@/features/basket/basket-slice'
import { paymentLedger } from '@/features/basket/payment-ledger'
import { setIsSettling } from '@/features/checkout/payment-slice'
import { settleBasket, type Unknown } from '@/features/checkout/settle-payments'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useShowOutcome } from '../payment-step/hooks/use-show-outcome'

const pause = 4000
/** From the third try on it takes longer than a shopper should wait without a word. */
const patience = 3

/** Asks for the order of what was paid until there is one, or it is known that nothing was paid. */
export const useSettlingOrder = () => {
  const dispatch = useAppDispatch()
  const basketId = useAppSelector(selectBasketId)
  const showOutcome = useShowOutcome()
  const [{ payment, mayPayAgain }, setOutcome] = useState<Partial<Unknown>>({})
  const [tries, setTries] = useState(0)

  const settle = useEffectEvent(async () => {
    const outcome = basketId ? await dispatch(settleBasket(basketId)) : undefined
    if (outcome?.type === 'unknown') {
      setOutcome(outcome)
      return setTries(tries + 1)
    }
    // Where the order that another tab got has emptied the basket, the payment alone tells of it.
    const { orderId, customerId = null } =
      (!outcome && basketId && payment && (await paymentLedger.find(payment.id))) || {}
    if (orderId) return showOutcome(basketId, { type: 'paid', orderId, customerId })
    // Without an outcome another tab was quicker, and the steps will find out with what result.
    return outcome ? showOutcome(basketId, outcome) : dispatch(setIsSettling(false))
  })
  useEffect(() => {
    // Ever more rarely: the page may be left open.
    const timer = setTimeout(() => void settle(), tries && pause * Math.max(1, tries / 10))
    return () => clearTimeout(timer)
  }, [tries])

  const findBody = (): 'missing' | 'underWay' | 'bodyTaken' | 'body' => {
    if (mayPayAgain) return 'missing'
    // Nothing is open but the payment that another window is taking at this moment.
    if (tries && !payment) return 'underWay'
    return payment?.state === 'taken' ? 'bodyTaken' : 'body'
  }
  return {
    body: findBody(),
    // Whoever pays again can tell of this payment, should it have been taken all the same.
    reference: tries >= patience || mayPayAgain ? payment?.checkoutId : undefined,
    mayPayAgain,
    payAgain: async () => {
      await paymentLedger.note({ id: payment?.id }, { isGivenUp: true })
      dispatch(setIsSettling(false))
    },
  }
}
