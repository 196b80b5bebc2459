import type { RootState } from '@/app/store'
import { alone } from '@/platform/lock'
import { mmkvStorage } from '@/store/storage'

/**
 * A payment, from the moment before it is sent. It is known in every tab and after the app was closed, and only the
 * server's word ends it: that it was refused, or that there is an order.
 */
export type Payment = {
  id: string
  checkoutId: string
  basketId: string
  customerId: string | null
  /** A guest's checkout is known by its id alone; a customer's can only be asked for by them. */
  isGuest: boolean
  /**
   * "sent": it may have been taken. "asked": the bank's question is open. "answered": it was answered, and the bank may
   * take a while to say how. "taken": there is no order yet.
   */
  state: 'sent' | 'asked' | 'answered' | 'taken' | 'ordered'
  /** Known once the server has answered to a card. */
  paymentId?: string
  orderId?: string
  /** Of an order: the checkout of another payment for the same basket, which may have been taken as well. */
  otherReference?: string | undefined
  /** When it was sent, its answer lost, its bank's question answered, or its order made. */
  at: number
  /** The shopper knows that it isn't certain. */
  isTold?: boolean
  /** The server went on saying that it wasn't paid, so the shopper went on to pay anew. */
  isGivenUp?: boolean
}

const key = 'payments'
/** So long do other tabs find the order that was made. */
const orderKept = 24 * 3600 * 1000

/** Where the former version of the app kept payments without an order. */
const formerKey = 'unsettled-payments'
type FormerPayment = Omit<Payment, 'id' | 'isGuest' | 'state'> & { isTaken: boolean }

const read = async <Kept>(from: string) => JSON.parse((await mmkvStorage.getItem(from)) ?? '[]') as Kept[]

const asPayment = ({ isTaken, ...payment }: FormerPayment): Payment => {
  const sent = payment.paymentId ? 'asked' : 'sent'
  // It isn't known any more whose it was, so whoever is here asks: others get no answer.
  return { ...payment, id: payment.checkoutId, isGuest: true, state: isTaken ? 'taken' : sent }
}

let isFormerTaken = false

const takeFormer = () =>
  alone(key, async () => {
    const former = await read<FormerPayment>(formerKey)
    if (former.length) {
      const payments = [...former.map(asPayment), ...(await read<Payment>(key))]
      await mmkvStorage.setItem(key, JSON.stringify(payments))
      await mmkvStorage.removeItem(formerKey)
    }
    isFormerTaken = true
  })

const readAll = async () => {
  if (!isFormerTaken) await takeFormer()
  return read<Payment>(key)
}

const change = async (edit: (payments: Payment[]) => Payment[]) => {
  if (!isFormerTaken) await takeFormer()
  return alone(key, async () => {
    const payments = edit(await read<Payment>(key)).filter(
      ({ state, at }) => state !== 'ordered' || Date.now() - at < orderKept,
    )
    await (payments.length ? mmkvStorage.setItem(key, JSON.stringify(payments)) : mmkvStorage.removeItem(key))
  })
}

export const paymentLedger = {
  /** First those that were taken: a basket is ordered for one of its payments. */
  ofBasket: async (basketId: string | null) =>
    (await readAll())
      .filter((payment) => payment.basketId === basketId)
      .sort((one, other) => Number(other.state === 'taken') - Number(one.state === 'taken')),
  /** Those without an order that this device may ask for now. */
  open: async (state: RootState) =>
    (await readAll()).filter((payment) => payment.state !== 'ordered' && mayAskFor(payment, state)),
  record: (payment: Payment) =>
    change((payments) => [...payments.filter(({ id }) => id !== payment.id), payment]),
  remove: (payment: Payment) => change((payments) => payments.filter(({ id }) => id !== payment.id)),
  noteOfBasket: (basketId: string | null, note: Pick<Payment, 'isTold' | 'isGivenUp'>) =>
    change((payments) =>
      payments.map((payment) => (payment.basketId === basketId ? { ...payment, ...note } : payment)),
    ),
  /** The shopper has come back from the bank's page. */
  noteAnswered: (paymentId: string) =>
    change((payments) =>
      payments.map((payment) =>
        payment.paymentId === paymentId && payment.state === 'asked'
          ? { ...payment, state: 'answered', at: Date.now() }
          : payment,
      ),
    ),
  /** A basket is ordered once. */
  recordOrder: (ordered: Payment, order: Pick<Payment, 'orderId' | 'otherReference'>) =>
    change((payments) => [
      ...payments.filter(({ basketId }) => basketId !== ordered.basketId),
      { ...ordered, ...order, state: 'ordered', at: Date.now() },
    ]),
}

export const mayAskFor = (
  { isGuest, customerId }: Pick<Payment, 'isGuest' | 'customerId'>,
  { auth, customer }: RootState,
) => isGuest || (auth.authResult !== null && customer.customerId === customerId)

/** Whoever pays for a basket or settles its payments does so alone, over all tabs. */
export const lockOf = (basketId: string) => `basket-${basketId}`
/** Held besides while a payment is taken, which may last as long as a bank's question. */
export const payingLockOf = (basketId: string) => `paying-${basketId}`
