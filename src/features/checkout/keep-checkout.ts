import { REHYDRATE } from 'redux-persist'

import { logOut } from '@/api/sign-in/auth-slice'
import type { AppDispatch, RootState } from '@/app/store'
import { setCustomerEmail, setCustomerId } from '@/features/customer/customer-slice'
import { alone } from '@/platform/lock'
import { tabMemory } from '@/platform/tab-memory'
import { uuid } from '@/platform/uuid'
import { startAppListening } from '@/store/listener'
import { mmkvStorage } from '@/store/storage'

import { resumeCheckout, type CheckoutState, type EnteredDetails } from './checkout-slice'

type KeptCheckout = {
  entered: EnteredDetails
  customerId: string | null
  /** Guests alone have one here. */
  customerEmail: string | null
  until: number
}
type KeptCheckouts = Record<string, KeptCheckout>

const key = 'checkout'
const longestKept = 12 * 3600 * 1000

const enteredIn = ({
  contactDetails,
  deliveryAddress,
  deliveryMethod,
  deliveryType,
  selectedDeliveryAddressId,
  clickAndCollectSelectedStore,
  typedDelivery,
}: CheckoutState): EnteredDetails => ({
  contactDetails,
  deliveryAddress,
  deliveryMethod,
  deliveryType,
  selectedDeliveryAddressId,
  clickAndCollectSelectedStore,
  typedDelivery,
})

/** Changes what is kept for all tabs, without those that were abandoned, and gives it. */
const change = (edit: (kept: KeptCheckouts) => void) =>
  alone(key, async () => {
    const text = await mmkvStorage.getItem(key)
    const all = Object.entries(text ? (JSON.parse(text) as KeptCheckouts) : {})
    const kept = Object.fromEntries(all.filter(([, checkout]) => checkout?.until > Date.now()))
    edit(kept)
    if (Object.keys(kept).length) await mmkvStorage.setItem(key, JSON.stringify(kept))
    else if (text) await mmkvStorage.removeItem(key)
    return kept
  })

const forget = async (tab: string) => {
  tabMemory.write(key, null)
  await change((all) => {
    delete all[tab]
  })
}

/** What a customer had entered goes with them, also from tabs that were closed. */
const forgetCustomer = (customerId: string) =>
  change((all) => {
    for (const [tab, checkout] of Object.entries(all)) if (checkout.customerId === customerId) delete all[tab]
  })

const resume = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const tab = tabMemory.read(key)
  const checkout = (await change(() => undefined))[tab ?? '']
  if (!tab || !checkout) return
  const { auth, customer } = getState()
  if (customer.customerId !== checkout.customerId) {
    if (auth.authResult || customer.isMember || !checkout.customerEmail) return forget(tab)
    // The browser keeps one customer for all tabs: a guest of another tab may have come after this one.
    dispatch(setCustomerId(checkout.customerId))
    dispatch(setCustomerEmail(checkout.customerEmail))
  }
  dispatch(resumeCheckout(checkout.entered))
}

const keep = async ({ checkout, customer }: RootState) => {
  const held = tabMemory.read(key)
  // With the order it is over: whoever comes to this tab next may be somebody else.
  const isBegun =
    !checkout.orderId &&
    (Boolean(checkout.typedDelivery ?? checkout.contactDetails) || checkout.hasCompletedDeliveryStep)
  if (!isBegun) return held ? forget(held) : undefined
  const tab = held ?? uuid()
  tabMemory.write(key, tab)
  const { customerId, customerEmail } = customer
  const until = Date.now() + longestKept
  // A full storage only costs the convenience.
  await change((all) => {
    all[tab] = { entered: enteredIn(checkout), customerId, customerEmail, until }
  })
}

let resuming: Promise<unknown> = Promise.resolve()

/** Resolves once a kept checkout is back; a new one begun earlier could be for the wrong customer. */
export const whenCheckoutIsResumed = () => resuming

/**
 * A shopper whose page is loaded again on the way through the checkout finds what they had entered, each tab its own.
 * The tab remembers only that there is something: names and addresses are kept encrypted, and not for long.
 */
export const keepCheckout = (dispatch: AppDispatch) => {
  // Only a browser's pages are loaded again.
  if (!tabMemory.outlivesPages) return
  startAppListening({
    actionCreator: logOut,
    effect: async (_action, { getOriginalState }) => {
      const { customerId } = getOriginalState().customer
      if (customerId) await forgetCustomer(customerId)
    },
  })
  const isStateRestored = new Promise<void>((resolve) => {
    startAppListening({
      type: REHYDRATE,
      effect: (_action, { unsubscribe }) => {
        unsubscribe()
        resolve()
      },
    })
  })
  resuming = isStateRestored
    .then(() => dispatch(resume()))
    .catch(() => undefined)
    .then(() =>
      startAppListening({
        predicate: (_action, now, before) => now.checkout !== before.checkout,
        effect: (_action, { getState }) => keep(getState()),
      }),
    )
}
