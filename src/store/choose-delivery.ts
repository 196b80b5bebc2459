import { createAction } from '@reduxjs/toolkit'

import type { CheckoutDeliveryMethod } from '@/api/contract/checkout'
import type { SelectedStore } from '@/features/checkout/checkout-slice'

/** How an order is to be had can be chosen in the basket already; the checkout keeps it. */
export const setDeliveryMethod = createAction<CheckoutDeliveryMethod>('checkout/setDeliveryMethod')

/** The store that it will be collected from. */
export const setClickAndCollectSelectedStore = createAction<SelectedStore>(
  'checkout/setClickAndCollectSelectedStore',
)
