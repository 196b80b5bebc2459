import { useEffect, useEffectEvent, useState } from 'react'

import { selectBasketId } from '@/features/basket/basket-slice'
import { setIsSettling } from '@/features/checkout/payment-slice'
import { settleBasket } from '@/features/checkout/settle-basket'
import { unsettledPayments, type UnsettledPayment } from '@/features/checkout/unsettled-payment'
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
  const [payment, setPayment] = useState<UnsettledPayment>()
  const [tries, setTries] = useState(0)

  const settle = useEffectEvent(async () => {
    const outcome = basketId ? await dispatch(settleBasket(basketId)) : undefined
    if (outcome?.type === 'unknown') {
      setPayment(await unsettledPayments.ofBasket(basketId))
      return setTries(tries + 1)
    }
    if (outcome) return showOutcome(basketId, outcome)
    // Another tab was quicker, and the steps will find out with what result.
    return dispatch(setIsSettling(false))
  })
  useEffect(() => {
    const timer = setTimeout(() => void settle(), tries ? pause : 0)
    return () => clearTimeout(timer)
  }, [tries])

  return { isTaken: payment?.isTaken, reference: tries >= patience ? payment?.checkoutId : undefined }
}
