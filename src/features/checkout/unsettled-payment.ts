import { alone } from '@/platform/lock'
import { mmkvStorage } from '@/store/storage'

/**
 * A payment whose order isn't known to be made. The money may have been taken, so the order is asked for before
 * anything is paid again: in every tab, and after the app was closed.
 */
export type UnsettledPayment = {
  checkoutId: string
  basketId: string | null
  customerId: string | null
  /** The server has said that it was paid. */
  isTaken: boolean
  /** Known once the server has answered to a card. */
  paymentId?: string
  /** When it was last sent, or an answer to it was lost: the server may be at it for a moment longer. */
  at: number
}

const key = 'unsettled-payments'
/** By then customer service has settled it. */
const longestKept = 30 * 24 * 3600 * 1000

const readAll = async () => {
  const text = await mmkvStorage.getItem(key)
  const payments = text ? (JSON.parse(text) as UnsettledPayment[]) : []
  return payments.filter(({ at }) => Date.now() - at < longestKept)
}

const change = (checkoutId: string, payment?: UnsettledPayment) =>
  alone(key, async () => {
    const others = (await readAll()).filter((other) => other.checkoutId !== checkoutId)
    const payments = payment ? [...others, payment] : others
    await (payments.length ? mmkvStorage.setItem(key, JSON.stringify(payments)) : mmkvStorage.removeItem(key))
  })

export const unsettledPayments = {
  ofBasket: async (basketId: string | null) =>
    basketId ? (await readAll()).find((payment) => payment.basketId === basketId) : undefined,
  ofCustomer: async (customerId: string | null) =>
    customerId ? (await readAll()).filter((payment) => payment.customerId === customerId) : [],
  remember: (payment: UnsettledPayment) => change(payment.checkoutId, payment),
  forget: (checkoutId: string) => change(checkoutId),
}

/** Whoever pays for a basket or settles its payment does so alone, over all tabs. */
export const lockOf = (basketId: string) => `basket-${basketId}`
/** Held besides while a payment is taken, which may last as long as a bank's question. */
export const payingLockOf = (basketId: string) => `paying-${basketId}`
