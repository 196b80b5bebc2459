/*
 * Drives the sandbox shop over its HTTP interface from basket to order, with requests injected
 * into one server that all the tests here share. shop() prepares a shopper, a filled basket and a
 * checkout, and returns helpers that follow the order of a purchase: deliver, pay, order. Tests
 * keep apart by naming sessions of their own, since stock and habits are changed for one session.
 * The pages of the bank and PayPal are visited as a browser would, by following the addresses that
 * the answers carry.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type {
  CheckoutResponse,
  HomeDeliveryOptionsResponse,
  OrderConfirmationSummary,
  PaymentResult,
} from '../src/api/contract/checkout.ts'
import type { PaymentCard } from '../src/api/contract/customers.ts'
import type { OrderHistoryResponse } from '../src/api/contract/orders.ts'
import type { WithLists } from '../src/api/contract/with-lists.ts'
import { findTown } from './catalogue/places.mts'
import { centresNear } from './catalogue/stores.mts'
import { makeServer } from './core/server.mts'
import { openSession } from './core/session.mts'
import { issueAccessToken } from './core/tokens.mts'

const app = await makeServer()
after(() => app.close())

const hannah = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01'
const food = { baseProductId: '', productId: '23769302', quantity: 2 }
// The base product is the product's id without its last two digits: 23769302 belongs to 237693.
food.baseProductId = food.productId.slice(0, -2)
const person = { firstName: 'Ada', lastName: 'Holt', phoneNumber: '07700900111' }
const home = { line1: '3 Mill Lane', line2: '', city: 'Leeds', postcode: 'LS1 4AP' }
const goodCard = '4111111111111111'

type Method = 'GET' | 'POST' | 'PATCH'

/** One shopper with a filled basket and a checkout; a guest unless a customer is named. */
const shop = async (session: string, customerId?: string) => {
  // Stays undefined for a guest, and call() then falls back to the guest's id header.
  const token =
    customerId && issueAccessToken({ session, policy: 'test', clientId: 'test', customerId }, {}, 60)
  // Filled in by the first call below. call() reads it afresh each time, so that first request
  // goes out without the header and the later ones carry it.
  let guest = ''
  const call = async (method: Method, path: string, payload?: object) => {
    const answer = await app.inject({
      method,
      url: path.startsWith('/') ? path : `/api/v1/${path}`,
      payload,
      headers: {
        'ocp-apim-subscription-key': 'any',
        'x-sandbox-session': session,
        ...(token ? { authorization: `Bearer ${token}` } : guest && { 'x-qdx-globalcustomerid': guest }),
      },
    })
    // What was created is named by the last part of the Location header. An answer without that
    // header gives an empty id, so tests check the status as well where it matters.
    const id = String(answer.headers.location ?? '')
      .split('/')
      .at(-1)
    return { status: answer.statusCode, id: id ?? '', body: answer.body, json: <T,>() => answer.json<T>() }
  }
  if (!customerId) guest = (await call('POST', 'customers', { email: 'ada@example.com' })).id
  const basketId = (await call('POST', 'basket/create')).id
  assert.equal((await call('POST', `basket/${basketId}/items/one-time-purchase`, food)).status, 201)
  const body = { basketId, globalCustomerId: customerId ?? guest }
  const created = await call('POST', 'checkout', body)
  assert.equal(created.status, 201)
  const checkoutId = created.id
  const at = `checkout/${checkoutId}`
  // Does what the app's web view does: fetches a token, opens the device page with it and picks
  // out the session id. The page holds JSON inside a string literal, so its quotes are preceded by
  // backslashes, and the pattern has to match those too.
  const deviceData = async () => {
    const jwt = (await call('GET', 'worldpay/generate-ddc-token')).body
    const page = await call('GET', `/3ds/cardinal/mobile?pan=${goodCard}&jwt=${jwt}`)
    return { ddcSessionId: /ddcSessionId\\":\\"(\w+)/.exec(page.body)?.[1] ?? '' }
  }
  return {
    call,
    basketId,
    checkoutId,
    at,
    read: async () => (await call('GET', at)).json<CheckoutResponse>(),
    // The options are asked for before a date is sent, because the date and type come from the
    // first option offered. The addresses follow, and with them the checkout has what home
    // delivery needs before it can be paid for.
    deliver: async () => {
      await call('PATCH', `${at}/delivery-method`, { deliveryMethod: 'HomeDelivery' })
      const { homeDeliveryOptionDetails: options } = (
        await call('GET', `${at}/home-delivery-options?postcode=LS14AP`)
      ).json<WithLists<HomeDeliveryOptionsResponse>>()
      const { etaEndTime: deliveryDate, deliveryType } = options[0] ?? assert.fail('no option')
      const dated = await call('PATCH', `${at}/delivery-date`, { deliveryDate, deliveryType })
      assert.equal(dated.status, 204)
      await call('PATCH', `${at}/delivery-address`, { ...home, ...person, isReusable: false })
      await call('PATCH', `${at}/billing-address`, home)
    },
    // The total is read just before paying, so it includes a delivery price chosen since. The
    // extra fields are spread last and replace the defaults, which is how a test sends a wrong
    // amount or made-up device data.
    pay: async (cardNumber: string, more: object = {}) =>
      call('POST', 'payment/submit-payment', {
        checkoutId,
        totalAmount: (await call('GET', at)).json<CheckoutResponse>().totalPrice,
        saveCardDetails: false,
        signifydSessionId: '',
        cardDetails: { cardNumber, expiryDate: '1239', nameOnCard: 'Ada Holt', cvv: '123' },
        ddcData: await deviceData(),
        ...more,
      }),
    deviceData,
    order: () => call('POST', 'orders', { checkoutId }),
  }
}

test('a guest has an order delivered and reads it back; the basket is gone', async () => {
  const guest = await shop('guest')
  assert.equal((await guest.pay(goodCard)).status, 422, 'not yet: nobody knows where it goes')
  await guest.deliver()
  const checkout = await guest.read()
  assert.equal(checkout.deliveryMethod, 'HomeDelivery')
  assert.ok(checkout.deliveryDate)
  // Delivery details alone don't make an order: a payment has to be authorised first.
  assert.equal((await guest.order()).status, 422, 'nothing is paid')
  assert.equal((await guest.pay(goodCard)).json<PaymentResult>().status, 'Authorised')
  const { status, id } = await guest.order()
  assert.equal(status, 201)
  const read = (await guest.call('GET', `guests/orders/${id}/summary`)).json<OrderConfirmationSummary>()
  assert.equal(read.emailAddress, 'ada@example.com')
  assert.equal(read.fullName, 'Ada Holt')
  assert.equal(read.totalPrice, checkout.totalPrice)
  assert.equal(read.lastFourDigitsOfCardNumber, '1111')
  assert.match(read.deliveryAddress, /Mill Lane.*LS1 4AP/)
  assert.equal((await guest.call('GET', `basket/${guest.basketId}/summary`)).status, 404)
  // The stranger shops in the same session, so the 404 comes from being another customer and not
  // from the order lying in another session.
  const stranger = await shop('guest')
  assert.equal((await stranger.call('GET', `guests/orders/${id}/summary`)).status, 404)
})

test('a customer collects, pays with a saved card and finds the order in their history', async () => {
  const customer = await shop('member', hannah)
  const { call, at, checkoutId } = customer
  const store = centresNear(findTown('Stockport') ?? assert.fail(), { retail: true }, 50)[0]
  await call('PATCH', `${at}/delivery-method`, { deliveryMethod: 'ClickAndCollect' })
  assert.equal((await call('PATCH', `${at}/selected-store`, { storeId: 'nowhere' })).status, 404)
  assert.equal((await call('PATCH', `${at}/selected-store`, { storeId: store?.locationId })).status, 204)
  assert.equal((await call('PATCH', `${at}/click-and-collect-personal-details`, person)).status, 204)
  // Read after the store is chosen, as the amount sent has to be the checkout's current total. A
  // collected basket has no delivery price in it.
  const { totalPrice: totalAmount } = await customer.read()
  // One device check serves both attempts below, since requireDeviceData looks the id up without
  // using it up.
  const payment = { checkoutId, cvv: '123', totalAmount, ddcData: await customer.deviceData() }
  const payWith = (paymentMethodId: string) =>
    call('POST', 'payment/submit-saved-payment', { ...payment, paymentMethodId })
  // A refused card leaves the checkout unpaid but usable, so the next card can still pay for it.
  assert.equal((await payWith('card-hannah-old')).status, 422)
  assert.equal((await payWith('card-hannah-visa')).status, 200)
  const { id } = await customer.order()
  const { orders } = (await call('GET', 'orders/customers/me/history')).json<
    WithLists<OrderHistoryResponse>
  >()
  assert.equal(orders[0]?.orderId, id)
  assert.equal(orders[0]?.storeName, store?.name)
  const summary = (await call('GET', `customers/me/orders/${id}/summary`)).json<OrderConfirmationSummary>()
  assert.equal(summary.deliveryMethod, 'Click & Collect')
  // Ordering leaves the customer without a current basket, which is answered with an empty body
  // and not with an error.
  assert.equal((await call('GET', 'customers/me/basket/latest')).body, '')
})

test('an ordered basket is gone, kept or emptied, by the shop’s habit', async () => {
  // Each row holds a habit, the status for reading the ordered basket, the status for adding to
  // it, and whether it is still the customer's latest. With "one-basket", reading gives 200,
  // adding gives 201 and a newly created basket has the same id.
  for (const [habit, read, added, isLatest] of [
    ['gone-410', 410, 410, false],
    ['ordered-kept', 200, 409, false],
    ['one-basket', 200, 201, true],
  ] as const) {
    // The session is named after the habit, so a habit switched on in one round doesn't reach the
    // next.
    const customer = await shop(habit, hannah)
    const { call, basketId } = customer
    await call('PATCH', '/sandbox/state/habits', { [habit]: true })
    await customer.deliver()
    await customer.pay(goodCard)
    assert.equal((await customer.order()).status, 201)
    assert.equal((await call('GET', `basket/${basketId}/summary`)).status, read)
    assert.equal((await call('POST', `basket/${basketId}/items/one-time-purchase`, food)).status, added)
    // The comparison itself is compared with isLatest, so the rows that expect false also prove
    // that the old id isn't handed out again.
    assert.equal((await call('GET', 'customers/me/basket/latest')).body === basketId, isLatest)
    assert.equal((await call('POST', 'basket/create')).id === basketId, isLatest)
  }
})

test('the bank asks, and its answer decides', async () => {
  for (const [decision, status, ordered] of [
    ['approve', 'Authorised', 201],
    ['refuse', 'Failed', 422],
  ] as const) {
    // A session for each decision keeps the refused payment apart from the approved one.
    const guest = await shop(`bank ${decision}`)
    await guest.deliver()
    const result = (await guest.pay('4000000000003220')).json<PaymentResult>()
    assert.equal(result.status, 'Challenged')
    const { metadata = '', jwt = '' } = result.threeDChallengeResponse ?? {}
    // The values are encoded twice: an "=" in the base64 text becomes %3D and then %253D, so
    // reading the query once leaves them still encoded.
    const address = encodeURI(
      `/3ds/verify?metadata=${encodeURIComponent(metadata)}&jwt=${encodeURIComponent(jwt)}`,
    )
    // The redirect has to be a full address, since new URL() throws on a bare path or an empty
    // string. Host and port are then dropped, because injected requests need only path and query.
    const { pathname, search, searchParams } = new URL(
      (await app.inject({ url: address })).headers.location ?? '',
    )
    assert.match((await guest.call('GET', pathname + search)).body, /Is this you\?/)
    const state = async () => (await guest.call('GET', `payments/${result.paymentId}/status`)).json()
    // Opening the bank's page settles nothing; the payment waits until the form is posted.
    assert.deepEqual(await state(), { status: 'Challenged' })
    const payload = { jwt, decision, back: searchParams.get('back') }
    // Posted without session header or token, as a browser would. The key sent as jwt is enough
    // for findByKey to reach the right session and payment.
    const left = await app.inject({ method: 'POST', url: pathname, payload })
    // The shopper ends at the bare /3ds/ address, with no query, whichever way they decided. The
    // outcome is read from the payment's status.
    assert.match(String(left.headers.location), /^http:[^?]+\/3ds\/$/)
    assert.deepEqual(await state(), { status })
    assert.equal((await guest.order()).status, ordered)
  }
})

test('PayPal’s money comes once the shopper has approved', async () => {
  const guest = await shop('paypal')
  const { call, checkoutId } = guest
  await guest.deliver()
  const urls = { returnUrl: 'http://shop.test/returnUrl', cancelUrl: 'http://shop.test/cancelUrl' }
  const { approvalUrl } = (await call('POST', 'paypal/orders/create', { checkoutId, ...urls })).json<{
    approvalUrl: string
  }>()
  const { pathname, search, searchParams } = new URL(approvalUrl)
  assert.match((await call('GET', pathname + search)).body, /to Tovenwick/)
  const capture = () => call('POST', 'paypal/orders/capture-payment', { checkoutId })
  // Money can't be captured while the shopper hasn't decided: the payment is still Challenged.
  assert.equal((await capture()).status, 422)
  const payload = { token: searchParams.get('token'), decision: 'approve' }
  // The decision alone doesn't pay. For PayPal, decide() marks the payment as authorised but
  // leaves the checkout unpaid, so the capture below has to come before the order.
  const back = await app.inject({ method: 'POST', url: pathname, payload })
  assert.ok(String(back.headers.location).startsWith(`${urls.returnUrl}?`))
  assert.equal((await capture()).status, 204)
  assert.equal((await guest.order()).status, 201)
})

test('refuses a bad card, a changed price and goods that have gone', async () => {
  const guest = await shop('refusals')
  await guest.deliver()
  assert.equal((await guest.pay('4000000000000002')).status, 422)
  // By the Luhn rule the digits of the good card sum to 30, and the last digit here makes it 31. A
  // number that can't exist gives 400, while the real-looking card above is refused with 422.
  assert.equal((await guest.pay('4111111111111112')).status, 400)
  assert.equal((await guest.pay(goodCard, { totalAmount: 0.01 })).status, 422)
  assert.equal((await guest.pay(goodCard, { ddcData: { ddcSessionId: 'made up' } })).status, 400)
  // Comes last, because every payment after it fails for want of stock. The header has to name the
  // same session as shop() above, or another shopper's stock would change.
  await app.inject({
    method: 'PATCH',
    url: '/sandbox/state/stock',
    headers: { 'x-sandbox-session': 'refusals' },
    payload: { [food.productId]: { delivery: 0 } },
  })
  const { status, body } = await guest.pay(goodCard)
  // The body is a JSON string with its quotes, not an object with an error code, so it is parsed
  // before it is compared.
  assert.deepEqual([status, JSON.parse(body)], [422, 'ItemsUnavailable'])
})

test('a customer’s checkout is theirs alone, and their card’s number is kept nowhere', async () => {
  const customer = await shop('private', hannah)
  // Same session and right checkout id, but no token: that is enough for a guest's checkout and
  // not for this one.
  const asGuest = await app.inject({
    url: `/api/v1/${customer.at}`,
    headers: { 'ocp-apim-subscription-key': 'any', 'x-sandbox-session': 'private' },
  })
  assert.equal(asGuest.statusCode, 401)
  await customer.deliver()
  assert.equal((await customer.pay('5555555555554444', { saveCardDetails: true })).status, 200)
  const cards = (await customer.call('GET', 'customers/me/payment-cards')).json<PaymentCard[]>()
  // A newly saved card is expected at the end of the list.
  assert.equal(cards.at(-1)?.endOfCardNumber, '4444')
  // The server runs in this process, so its session can be opened directly and everything it has
  // kept searched as one text.
  const { state, requests } = openSession('private')
  const kept = JSON.stringify([[...state], requests])
  // Shows that the payment request really was recorded. Without this the next check would also
  // pass on an empty log. The good card is looked for too, because deviceData() sent it in a
  // query.
  assert.ok(kept.includes('ddcData'))
  assert.ok(!kept.includes('5555555555554444') && !kept.includes(goodCard))
})

test('finds the homes of a postcode', async () => {
  const { call } = await shop('lookup')
  // The postcode is sent without its space and comes back with it, as "SK4 4HY".
  const found = await call('GET', 'addresses?postcode=SK44HY')
  const { addresses } = found.json<{ addresses: { addressId: string; displayAddress: string }[] }>()
  assert.ok(addresses.length > 5)
  const one = (await call('GET', `addresses/${addresses[0]?.addressId}`)).json<typeof home>()
  assert.deepEqual([one.city, one.postcode], ['Stockport', 'SK4 4HY'])
  // A postcode without homes is an empty list, not a 404.
  assert.deepEqual((await call('GET', 'addresses?postcode=XX11XX')).json(), { addresses: [] })
})
