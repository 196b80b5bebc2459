import { skipToken } from '@reduxjs/toolkit/query'
import { useEffect, useRef } from 'react'

import { selectOrderId } from '@/features/checkout/checkout-slice'
import { useGetOrderSummaryQuery } from '@/features/checkout/payment-api'
import { useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'

/** Tells analytics of the purchase, once for each time that its confirmation is shown. */
export const useLogPurchaseEvent = () => {
  const orderId = useAppSelector(selectOrderId)
  const { currentData: order } = useGetOrderSummaryQuery(orderId ?? skipToken)
  const isSent = useRef(false)
  useEffect(() => {
    if (!order || isSent.current) return
    isSent.current = true
    analytics.logPurchase({
      transaction_id: order.orderNumber,
      value: order.totalPrice,
      currency: order.currency,
      items: order.items.map(({ baseProductId, productId, name }) => ({
        item_id: baseProductId,
        item_variant: productId,
        item_name: name,
      })),
    })
  }, [order])
}
