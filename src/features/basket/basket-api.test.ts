/** @jest-environment node */
import type { BasketLine } from '@/api/contract/basket'
import { answerWith, type Reply } from '@/api/fake-server'
import { guardRequests, heldBack } from '@/api/request-guard'
import { logOut, setAuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import type { RootState } from '@/app/store'
import { customerApi } from '@/features/customer/customer-api'
import { setCustomerId } from '@/features/customer/customer-slice'
import { alone } from '@/platform/lock'

import { basketApi } from './basket-api'
import { withMethodStock } from './basket-mappers'
import { leaveGoneBasket, selectBasketId, setBasketId } from './basket-slice'
import { findBasket } from './current-basket'
import { leaveBasketPaidElsewhere } from './guest-tabs'
import { payingLockOf, paymentLedger } from './payment-ledger'
import { switchItemPurchaseType } from './switch-purchase'
import { takenBasket } from './taken-basket'

jest.mock('@/telemetry/telemetry')

const item = { baseProductId: '100', productId: '10001', quantity: 2 }
const repeat = { frequency: 4, frequencyType: 'Weeks', subscriptionType: 'Tidewell' }
const added: Reply = { status: 201, body: { basketItemId: 'line-2', count: 3 } }

const setUp = (replies: Record<string, Reply | Reply[]>) => {
  const sent = answerWith(replies)
  const store = testStore()
  const changes = () => sent.filter(({ line }) => !line.startsWith('GET'))
  return { store, sent, changes, lines: () => changes().map(({ line }) => line) }
}

const signedIn = { accessToken: 'token', account: { identifier: 'policy', claims: {} } }

const { addToBasket, removeItemFromBasket, addDiscountCode, updateBasketQuantity } = basketApi.endpoints

const empty = { body: { count: 0 } }

test('additions at the same time create one basket and both go into it', async () => {
  const { store, lines } = setUp({
    'GET basket/new/summary': empty,
    'POST basket/create': { status: 201, location: '/api/v1/basket/new' },
    'POST basket/new/items/one-time-purchase': added,
    'POST basket/new/items/subscription': added,
  })
  const results = await Promise.all([
    store.dispatch(addToBasket.initiate(item)),
    store.dispatch(addToBasket.initiate({ ...item, ...repeat })),
  ])
  expect(results.map(({ data }) => data?.basketItemId)).toEqual(['line-2', 'line-2'])
  expect(lines().filter((line) => line === 'POST basket/create')).toHaveLength(1)
  expect(lines()).toHaveLength(3)
  expect(store.getState().basket).toMatchObject({ basketId: 'new', basketCount: 3 })
})

test('an addition waits for the customer’s latest basket instead of replacing it', async () => {
  const { store, lines } = setUp({
    'GET customers/me/basket/latest': { body: 'latest' },
    'GET basket/latest/summary': empty,
    'POST basket/latest/items/one-time-purchase': added,
  })
  const loading = store.dispatch(
    customerApi.endpoints.getLatestBasket.initiate(undefined, { subscribe: false }),
  )
  await store.dispatch(addToBasket.initiate(item))
  await loading
  expect(store.getState().basket.basketId).toBe('latest')
  expect(lines()).not.toContain('POST basket/create')
})

test.each([
  ['waits for a returning member’s sign-in', 8000, ['POST basket/latest/items/one-time-purchase']],
  ['fails without it, and begins no guest’s basket', 60_000, []],
])('an addition in the first moments %s', async (_, signedInAfter, sent) => {
  const { store, lines } = setUp({
    'GET customers/me/basket/latest': { body: 'latest' },
    'GET basket/latest/summary': empty,
    'POST basket/latest/items/one-time-purchase': added,
  })
  store.dispatch(setCustomerId('7'))
  for (const former of [signedIn, null]) store.dispatch(setAuthResult(former))
  jest.useFakeTimers()
  const addition = store.dispatch(addToBasket.initiate(item))
  setTimeout(() => store.dispatch(setAuthResult(signedIn)), signedInAfter)
  await jest.advanceTimersByTimeAsync(20_000)
  jest.useRealTimers()
  expect((await addition).error === undefined).toBe(sent.length > 0)
  expect(lines()).toEqual(sent)
})

test('a guest’s first addition goes into the basket of another tab, but for one that was ordered', async () => {
  let closeTabs = () => undefined as void
  const areOpen = new Promise<void>((resolve) => {
    closeTabs = resolve
  })
  const tabs = ['ordered', 'open'].map((basketId) => alone(`guest-basket.${basketId}`, () => areOpen))
  const replies = {
    'GET basket/ordered/summary': { status: 404 },
    'GET basket/open/summary': empty,
    'POST basket/open/items/one-time-purchase': added,
    'POST basket/create': { status: 500, body: {} },
  }
  const guest = setUp(replies)
  await guest.store.dispatch(addToBasket.initiate(item))
  expect(guest.lines()).toEqual(['POST basket/open/items/one-time-purchase'])

  // Whoever signs in takes it along, also where it was only found.
  const visitor = setUp(replies)
  await visitor.store.dispatch(findBasket())
  visitor.store.dispatch(setAuthResult(signedIn))
  expect(visitor.store.getState().basket.basketId).toBe('open')
  // What was only read would be kept for a minute, and the process with it.
  visitor.store.dispatch(basketApi.util.resetApiState())

  // Who comes after a customer begins anew.
  const next = setUp(replies)
  next.store.dispatch(logOut())
  await next.store.dispatch(addToBasket.initiate(item))
  expect(next.lines()).toEqual(['POST basket/create'])
  closeTabs()
  await Promise.all(tabs)
})

test('a basket that can’t be created takes no line', async () => {
  const { store, lines } = setUp({ 'POST basket/create': [{ status: 500, body: {} }, { status: 201 }] })
  expect((await store.dispatch(addToBasket.initiate(item))).error).toMatchObject({ status: 500 })
  expect((await store.dispatch(addToBasket.initiate(item))).error).toEqual({
    status: 400,
    data: 'No basketId was found',
  })
  expect(lines()).toEqual(['POST basket/create', 'POST basket/create'])
})

const line = {
  ...item,
  basketItemId: 'line-1',
  availableClickAndCollectQuantity: 1,
  availableHomeDeliveryQuantity: 8,
  clickAndCollectStockLevel: 'Limited',
  homeDeliveryStockLevel: 'Available',
} as BasketLine

const newBasket = {
  'POST basket/create': { status: 201, location: '/api/v1/basket/new' },
  'GET basket/new/summary': empty,
  'POST basket/new/items/one-time-purchase': added,
}

test.each([
  [400, 'new'],
  [404, 'new'],
  [410, 'new'],
  // Nobody says that the basket is gone.
  [403, 'held'],
  [409, 'held'],
  [429, 'held'],
])('after a %i a line goes into the basket “%s”', async (status, basketId) => {
  const { store, lines } = setUp({
    ...newBasket,
    'GET basket/held/summary': { status },
    'POST basket/held/items/one-time-purchase': { status },
  })
  store.dispatch(setBasketId('held'))
  const { data } = await store.dispatch(addToBasket.initiate(item))
  expect(data).toEqual(basketId === 'new' ? added.body : undefined)
  expect(store.getState().basket.basketId).toBe(basketId)
  expect(lines().at(-1)).toBe(`POST basket/${basketId}/items/one-time-purchase`)
})

test.each([
  ['was ordered on another device', { latest: '' }, 'new'],
  ['was replaced on another device', { latest: 'new' }, 'new'],
  ['takes other changes, though a newer one was begun elsewhere', { latest: 'new', takes: 200 }, 'held'],
  ['is still the latest', { latest: 'held' }, 'held'],
  ['was taken along from before the sign-in', { latest: '', taken: 'held' }, 'held'],
])(
  'a customer’s basket refuses a line and %s',
  async (_, { latest, taken, takes = 409 }: { latest: string; taken?: string; takes?: number }, basketId) => {
    const { store } = setUp({
      ...newBasket,
      'GET customers/me/basket/latest': { body: latest },
      'GET basket/held/summary': { body: { count: 1, items: [line] } },
      'POST basket/held/items/one-time-purchase': { status: 409 },
      'PATCH basket/held/items/line-1/basket-item-quantity': { status: takes },
    })
    store.dispatch(setAuthResult(signedIn))
    store.dispatch(setBasketId('held'))
    const known = jest.spyOn(takenBasket, 'of').mockReturnValue(taken)
    await store.dispatch(addToBasket.initiate(item))
    expect(store.getState().basket.basketId).toBe(basketId)
    known.mockRestore()
  },
)

test('what a customer wanted to add isn’t added for whoever comes after them', async () => {
  const { store, lines } = setUp({
    ...newBasket,
    'POST basket/held/items/one-time-purchase': { status: 404 },
  })
  store.dispatch(setBasketId('held'))
  const adding = store.dispatch(addToBasket.initiate(item))
  store.dispatch(logOut())
  expect((await adding).error).toBeDefined()
  expect(lines()).not.toContain('POST basket/create')
})

test('nor is what was held back until they left', async () => {
  const { store, lines } = setUp(newBasket)
  store.dispatch(setBasketId('held'))
  guardRequests((_, api) => {
    if (selectBasketId(api.getState() as RootState) !== 'held') return undefined
    store.dispatch(logOut())
    return Promise.resolve(heldBack)
  })
  expect((await store.dispatch(addToBasket.initiate(item))).error).toBeDefined()
  guardRequests(() => undefined)
  expect(lines()).toEqual([])
})

const order = { checkoutId: 'b', orderId: 'c', customerId: '7', isGuest: false, at: Date.now() }

test.each(['named by the shop', 'taken along into the sign-in'])(
  'a basket that was ordered here isn’t held again, though it is %s',
  async (reason) => {
    await paymentLedger.record({ ...order, id: reason, basketId: reason, state: 'ordered' })
    const isTaken = reason.startsWith('taken')
    const { store, lines } = setUp({
      ...newBasket,
      'GET customers/me/basket/latest': { body: isTaken ? '' : reason },
      [`GET basket/${encodeURIComponent(reason)}/summary`]: { body: { count: 1, items: [line] } },
    })
    const taken = jest.spyOn(takenBasket, 'of').mockReturnValue(isTaken ? reason : undefined)
    store.dispatch(setAuthResult(signedIn))
    expect(await store.dispatch(findBasket())).toEqual({ data: null })
    await store.dispatch(addToBasket.initiate(item))
    expect(lines()).toEqual(['POST basket/create', 'POST basket/new/items/one-time-purchase'])
    taken.mockRestore()
  },
)

test.each([
  ['guest', 'empty', [], 'new'],
  ['customer', 'empty', [], 'new'],
  // They have sold out since.
  ['guest', 'there for the next goods', [line], 'held'],
])(
  'where an order has emptied it, a %s’s basket that is %s refuses a line',
  async (who, _, items, basketId) => {
    const held = `${who} ${items.length}`
    const path = `basket/${encodeURIComponent(held)}`
    await paymentLedger.record({ ...order, id: held, basketId: held, state: 'ordered' })
    await paymentLedger.noteContent(held, () => ({ items: [] }))
    const { store } = setUp({
      ...newBasket,
      'GET customers/me/basket/latest': { body: held },
      [`GET ${path}/summary`]: { body: { count: items.length, items } },
      [`POST ${path}/items/one-time-purchase`]: { status: 409 },
      [`PATCH ${path}/items/line-1/basket-item-quantity`]: { status: 409 },
    })
    if (who === 'customer') store.dispatch(setAuthResult(signedIn))
    store.dispatch(setBasketId(held))
    await store.dispatch(addToBasket.initiate(item))
    expect(store.getState().basket.basketId).toBe(basketId === 'held' ? held : basketId)
  },
)

test('a basket that the shop gives again isn’t gone any more', () => {
  const { dispatch, getState } = testStore()
  dispatch(setBasketId('only'))
  dispatch(leaveGoneBasket('only'))
  dispatch(setBasketId('only'))
  expect(getState().basket.goneBasketId).toBeNull()
})

test('a guest’s basket goes with the sign-in, unless another tab is paying for it', async () => {
  const { store } = setUp({})
  store.dispatch(setBasketId('held'))
  await store.dispatch(leaveBasketPaidElsewhere())
  expect(store.getState().basket.basketId).toBe('held')
  await alone(payingLockOf('held'), async () => store.dispatch(leaveBasketPaidElsewhere()))
  expect(store.getState().basket.basketId).toBeNull()
})

test('without a basket nothing is sent', async () => {
  const { store, sent } = setUp({})
  const results = [
    await store.dispatch(removeItemFromBasket.initiate({ basketItemId: 'a' })),
    await store.dispatch(addDiscountCode.initiate({ discountCode: 'A' })),
    await store.dispatch(switchItemPurchaseType.initiate({ basketItemId: 'a', ...item })),
  ]
  for (const { error } of results) expect(error).toEqual({ status: 400, data: 'No basketId was found' })
  expect(sent).toEqual([])
})

test('a success of another kind than agreed is a failure', async () => {
  const { store, sent } = setUp({
    'PATCH basket/held/items/a/basket-item-quantity': [
      { status: 202, body: {} },
      { status: 200, body: {} },
    ],
  })
  store.dispatch(setBasketId('held'))
  const change = () =>
    store.dispatch(updateBasketQuantity.initiate({ basketItemId: 'a', productId: 7, quantity: 3 }))
  expect((await change()).error).toBeDefined()
  expect((await change()).error).toBeUndefined()
  expect(sent[0]?.body).toEqual({ quantity: 3, productId: '7' })
})

test('a count that arrives after signing out is dropped', async () => {
  const { store } = setUp({ 'POST basket/held/items/one-time-purchase': added })
  store.dispatch(setBasketId('held'))
  const adding = store.dispatch(addToBasket.initiate(item))
  store.dispatch(logOut())
  await adding
  expect(store.getState().basket).toMatchObject({ basketId: null, basketCount: 0 })
})

test('lines get the stock of the chosen delivery method', () => {
  const basket = {
    count: 2,
    items: [line],
    totalPrice: 1,
    clickAndCollectWarnings: [],
    homeDeliveryWarnings: [],
  }
  const rest = { totalRemainingForFreeDelivery: 0, discounts: [] }
  const stockFor = (deliveryMethod: 'Unknown' | 'ClickAndCollect' | 'HomeDelivery') => {
    const [first] = withMethodStock({ ...basket, ...rest, deliveryMethod }).items
    return [first?.selectedMethodAvailableQuantity, first?.selectedMethodStockLevel]
  }
  expect(stockFor('ClickAndCollect')).toEqual([1, 'Limited'])
  expect(stockFor('HomeDelivery')).toEqual([8, 'Available'])
  expect(stockFor('Unknown')).toEqual([undefined, undefined])
})
