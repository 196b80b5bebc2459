import type { AppDispatch } from '@/app/store'
import { tabMemory } from '@/platform/tab-memory'
import { startAppListening } from '@/store/listener'
import { mmkvStorage } from '@/store/storage'

import { type CheckoutState, type EnteredDetails, resumeCheckout } from './checkout-slice'

const key = 'checkout'

const enteredIn = ({
  contactDetails,
  deliveryAddress,
  deliveryMethod,
  deliveryType,
  selectedDeliveryAddressId,
  clickAndCollectSelectedStore,
}: CheckoutState): EnteredDetails => ({
  contactDetails,
  deliveryAddress,
  deliveryMethod,
  deliveryType,
  selectedDeliveryAddressId,
  clickAndCollectSelectedStore,
})

const restore = () => async (dispatch: AppDispatch) => {
  if (!tabMemory.read(key)) return
  const text = await mmkvStorage.getItem(key)
  if (text) dispatch(resumeCheckout(JSON.parse(text) as EnteredDetails))
}

/**
 * A shopper whose page is loaded again on the way through the checkout finds what they had entered. The tab
 * remembers only that there is something: names and addresses are kept encrypted.
 */
export const keepCheckout = (dispatch: AppDispatch) => {
  dispatch(restore()).catch(() => undefined)
  startAppListening({
    predicate: (_action, now, before) => now.checkout !== before.checkout,
    effect: async (_action, { getState, cancelActiveListeners }) => {
      cancelActiveListeners()
      const { checkout } = getState()
      const isBegun = checkout.contactDetails !== undefined || checkout.hasCompletedDeliveryStep
      if (!isBegun && !tabMemory.read(key)) return
      tabMemory.write(key, isBegun ? 'begun' : null)
      // A full storage only costs the convenience.
      await (isBegun
        ? mmkvStorage.setItem(key, JSON.stringify(enteredIn(checkout)))
        : mmkvStorage.removeItem(key))
    },
  })
}
