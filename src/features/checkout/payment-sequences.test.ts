/** @jest-environment node */
import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit'
import fc from 'fast-check'

import { api, fresh } from '@/api/api'
import { initialize, logOut, setAuthResult, shopperChanged, type AuthResult } from '@/api/sign-in/auth-slice'
import { reducers } from '@/app/reducers'
import type { AppDispatch } from '@/app/store'
import { basketApi } from '@/features/basket/basket-api'
import { setBasketId } from '@/features/basket/basket-slice'
import { paymentLedger } from '@/features/basket/payment-ledger'
import { setCustomerId } from '@/features/customer/customer-slice'
import { setSessionCorrelationId } from '@/store/global-slice'

import { checkoutApi } from './checkout-api'
import { forgetCheckout } from './checkout-slice'
import { selectGoods } from './delivered-goods'
import { FakeLocks, FakeRequest, FakeShop, type Charge, type Fate, type Habit } from './fake-shop'
import { guardPaidBaskets } from './guard-paid-baskets'
import { pay } from './pay'
import type { Purchase } from './payment-attempt'
import { noteNoticeShown, setIsPaying } from './payment-slice'
import { noteReferenceRead, presentOutcome } from './present-outcome'
import type * as SettleAll from './settle-all'
import { isObstacle, settleBasket, type PaymentOutcome } from './settle-payments'

jest.mock('@/telemetry/telemetry')

const mockStored = new Map<string, string>()
jest.mock('@/store/storage', () => ({
  mmkvStorage: {
    getItem: (key: string) => Promise.resolve(mockStored.get(key) ?? null),
    setItem: (key: string, value: string) => Promise.resolve(void mockStored.set(key, value)),
    removeItem: (key: string) => Promise.resolve(void mockStored.delete(key)),
  },
}))

/** Of the tab that is being opened: each has its own. */
let mockListener: ReturnType<typeof createListenerMiddleware>
jest.mock('@/store/listener', () => ({
  startAppListening: (listener: Parameters<typeof mockListener.startListening>[0]) =>
    mockListener.startListening(listener),
}))

let mockShop: FakeShop
jest.mock('./settle-all', () => ({
  __esModule: true,
  get settleAll() {
    if (mockShop.isOffline) throw new TypeError('The code could not be fetched')
    return jest.requireActual<typeof SettleAll>('./settle-all').settleAll
  },
}))

const basketId = 'basket'
const second = 1000
const fates: Fate[] = [
  'answered',
  'slow',
  'silent',
  'lostOnTheWay',
  'answerLost',
  'refused401',
  'refused429',
  'failed500',
  'late14',
  'late90',
  'late400',
]
const address = { line1: '3 Mill Lane', line2: '', city: 'Leeds', postcode: 'LS1 4AP' }
const cardDetails = { nameOnCard: 'Ada', cardNumber: '4111111111111111', expiryDate: '1239', cvv: '123' }
const card = { cardDetails, saveCardDetails: false, billingAddress: address }

type Shown = Purchase['shown']
/** How long the shopper looks at the bank's or PayPal's page, and what they do about the bank's question. */
type Visit = { lasts: number; answer: 'approve' | 'refuse' | 'leave'; lag: number }
type Means = 'card' | 'refusedCard' | 'failedCard' | 'askedCard' | 'payPal'
type Event =
  | {
      does: 'pay'
      tab: number
      means: Means
      fate: Fate
      visit: Visit
    }
  | { does: 'wait' | 'loseConnection'; seconds: number }
  | { does: 'answerOldQuestion'; isApproved: boolean }
  | { does: 'meetOrders'; fate: Fate }
  /** Once the last ones are ordered: the same again, or something else that was chosen on another device. */
  | { does: 'buyNextGoods'; tab: number; isElsewhere: boolean }
  | { does: 'changeBasket' | 'restart' | 'returnNextDay' | 'signIn' | 'signOut' }

const oneOf = <T>(...values: T[]) => fc.constantFrom(...values)
const event: fc.Arbitrary<Event> = fc.oneof(
  {
    weight: 4,
    arbitrary: fc.record({
      does: fc.constant('pay' as const),
      tab: oneOf(0, 1),
      means: oneOf<Means>('card', 'card', 'askedCard', 'askedCard', 'refusedCard', 'failedCard', 'payPal'),
      fate: fc.oneof(oneOf<Fate>('answered', 'slow', 'late90'), oneOf(...fates)),
      visit: fc.record({
        lasts: oneOf(2, 5, 30),
        answer: oneOf<Visit['answer']>('approve', 'approve', 'refuse', 'leave', 'leave'),
        lag: oneOf(0, 40, 40),
      }),
    }),
  },
  {
    weight: 4,
    arbitrary: fc.record({ does: fc.constant('wait' as const), seconds: oneOf(1, 5, 20, 130, 400) }),
  },
  {
    weight: 1,
    arbitrary: fc.record({ does: fc.constant('answerOldQuestion' as const), isApproved: fc.boolean() }),
  },
  {
    weight: 1,
    arbitrary: fc.record({ does: fc.constant('loseConnection' as const), seconds: oneOf(5, 70) }),
  },
  {
    weight: 1,
    arbitrary: fc.record({
      does: fc.constant('meetOrders' as const),
      fate: oneOf<Fate>(...fates.slice(0, 8), 'refused404', 'refused400', 'refused409'),
    }),
  },
  {
    weight: 2,
    arbitrary: fc.record({
      does: fc.constant('buyNextGoods' as const),
      tab: oneOf(0, 1),
      isElsewhere: fc.boolean(),
    }),
  },
  {
    weight: 3,
    arbitrary: fc.record({ does: oneOf('restart', 'restart', 'changeBasket', 'signIn', 'signOut') }),
  },
  { weight: 1, arbitrary: fc.constant({ does: 'returnNextDay' }) },
) as fc.Arbitrary<Event>

const nextTurn = () => new Promise((resolve) => setImmediate(resolve))

let setTimer: typeof setTimeout
/** Time outside the app. */
const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimer(resolve, milliseconds)
  })

/** Lets simulated time pass, and everything happen that happens in it. */
const passTime = async (milliseconds: number) => {
  const end = Date.now() + milliseconds
  let isOver = false
  void pause(milliseconds).then(() => (isOver = true))
  await nextTurn()
  while (!isOver) {
    jest.advanceTimersToNextTimer()
    await nextTurn()
  }
  expect(Date.now()).toBe(end)
}

/** Nobody can know of what happens while a question is on its way. */
const isTakenBefore =
  (time: number) =>
  ({ takenAt }: Charge) =>
    takenAt !== undefined && takenAt < time - second

/** For two minutes a payment that nobody knows the end of stands in the way of another one. */
const wasOpenAt = ({ open }: FakeShop, time: number, round: number) =>
  open
    .filter((money) => money.round === round)
    .some(({ from, to }) => from < time - second && time < to && time - from < 120 * second)

/** A press of "Pay now", and what was said in the end. */
type Attempt = {
  tab: string
  customer: string | undefined
  price: number | undefined
  from: number
  to: number
  isDenied: boolean
  overlooked: Charge[]
}

let attempts: Attempt[] = []
const attemptOf = ({ sentBy, sentAt }: Charge) =>
  attempts.find(({ tab, from, to }) => tab === sentBy && from <= sentAt && sentAt <= to)
let tabsOpened = 0

/** When the shopper had read the reference of a payment. */
const told = new Map<string, number>()
const isToldBefore = (time: number, { checkoutId }: Charge) => (told.get(checkoutId) ?? Infinity) < time
const tell = (checkoutId: string) => told.set(checkoutId, told.get(checkoutId) ?? Date.now())
/** The orders that a tab has shown. */
const shownOrders = new Set<string | null>()

/** What had been taken for the same goods by then, without the shopper knowing that it may have been. */
const takenUnknown = ({ charges }: FakeShop, time: number, round: number) =>
  charges
    .filter((charge) => charge.round === round)
    .filter(isTakenBefore(time))
    .filter((charge) => !isToldBefore(time, charge))

/** One of the app's tabs, and a shopper who presses what it offers. */
const openTab = (shop: FakeShop, customer: string | null) => {
  mockListener = createListenerMiddleware()
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ immutableCheck: false, serializableCheck: false }).concat(
        api.middleware,
        mockListener.middleware,
      ),
  })
  guardPaidBaskets()
  const dispatch = store.dispatch as AppDispatch
  const name = `tab${++tabsOpened}`
  dispatch(setSessionCorrelationId(name))
  let shown: Shown | undefined
  let outcome: PaymentOutcome | undefined

  const enter = (id: string | null) => {
    dispatch(setBasketId(basketId))
    dispatch(setCustomerId(id ?? 'guest'))
    if (id) dispatch(setAuthResult({ accessToken: id, account: { claims: {} } } as unknown as AuthResult))
    dispatch(initialize())
  }
  enter(customer)

  const wait = (seconds: number) =>
    new Promise<true>((resolve) => {
      setTimeout(() => resolve(true), seconds * second)
    })

  /** The shopper reads a notice and closes it. */
  store.subscribe(() => {
    const { checkout, payment } = store.getState()
    const { notice } = payment
    if (checkout.checkoutProcessStep === 3) shownOrders.add(checkout.orderId)
    if (!notice) return
    if ('orderId' in notice) shownOrders.add(notice.orderId)
    dispatch(noteNoticeShown())
    if (!('reference' in notice)) return
    const { reference: checkoutId } = notice
    void wait(3).then(() => {
      tell(checkoutId)
      return dispatch(noteReferenceRead(checkoutId))
    })
  })

  const look = async (checkoutId: string) => {
    const { data } = await dispatch(checkoutApi.endpoints.getCheckout.initiate(checkoutId, fresh))
    await dispatch(basketApi.endpoints.getBasket.initiate(basketId, fresh))
    const goods = selectGoods(store.getState())
    shown = data && { totalPrice: data.totalPrice, deliveryMethod: 'HomeDelivery', storeId: undefined, goods }
  }

  /** As the checkout's screen does it: what is open is settled, then there is a checkout, then its price is shown. */
  const reachPayment = async () => {
    if (outcome?.type === 'unknown' || !store.getState().checkout.checkoutId) {
      outcome = await dispatch(settleBasket(basketId))
      if (outcome?.type === 'unknown' && outcome.mayPayAgain && outcome.payment) {
        // The page that offers it also tells the reference.
        const { id, checkoutId } = outcome.payment
        tell(checkoutId)
        await paymentLedger.note({ id }, { isGivenUp: true })
      } else if (isObstacle(outcome)) return void dispatch(presentOutcome(basketId, outcome))
      if (!store.getState().checkout.checkoutId) {
        shown = undefined
        await dispatch(checkoutApi.endpoints.createCheckout.initiate())
      }
    }
    const { checkoutId } = store.getState().checkout
    if (checkoutId && (!shown || outcome?.type === 'declined')) await look(checkoutId)
    return checkoutId
  }

  const press = async (means: Purchase['means'], { lasts, answer, lag }: Visit) => {
    const { payment, basket } = store.getState()
    if (payment.isPaying || basket.basketId !== basketId) return
    dispatch(setIsPaying(true))
    const checkoutId = await reachPayment()
    if (checkoutId && shown) {
      const attempt: Attempt = {
        tab: name,
        customer: store.getState().auth.authResult?.accessToken,
        price: shown.totalPrice,
        from: Date.now(),
        to: Infinity,
        isDenied: false,
        overlooked: [],
      }
      attempts.push(attempt)
      const customerId = store.getState().customer.customerId
      const answerChallenge = async (_: unknown, paymentId: string) => {
        await wait(lasts)
        if (answer === 'leave') return
        void shop.answerBank(paymentId, answer === 'approve', lag * second)
        void paymentLedger.note({ paymentId, state: 'asked' }, { state: 'answered', at: Date.now() })
        // An impatient shopper closes the page before the server knows.
        await wait(5)
      }
      outcome = await dispatch(
        pay(
          { checkoutId, basketId, customerId, shown, means },
          {
            collectDeviceData: () => Promise.resolve({ ddcSessionId: 'd' }),
            answerChallenge,
            approveOnPayPal: () => wait(lasts),
          },
        ),
      )
      attempt.to = Date.now()
      if (isObstacle(outcome)) dispatch(presentOutcome(basketId, outcome))
      const reason = outcome.type === 'declined' ? (outcome.reason ?? 'refused') : undefined
      if (reason === 'expired') dispatch(forgetCheckout())
      attempt.isDenied = reason !== undefined && !['underWay', 'basketGone', 'expired'].includes(reason)
      if (attempt.isDenied && !shop.orderId) attempt.overlooked = takenUnknown(shop, Date.now(), shop.round)
    }
    dispatch(setIsPaying(false))
  }

  const add = (productId: string) =>
    dispatch(basketApi.endpoints.addToBasket.initiate({ baseProductId: '1', productId, quantity: 1 }))
  return { name, dispatch, reachPayment, press, add, enter, getState: store.getState }
}

/** Two tabs. When they are closed, their locks are free, and nothing that they wait for comes to them any more. */
const openApp = (shop: FakeShop, customer: string | null) => {
  const timers: ReturnType<typeof setTimer>[] = []
  const setTimeout = (...timer: Parameters<typeof setTimer>) => {
    timers.push(setTimer(...timer))
    return timers.at(-1)
  }
  Object.assign(globalThis, { setTimeout })
  Object.defineProperty(globalThis, 'navigator', { value: { locks: new FakeLocks() }, configurable: true })
  const tabs = [openTab(shop, customer), openTab(shop, customer)]
  const close = () => {
    for (const { name } of tabs) shop.ended.add(name)
    for (const timer of timers) clearTimeout(timer)
  }
  return { tabs, close }
}

const live = async (habit: Habit, events: Event[]) => {
  mockStored.clear()
  told.clear()
  shownOrders.clear()
  attempts = []
  const shop = (mockShop = new FakeShop(habit, pause))
  Object.assign(globalThis, { fetch: shop.fetch, Request: FakeRequest })
  let customer: string | null = null
  let app = openApp(shop, customer)
  const restart = () => {
    app.close()
    app = openApp(shop, customer)
  }
  const pressPay = (tab: number, means: string, visit: Visit) => {
    const answers = { refusedCard: 'refused', failedCard: 'Failed', askedCard: 'Challenged' } as const
    shop.cardAnswer = answers[means as keyof typeof answers] ?? 'Authorised'
    void app.tabs[tab]?.press(means === 'payPal' ? 'payPal' : card, visit)
  }

  // The payment is open in both tabs.
  for (const tab of app.tabs) void tab.reachPayment()
  await passTime(second)
  for (const happening of events) {
    switch (happening.does) {
      case 'pay':
        shop.paymentFate = happening.fate
        pressPay(happening.tab, happening.means, happening.visit)
        break
      case 'wait':
        await passTime(happening.seconds * second)
        break
      case 'answerOldQuestion':
        shop.answerOldQuestion(happening.isApproved)
        break
      case 'loseConnection':
        shop.offlineUntil = Date.now() + happening.seconds * second
        break
      case 'meetOrders':
        shop.orderFate = happening.fate
        break
      case 'changeBasket':
        shop.change()
        break
      case 'buyNextGoods':
        if (!shop.isEmpty) break
        if (happening.isElsewhere) shop.fill(shop.product === 'bowl' ? 'toy' : 'bowl')
        else void app.tabs[happening.tab]?.add(shop.product)
        break
      case 'restart':
        restart()
        break
      case 'returnNextDay':
        app.close()
        await passTime(25 * 3600 * second)
        restart()
        break
      case 'signIn':
        customer = 'ada'
        for (const tab of app.tabs) {
          tab.enter(customer)
          tab.dispatch(shopperChanged())
        }
        break
      case 'signOut':
        customer = null
        for (const tab of app.tabs) tab.dispatch(logOut())
    }
    await passTime(100)
  }

  // All is well again, and whoever paid is here.
  shop.paymentFate = shop.orderFate = 'answered'
  await passTime(500 * second)
  // A session may have ended meanwhile.
  const isSignedIn = app.tabs.some((tab) => tab.getState().auth.authResult)
  const signedIn = isSignedIn ? customer : null
  const isOrdered = ({ round }: Charge) => shop.orders[round] !== undefined
  const askedFor = shop.charges.filter(
    (charge) =>
      charge.takenAt &&
      [charge.owner, attemptOf(charge)?.customer].every((owner) => !owner || owner === signedIn),
  )
  expect({ isOrdered: askedFor.every(isOrdered) }).toEqual({ isOrdered: true })
  customer = 'ada'
  restart()
  await passTime(130 * second)
  const taken = shop.charges.filter(({ takenAt }) => takenAt)
  expect(taken.every(isOrdered)).toBe(true)
  expect({ unseen: shop.orders.filter((id) => id && !shownOrders.has(id)) }).toEqual({ unseen: [] })
  expect(attempts.flatMap(({ overlooked }) => overlooked)).toEqual([])
  for (const charge of taken) {
    const { sentAt, round } = charge
    expect({ chargedTwice: takenUnknown(shop, sentAt, round) }).toEqual({ chargedTwice: [] })
    expect({ chargedBesideAnOpenOne: wasOpenAt(shop, sentAt, round) }).toEqual({
      chargedBesideAnOpenOne: false,
    })
    expect(attemptOf(charge)).toMatchObject({ price: charge.amount, isDenied: false })
    if (Math.abs(shop.changedAt - sentAt) > second) expect(charge.price).toBe(charge.amount)
  }
  const hasGoneOn = () => Boolean(shop.orderId) || app.tabs[0]?.getState().basket.basketId === 'another'
  const goOn = async () => {
    for (let tries = 0; tries < 3 && !hasGoneOn(); tries++) {
      pressPay(0, 'card', { lasts: 1, answer: 'leave', lag: 0 })
      await passTime(130 * second)
    }
    return hasGoneOn()
  }
  expect({ hasWayToPay: await goOn() }).toEqual({ hasWayToPay: true })
  if (shop.isEmpty) {
    const { round } = shop
    await Promise.all([app.tabs[0]?.add(shop.product), passTime(second)])
    expect({ hasNextGoods: shop.round > round }).toEqual({ hasNextGoods: true })
    expect({ canPayForThem: await goOn() }).toEqual({ canPayForThem: true })
  }

  // A bank's question that was left can still be answered, and the shopper hears of whatever they paid twice.
  shop.answerOldQuestion(true)
  await passTime(70 * second)
  const paidTwice = shop.orders.flatMap((_, round) => takenUnknown(shop, Date.now(), round).slice(1))
  expect({ paidTwiceWithoutAWord: paidTwice }).toEqual({ paidTwiceWithoutAWord: [] })
  jest.clearAllTimers()
}

const runs = Number(process.env['SEQUENCES'] ?? 1000)
/** The same ones each time, unless a number is asked for: then they are drawn anew. */
const seed = process.env['SEQUENCES'] ? {} : { seed: 34 }

test('whatever happens, what is taken is ordered, nobody pays twice, and there is a way to pay', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
  setTimer = globalThis.setTimeout
  const habits = oneOf<Habit>('forgets', 'keeps', 'empties', 'empties')
  await fc.assert(fc.asyncProperty(habits, fc.array(event, { maxLength: 12, size: 'max' }), live), {
    numRuns: runs,
    ...seed,
  })
})
