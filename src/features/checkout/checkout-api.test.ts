/** @jest-environment node */
import { answerWith, type Reply } from '@/api/fake-server'
import { logOut, shopperChanged } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import { addressLookupApi } from '@/features/customer/address-lookup-api'
import { setCustomerId } from '@/features/customer/customer-slice'
import { setClickAndCollectSelectedStore, setDeliveryMethod } from '@/store/choose-delivery'
import { completeOrder } from '@/store/complete-order'

import { checkoutApi } from './checkout-api'
import {
  completeClickAndCollect,
  completeHomeDelivery,
  initialState,
  setCheckoutBasketId,
  setCheckoutId,
  setDeliveryAddress,
  setIsFuturePrimary,
  setSavedPaymentCardId,
  setSecurityCode,
} from './checkout-slice'
import { paymentApi } from './payment-api'

jest.mock('@/telemetry/telemetry')

const setUp = (replies: Record<string, Reply> = {}, checkoutId = 'c1') => {
  const sent = answerWith(replies)
  const store = testStore()
  if (checkoutId) store.dispatch(setCheckoutId(checkoutId))
  return { store, sent, lines: () => sent.map(({ line }) => line) }
}

const { endpoints } = checkoutApi
const payments = paymentApi.endpoints
const address = { line1: '3 Mill Lane', city: 'Leeds', postcode: 'LS1 4AP' }
const store = {
  locationId: 's1',
  name: 'Leeds',
  locationSlug: 'leeds',
  milesFromSearchPoint: '1 miles',
  address,
  geolocation: { latitude: 53.8, longitude: -1.5 },
  availableServices: ['Retail'],
  isVets24Hr: false,
  retailCollectByCar: false,
}
const unknown = { status: 400, data: 'No checkoutId was found' }

test('a new checkout is known by its address', async () => {
  const { store: shop, sent } = setUp(
    { 'POST checkout': { status: 201, location: '/api/v1/checkout/c9' } },
    '',
  )
  shop.dispatch(setCustomerId('anna'))
  expect(await shop.dispatch(endpoints.createCheckout.initiate())).toMatchObject({
    data: { isSuccess: true },
  })
  expect(sent[0]?.body).toEqual({ basketId: null, globalCustomerId: 'anna' })
  expect(shop.getState().checkout.checkoutId).toBe('c9')
})

test('without a checkout nothing is sent and nothing changes', async () => {
  const { store: shop, sent } = setUp({}, '')
  const results = [
    await shop.dispatch(endpoints.saveDeliveryMethod.initiate('HomeDelivery')),
    await shop.dispatch(endpoints.saveDeliveryDate.initiate({ deliveryDate: '', deliveryType: '' })),
    await shop.dispatch(endpoints.patchSelectedStore.initiate(store)),
    await shop.dispatch(payments.postPaypalOrder.initiate({})),
    await shop.dispatch(payments.postPaypalCapturePayment.initiate({ checkoutId: null })),
    await shop.dispatch(payments.postCreateOrder.initiate()),
  ]
  expect(results.map(({ error }) => error)).toEqual(results.map(() => unknown))
  expect(sent).toEqual([])
  expect(shop.getState().checkout).toEqual(initialState)
})

test('the chosen method and store stay chosen when the server fails', async () => {
  const { store: shop } = setUp()
  const method = await shop.dispatch(endpoints.saveDeliveryMethod.initiate('HomeDelivery'))
  const chosen = await shop.dispatch(endpoints.patchSelectedStore.initiate(store))
  expect([method.error, chosen.error]).toMatchObject([{ status: 404 }, { status: 404 }])
  expect(shop.getState().checkout).toMatchObject({
    deliveryMethod: 'HomeDelivery',
    clickAndCollectSelectedStore: store,
  })
})

test('only the agreed status is a success', async () => {
  const { store: shop, lines } = setUp({
    'GET checkout/c1/home-delivery-options?postcode=LS14AP': { status: 204 },
    'PATCH checkout/c1/delivery-date': { status: 200, body: {} },
    'POST paypal/orders/capture-payment': { status: 200, body: {} },
    'POST paypal/orders/create': { status: 200, body: null },
    'POST orders': { status: 200, location: '/api/v1/orders/77' },
  })
  const results = [
    await shop.dispatch(endpoints.getHomeDeliveryOptions.initiate({ checkoutId: 'c1', postcode: 'LS14AP' })),
    await shop.dispatch(endpoints.saveDeliveryDate.initiate({ deliveryDate: 'x', deliveryType: 'NextDay' })),
    await shop.dispatch(payments.postPaypalCapturePayment.initiate({ checkoutId: 'c1' })),
    await shop.dispatch(payments.postPaypalOrder.initiate({})),
    await shop.dispatch(payments.postCreateOrder.initiate()),
  ]
  for (const { error, data } of results) expect([Boolean(error), data]).toEqual([true, undefined])
  expect(lines()[2]).toBe('GET checkout/c1')
  expect(shop.getState().checkout.orderId).toBe('77')
})

test('reads addresses by postcode in capitals, and a checkout with its subtotal', async () => {
  const { store: shop } = setUp({
    'GET addresses?postcode=LS1+4AP': {
      body: { addresses: [{ addressId: 'a', displayAddress: '3 Mill Lane' }] },
    },
    'GET checkout/c1': { body: { totalPrice: 12, totalItemPrice: 10, deliveryPrice: 2, other: 1 } },
  })
  const found = await shop.dispatch(addressLookupApi.endpoints.getAddresses.initiate('ls1 4ap'))
  expect(found.data).toEqual([{ label: '3 Mill Lane', id: 'a' }])
  const checkout = await shop.dispatch(endpoints.getCheckout.initiate('c1'))
  expect(checkout.data).toEqual({ totalPrice: 12, subtotalPrice: 10, deliveryPrice: 2 })
})

test('what only tells what to fetch again isn’t sent with a saved card', async () => {
  const { store: shop, sent } = setUp()
  const body = {
    checkoutId: 'c1',
    cvv: '123',
    paymentMethodId: 'visa',
    totalAmount: 12,
    ddcData: { ddcSessionId: 'd' },
  }
  await shop.dispatch(payments.postSavedPayment.initiate({ ...body, addedNewBillingAddressToCard: true }))
  expect(sent[0]?.body).toEqual(body)
})

test('a security code belongs to its card', () => {
  const { store: shop } = setUp()
  const details = () => shop.getState().checkout.savedPaymentDetails
  shop.dispatch(setSavedPaymentCardId('visa'))
  shop.dispatch(setSecurityCode('123'))
  shop.dispatch(setIsFuturePrimary(true))
  shop.dispatch(setSavedPaymentCardId('visa'))
  expect(details()).toEqual({ cardId: 'visa', securityCode: '123', isFuturePrimary: true })
  shop.dispatch(setSavedPaymentCardId('amex'))
  expect(details()).toEqual({ cardId: 'amex', securityCode: '', isFuturePrimary: false })
})

test('each way of delivery forgets the other’s choices, and a finished order or a sign-out all', () => {
  const { store: shop } = setUp()
  shop.dispatch(setDeliveryAddress(address))
  shop.dispatch(setClickAndCollectSelectedStore(store))
  shop.dispatch(completeHomeDelivery())
  expect(shop.getState().checkout).toMatchObject({ deliveryAddress: address, checkoutProcessStep: 2 })
  expect(shop.getState().checkout.clickAndCollectSelectedStore).toBeUndefined()
  shop.dispatch(setClickAndCollectSelectedStore(store))
  shop.dispatch(completeClickAndCollect())
  expect(shop.getState().checkout).toMatchObject({
    deliveryAddress: initialState.deliveryAddress,
    clickAndCollectSelectedStore: store,
  })
  for (const end of [completeOrder, logOut]) {
    shop.dispatch(setCheckoutId('c2'))
    shop.dispatch(end())
    expect(shop.getState().checkout).toEqual(initialState)
  }
})

test('a sign-in leaves what was chosen in the basket, and ends a checkout', () => {
  const { store: shop } = setUp({}, '')
  shop.dispatch(setClickAndCollectSelectedStore(store))
  shop.dispatch(setDeliveryMethod('HomeDelivery'))
  shop.dispatch(shopperChanged())
  const chosen = { deliveryMethod: 'HomeDelivery', clickAndCollectSelectedStore: store }
  expect(shop.getState().checkout).toEqual({ ...initialState, ...chosen })
  shop.dispatch(setCheckoutBasketId('b1'))
  shop.dispatch(shopperChanged())
  expect(shop.getState().checkout).toEqual(initialState)
})

test('another way of delivery chosen in the basket begins the delivery step anew', () => {
  const { store: shop } = setUp()
  shop.dispatch(completeClickAndCollect())
  shop.dispatch(setDeliveryMethod('ClickAndCollect'))
  expect(shop.getState().checkout.checkoutProcessStep).toBe(2)
  shop.dispatch(setDeliveryMethod('HomeDelivery'))
  expect(shop.getState().checkout.checkoutProcessStep).toBe(1)
})
