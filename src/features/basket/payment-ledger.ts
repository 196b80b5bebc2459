import type { BasketSummary } from '@/api/contract/basket'
import type { RootState } from '@/app/store'
import { alone } from '@/platform/lock'
import { mmkvStorage } from '@/store/storage'

/** From the nearest to an order to the furthest: a basket is ordered for one of its payments. */
const states = [
  'ordered',
  /** There is no order yet. */
  'taken',
  /** It was or may have been taken, and there may never be an order for it: customer service has to help. */
  'stranded',
  /** The bank's question was answered, and the bank may take a while to say how. */
  'answered',
  /** The bank's question is open. */
  'asked',
  /** It may have been taken. */
  'sent',
] as const

/**
 * A payment, from the moment before it is sent. It is known in every tab and after the app was closed, until the server
 * says that it was refused or ordered, or nobody can expect an order any more.
 */
export type Payment = {
  id: string
  checkoutId: string
  basketId: string
  customerId: string | null
  /** A guest's checkout is known by its id alone; a customer's can only be asked for by them. */
  isGuest: boolean
  state: (typeof states)[number]
  /** Known once the server has answered to a card. */
  paymentId?: string
  orderId?: string
  /** What was in the basket, as long as it may still be. */
  products?: string[] | undefined
  /** When it was sent, its answer lost, its bank's question answered, or its order made. */
  at: number
  /** Since when the server has made no order, and hasn't said that it isn't paid. */
  failsSince?: number | undefined
  /** Since when it has refused the order of what was taken, each time. */
  refusedSince?: number | undefined
  /** Kept for a stranded payment, of which the server may never have said that it was taken. */
  isTaken?: boolean | undefined
  /** The shopper knows how it stands. */
  isTold?: boolean
  /** Its order was made, and hasn't been shown yet: the app may have ended in that moment. */
  isUnseen?: boolean
  /** The server went on saying that it wasn't paid, so the shopper went on to pay anew. */
  isGivenUp?: boolean
}

const key = 'payments'
/** So long is an order asked for, and found by other tabs once it was made. */
export const longestKept = 30 * 24 * 3600_000

const read = async () => {
  const payments = JSON.parse((await mmkvStorage.getItem(key)) ?? '[]') as Payment[]
  const isOver = ({ state, at }: Payment) => state === 'ordered' && Date.now() - at > longestKept
  const over = payments.filter(isOver).map(({ basketId }) => basketId)
  return payments.filter(({ basketId }) => !over.includes(basketId))
}

/** In turn with the changes, so that one that has begun is in it. */
const readInTurn = () => alone(key, read)

const change = (edit: (payments: Payment[]) => Payment[]) =>
  alone(key, async () => {
    const payments = edit(await read())
    await (payments.length ? mmkvStorage.setItem(key, JSON.stringify(payments)) : mmkvStorage.removeItem(key))
  })

const isLike = (payment: Payment, known: Partial<Payment>) =>
  (Object.keys(known) as (keyof Payment)[]).every((field) => payment[field] === known[field])

/** Adds news to every payment of which all that is `known` still holds. */
const note = (known: Partial<Payment>, news: Partial<Payment>) =>
  change((payments) =>
    payments.map((payment) => (isLike(payment, known) ? { ...payment, ...news } : payment)),
  )

const until = ' until '

/**
 * A shop that keeps one basket for a customer goes on with it, so what was paid before gets a name of its own. As long as
 * a payment of the state named is there, nobody has paid for anything else.
 */
const setApart = (basketId: string, state: 'ordered' | 'stranded') =>
  change((payments) => {
    if (!payments.some((payment) => isLike(payment, { basketId, state }))) return payments
    const former = { basketId: `${basketId}${until}${Date.now()}`, products: [] }
    return payments.map((payment) => (payment.basketId === basketId ? { ...payment, ...former } : payment))
  })

type Content = Pick<BasketSummary, 'items'> | undefined

/** Once its order was shown, a basket that is seen without anything that was ordered is there for the next goods. */
const noteContent = async (basketId: string, read: () => Content | Promise<Content>) => {
  const [first] = await paymentLedger.ofBasket(basketId)
  const { state, products, isUnseen } = first ?? {}
  if (state !== 'ordered' || isUnseen || products?.length === 0) return
  const basket = await read()
  // What an earlier release has noted doesn't say what was ordered.
  if (!basket || basket.items.some(({ productId }) => products?.includes(productId) ?? true)) return
  await setApart(basketId, state)
}

/** A basket that is given again, though it was paid for in vain, is free once the shopper knows of that. */
const setToldApart = async (basketId: string | null) => {
  const [first] = await paymentLedger.ofBasket(basketId)
  if (first?.state === 'stranded' && first.isTold) await setApart(first.basketId, first.state)
}

export const isOrderSeen = (payment: Payment | undefined) => payment?.state === 'ordered' && !payment.isUnseen

export const paymentLedger = {
  ofBasket: async (basketId: string | null) =>
    (await readInTurn())
      .filter((payment) => payment.basketId === basketId)
      .sort((one, other) => states.indexOf(one.state) - states.indexOf(other.state)),
  /** Those whose order is still to be made or shown, and that this device may ask for now. */
  open: async (state: RootState) =>
    (await readInTurn()).filter((payment) => !isOrderSeen(payment) && mayAskFor(payment, state)),
  find: async (id: string) => (await readInTurn()).find((payment) => payment.id === id),
  /** Whether what the basket held before was paid for. */
  wasPaidFor: async (basketId: string) =>
    (await readInTurn()).some((payment) => payment.basketId.startsWith(`${basketId}${until}`)),
  record: (payment: Payment) => change((payments) => [...payments, payment]),
  remove: ({ id }: Payment) => change((payments) => payments.filter((payment) => payment.id !== id)),
  note,
  setToldApart,
  noteContent,
  /** The shopper knows how it stands, unless that has changed by now. */
  noteTold: ({ id, state }: Payment) => note({ id, state }, { isTold: true }),
}

export const mayAskFor = (
  { isGuest, customerId }: Pick<Payment, 'isGuest' | 'customerId'>,
  { auth, customer }: RootState,
) => isGuest || (auth.authResult !== null && customer.customerId === customerId)

/** Whoever pays for a basket or settles its payments does so alone, over all tabs. */
export const lockOf = (basketId: string) => `basket-${basketId}`
/** Held besides while a payment is taken, which may last as long as a bank's question. */
export const payingLockOf = (basketId: string) => `paying-${basketId}`
