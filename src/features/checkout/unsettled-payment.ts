import { tabMemory } from '@/platform/tab-memory'

/**
 * A payment whose order isn't known to be made. The money may have been taken, so the order is asked for
 * before anything is paid again, also after the page was loaded again.
 */
export type UnsettledPayment = {
  checkoutId: string
  basketId: string | null
  /** The server has said that it was paid. */
  isTaken: boolean
}

const key = 'unsettled-payment'

export const unsettledPayment = {
  read: () => {
    const text = tabMemory.read(key)
    return text ? (JSON.parse(text) as UnsettledPayment) : undefined
  },
  write: (payment: UnsettledPayment) => tabMemory.write(key, JSON.stringify(payment)),
  forget: () => tabMemory.write(key, null),
}
