import { createAction } from '@reduxjs/toolkit'

import type { SelectedStore } from '@/features/checkout/checkout-slice'

/** The store that an order will be collected from. It can be chosen in the basket already; the checkout keeps it. */
export const setClickAndCollectSelectedStore = createAction<SelectedStore>(
  'checkout/setClickAndCollectSelectedStore',
)
