/** @jest-environment node */
import type { BasketSummary } from '@/api/contract/basket'
import { answerWith, type Reply } from '@/api/fake-server'
import { customerReplaced, setAuthResult, type AuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import type { AppDispatch } from '@/app/store'
import { setBasketId } from '@/features/basket/basket-slice'
import { paymentLedger, type Payment } from '@/features/basket/payment-ledger'
import { setCustomerId } from '@/features/customer/customer-slice'
import { mmkvStorage } from '@/store/storage'

import { checkoutApi } from './checkout-api'
import { goodsIn } from './delivered-goods'
import { pay } from './pay'
import type { PaymentScreen, Purchase } from './payment-attempt'
import { noteNoticeShown, setIsCheckoutShown } from './payment-slice'
import { presentOutcome } from './present-outcome'
import { settleAll } from './settle-all'
import { settleBasket } from './settle-payments'

jest.mock('@/telemetry/telemetry')

const address = { line1: '3 Mill Lane', line2: '', city: 'Leeds', postcode: 'LS1 4AP' }
const cardDetails = { nameOnCard: 'Ada', cardNumber: '4111111111111111', expiryDate: '1239', cvv: '123' }

const basket = { items: [], count: 1, discounts: [] } as unknown as BasketSummary

let baskets = 0
/** Each with a basket of its own, for payments are remembered by basket. */
const newPurchase = (): Purchase => ({
  checkoutId: `c${++baskets}`,
  basketId: `b${baskets}`,
  customerId: 'ada',
  shown: { totalPrice: 20, deliveryMethod: 'HomeDelivery', storeId: undefined, goods: goodsIn(basket) },
  means: { cardDetails, saveCardDetails: false, billingAddress: address },
})

const newDispatch = () => testStore().dispatch as AppDispatch

const screen: PaymentScreen = {
  collectDeviceData: () => Promise.resolve({ ddcSessionId: 'd' }),
  answerChallenge: () => Promise.resolve(undefined),
  approveOnPayPal: () => Promise.resolve(true),
}

const submit = 'POST payment/submit-payment'
const checkout = { totalPrice: 20, totalItemPrice: 20, deliveryMethod: 'HomeDelivery', items: [] }
const ordered = { status: 201, location: '/api/v1/orders/77' }
const paid = { type: 'paid', orderId: '77', customerId: 'ada' }

const serve = ({ checkoutId, basketId }: Purchase, replies: Record<string, Reply | Reply[]>) => {
  const sent = answerWith({
    [`GET checkout/${checkoutId}`]: { body: checkout },
    [`GET basket/${basketId}/summary`]: { body: basket },
    [`PATCH checkout/${checkoutId}/billing-address`]: { status: 204 },
    [submit]: { body: { status: 'Authorised', paymentId: 'p1' } },
    'POST orders': ordered,
    ...replies,
  })
  return () => sent.filter(({ line }) => line === submit).length
}

const challenged = { status: 'Challenged', paymentId: 'p1' }
const withPage = { ...challenged, threeDChallengeResponse: { metadata: 'm', jwt: 'j' } }
const status = 'GET payments/p1/status'
const notPaid = { status: 422, body: { errorCode: 'NotPaid' } }

test.each<[string, Record<string, Reply | Reply[]>, object]>([
  ['an accepted card', {}, paid],
  ['a refused card', { [submit]: { status: 422, body: {} } }, { type: 'declined', reason: 'refused' }],
  [
    'goods that are gone',
    { [submit]: { status: 422, body: 'ItemsUnavailable' } },
    { type: 'itemsUnavailable' },
  ],
  [
    'a session that has ended',
    { [submit]: { status: 401 }, 'POST orders': { status: 422, body: { errorCode: 'NotPaid' } } },
    { type: 'declined', reason: 'unreachable' },
  ],
  [
    'a challenge without its page',
    { [submit]: { body: challenged }, [status]: { body: challenged } },
    { type: 'declined' },
  ],
  [
    'a challenge left',
    { [submit]: { body: withPage }, [status]: { body: { status: 'Challenged' } } },
    { type: 'left' },
  ],
  [
    'a challenge failed',
    { [submit]: { body: withPage }, [status]: { body: { status: 'Failed' } } },
    { type: 'declined' },
  ],
  [
    'a challenge closed though it was passed',
    { [submit]: { body: withPage }, [status]: { body: { status: 'Authorised' } } },
    paid,
  ],
])('%s', async (_, replies, outcome) => {
  const purchase = newPurchase()
  const payments = serve(purchase, replies)
  expect(await newDispatch()(pay(purchase, screen))).toEqual(outcome)
  expect(payments()).toBe(1)
})

test('who closes the bank’s page in the moment of its return has answered', async () => {
  const purchase = newPurchase()
  serve(purchase, { [submit]: { body: withPage }, [status]: { body: challenged }, 'POST orders': notPaid })
  const { setItem } = mmkvStorage
  const answerChallenge = async (_: unknown, paymentId: string) => {
    jest.spyOn(mmkvStorage, 'setItem').mockImplementationOnce(async (...entry) => {
      await new Promise((resolve) => setTimeout(resolve, 20))
      return setItem(...entry)
    })
    void paymentLedger.note({ paymentId, state: 'asked' }, { state: 'answered' })
  }
  expect(await newDispatch()(pay(purchase, { ...screen, answerChallenge }))).toMatchObject({
    type: 'unknown',
  })
})

test.each<[string, Partial<Purchase['shown']>, string]>([
  ['another price', { totalPrice: 19 }, 'priceChanged'],
  ['an unknown price', { totalPrice: undefined }, 'priceChanged'],
  ['other goods', { goods: 'a bowl' }, 'goodsChanged'],
  ['another way of delivery', { deliveryMethod: 'ClickAndCollect' }, 'deliveryChanged'],
])('nothing is charged while %s is shown', async (_, shown, reason) => {
  const purchase = newPurchase()
  Object.assign(purchase.shown, shown)
  const payments = serve(purchase, {})
  expect(await newDispatch()(pay(purchase, screen))).toEqual({ type: 'declined', reason })
  expect(payments()).toBe(0)
})

test.each<['checkout' | 'basket', status: number, string]>([
  ['checkout', 410, 'expired'],
  ['checkout', 400, 'expired'],
  ['checkout', 429, 'unreachable'],
  ['basket', 410, 'basketGone'],
  ['basket', 403, 'unreachable'],
])('nothing is charged while the %s is answered for with a %d', async (what, status, reason) => {
  const purchase = newPurchase()
  const { checkoutId, basketId } = purchase
  const path = { checkout: `checkout/${checkoutId}`, basket: `basket/${basketId}/summary` }[what]
  const payments = serve(purchase, { [`GET ${path}`]: { status } })
  expect(await newDispatch()(pay(purchase, screen))).toEqual({ type: 'declined', reason })
  expect(payments()).toBe(0)
})

test.each<[string, storeId: string | undefined, object]>([
  ['was changed elsewhere', 'york', { type: 'declined', reason: 'deliveryChanged' }],
  ['is one of its own', 'leeds', paid],
  ['wasn’t read before', undefined, paid],
])('a collection is paid for unless the basket’s store has changed: it %s', async (_, storeId, outcome) => {
  const purchase = newPurchase()
  const { checkoutId, basketId } = purchase
  Object.assign(purchase.shown, { deliveryMethod: 'ClickAndCollect', storeId })
  serve(purchase, {
    [`GET checkout/${checkoutId}`]: { body: { ...checkout, deliveryMethod: 'ClickAndCollect' } },
    [`GET basket/${basketId}/summary`]: {
      body: { ...basket, clickAndCollectStoreId: 'leeds', discounts: [{ description: 'Free collection' }] },
    },
  })
  expect(await newDispatch()(pay(purchase, screen))).toEqual(outcome)
})

test.each<[string, Pick<Payment, 'state' | 'paymentId'>, orders: Reply[], isTold: boolean]>([
  ['whose answer was lost', { state: 'sent' }, [notPaid, notPaid, ordered], true],
  ['whose bank takes its time', { state: 'answered', paymentId: 'p0' }, [notPaid, notPaid, ordered], true],
  ['that was left at the bank', { state: 'asked', paymentId: 'p0' }, [ordered], false],
])(
  'the order tells of an earlier payment %s, if it may have been taken',
  async (_, former, orders, isTold) => {
    const purchase = newPurchase()
    const { basketId, customerId } = purchase
    const earlier = { id: 'earlier', checkoutId: 'c', basketId, customerId, isGuest: true, at: Date.now() }
    await paymentLedger.record({ ...earlier, isGivenUp: true, ...former })
    serve(purchase, { 'GET payments/p0/status': { body: { status: 'Challenged' } }, 'POST orders': orders })
    const outcome = { ...paid, otherReference: isTold ? 'c' : undefined }
    expect(await newDispatch()(pay(purchase, screen))).toEqual(outcome)
  },
)

/** No response can have it, so the request fails. */
const noAnswer = { status: 0 }
const hour = 3600_000

const stranded = (isTaken: boolean) => ({ type: 'stranded', isTaken })
const unknown = { type: 'unknown' }

test.each<[string, Partial<Payment>, order: Reply, outcome: object]>([
  ['that the shop refuses for the first time', { failsSince: hour }, { status: 404 }, unknown],
  ['that the shop has refused for minutes', { refusedSince: hour }, { status: 400 }, stranded(true)],
  ['whose order may exist already', { state: 'sent' }, { status: 409 }, unknown],
  [
    'whose order may have existed for minutes',
    { state: 'sent', refusedSince: hour },
    { status: 409 },
    stranded(false),
  ],
  ['whose order has failed for an hour', { failsSince: hour }, { status: 500 }, unknown],
  ['whose order has failed for more than a day', { failsSince: 25 * hour }, { status: 500 }, stranded(true)],
  ['that nobody can ask for', { failsSince: 25 * hour }, noAnswer, unknown],
  ['that may never have arrived', { state: 'sent' }, { status: 500 }, unknown],
  [
    'of which nothing was heard for more than a day',
    { state: 'sent', failsSince: 25 * hour },
    { status: 500 },
    stranded(false),
  ],
  [
    'that was left at the bank, while nobody can say more',
    { state: 'asked', at: Date.now() },
    { status: 500 },
    { type: 'left', isUnconfirmed: true },
  ],
  ['that is ordered after all', { state: 'stranded' }, ordered, paid],
])(
  'no other payment is taken beside one %s',
  async (_, { failsSince, refusedSince, ...former }, order, outcome) => {
    const purchase = newPurchase()
    const { basketId, customerId, checkoutId } = purchase
    const now = Date.now()
    await paymentLedger.record({
      id: 'earlier',
      checkoutId,
      basketId,
      customerId,
      isGuest: true,
      state: 'taken',
      at: now - 48 * hour,
      failsSince: failsSince && now - failsSince,
      refusedSince: refusedSince && now - refusedSince,
      ...former,
    })
    const payments = serve(purchase, { 'POST orders': order })
    expect(await newDispatch()(pay(purchase, screen))).toMatchObject(outcome)
    expect(payments()).toBe(0)
  },
)

test('who left the bank’s question isn’t told to wait for an order when the connection is gone', async () => {
  const { checkoutId, basketId, customerId } = newPurchase()
  const left = { checkoutId, basketId, customerId, isGuest: true, state: 'asked', paymentId: 'p1' } as const
  await paymentLedger.record({ ...left, id: checkoutId, at: Date.now() })
  answerWith({ [status]: noAnswer, 'POST orders': noAnswer })
  const { dispatch, getState } = testStore()
  await (dispatch as AppDispatch)(settleAll([basketId]))
  expect(getState().payment.notice).toBeUndefined()
})

test('a bank’s question that was left and answered late is paid once, though its answer can’t be read', async () => {
  const purchase = newPurchase()
  const payments = serve(purchase, {
    [submit]: { body: withPage },
    [status]: [{ body: challenged }, { status: 500 }],
  })
  const dispatch = newDispatch()
  expect(await dispatch(pay(purchase, screen))).toEqual({ type: 'left' })
  expect(await dispatch(pay(purchase, screen))).toEqual(paid)
  expect(payments()).toBe(1)
})

test('an order that the app ended with is told at the next start; then its emptied basket takes the next goods', async () => {
  const { checkoutId, basketId } = newPurchase()
  const taken = { checkoutId, basketId, customerId: 'ada', isGuest: false, state: 'taken' } as const
  await paymentLedger.record({ ...taken, id: checkoutId, products: ['bowl'], at: Date.now() })
  const order = { status: 201, location: '/api/v1/orders/78' }
  answerWith({ 'POST orders': order, [`GET basket/${basketId}/summary`]: { body: basket } })
  const start = () => {
    const store = testStore()
    store.dispatch(setAuthResult({ accessToken: 'token' } as AuthResult))
    store.dispatch(setCustomerId('ada'))
    return store
  }
  await start().dispatch(settleBasket(basketId))

  const { dispatch, getState } = start()
  const isOpen = async () => (await paymentLedger.open(getState())).some((each) => each.basketId === basketId)
  expect(await isOpen()).toBe(true)
  await dispatch(settleAll([basketId]))
  expect(getState().payment.notice).toEqual({ type: 'placed', orderId: '78' })
  expect(await isOpen()).toBe(false)
  // The notice doesn't wait for it.
  for (let tries = 0; tries < 100 && !(await paymentLedger.wasPaidFor(basketId)); tries++)
    await new Promise((resolve) => setTimeout(resolve, 10))
  expect(await paymentLedger.wasPaidFor(basketId)).toBe(true)
})

test('each tab that waited for an order tells of it, once', async () => {
  const { checkoutId, basketId, customerId } = newPurchase()
  const taken = { checkoutId, basketId, customerId, isGuest: true, state: 'taken' } as const
  await paymentLedger.record({ ...taken, id: checkoutId, at: Date.now() })
  answerWith({ 'POST orders': ordered })
  const tabs = [testStore(), testStore()]
  await Promise.all(tabs.map(({ dispatch }) => (dispatch as AppDispatch)(settleAll([basketId]))))
  const notice = { type: 'placed', orderId: '77' }
  const notices = () => tabs.map(({ getState }) => getState().payment.notice)
  expect(notices()).toEqual([notice, notice])
  for (const { dispatch } of tabs) {
    dispatch(noteNoticeShown())
    ;(dispatch as AppDispatch)(presentOutcome(basketId, { type: 'paid', orderId: '77', customerId }))
  }
  expect(notices()).toEqual([undefined, undefined])
})

test('a guest whose sign-in has ended the confirmation is told of the order by a notice', () => {
  const { basketId } = newPurchase()
  const { dispatch, getState } = testStore()
  const present = () =>
    (dispatch as AppDispatch)(presentOutcome(basketId, { type: 'paid', orderId: '77', customerId: 'guest' }))
  dispatch(setCustomerId('guest'))
  dispatch(setBasketId(basketId))
  dispatch(setIsCheckoutShown(true))
  present()
  expect(getState().checkout.orderId).toBe('77')
  dispatch(customerReplaced('ada'))
  expect(getState().checkout.orderId).toBeNull()
  present()
  expect(getState().payment.notice).toEqual({ type: 'placed', orderId: '77' })
})

test('nothing is charged while the price can’t be read anew', async () => {
  const purchase = newPurchase()
  const { checkoutId } = purchase
  const payments = serve(purchase, { [`GET checkout/${checkoutId}`]: [{ body: checkout }, { status: 500 }] })
  const dispatch = newDispatch()
  await dispatch(checkoutApi.endpoints.getCheckout.initiate(checkoutId))
  expect(await dispatch(pay(purchase, screen))).toEqual({ type: 'declined', reason: 'unreachable' })
  expect(payments()).toBe(0)
})

test('two presses at once pay once', async () => {
  const purchase = newPurchase()
  const payments = serve(purchase, {})
  const dispatch = newDispatch()
  const outcomes = await Promise.all([1, 2].map(() => dispatch(pay(purchase, screen))))
  expect(outcomes).toEqual([paid, { type: 'declined', reason: 'underWay' }])
  expect(payments()).toBe(1)
})
