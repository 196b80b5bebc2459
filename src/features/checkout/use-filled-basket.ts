import { useEffect, useEffectEvent } from 'react'

import { selectBasketId } from '@/features/basket/basket-slice'
import { lastOrder } from '@/features/basket/last-order'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** Another tab may have taken everything out, or another basket been begun: delivery alone isn't sold. */
export const useFilledBasket = (isFocused: boolean) => {
  const open = useOpen()
  const { data: basket } = useGetBasketQuery()
  const isBusy = useAppSelector(({ checkout, payment }) =>
    Boolean(checkout.orderId ?? (payment.isPaying || payment.isSettling)),
  )
  const basketId = useAppSelector(selectBasketId)
  const isEmpty = isFocused && !isBusy && basket?.items.length === 0
  const leave = useEffectEvent(() => {
    // Where the order has emptied it, its confirmation is shown again.
    if (lastOrder.read()?.basketId !== basketId) open.backTo('Basket')
  })
  useEffect(() => {
    if (isEmpty) leave()
  }, [isEmpty])
}
