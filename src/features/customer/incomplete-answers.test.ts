/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import { paymentCardsApi } from '@/features/checkout/payment-cards-api'
import { petsApi } from '@/features/my-pets/pets-api'
import { ordersApi } from '@/features/orders/orders-api'
import { productApi } from '@/features/product/product-api'
import { subscriptionsApi } from '@/features/subscriptions/subscriptions-api'

import { customerApi } from './customer-api'

jest.mock('@/telemetry/telemetry')

test('what can’t be shown without a missing field is left out, the rest stays', async () => {
  const line = { productName: 'Kibble', quantity: 2, frequency: 4, frequencyType: 'Weeks' }
  const order = { orderId: '1', totalPrice: 5, delivery: { method: 'HomeDelivery' } }
  answerWith({
    'GET orders/customers/me/history': {
      body: { orders: [{ ...order, tracking: { items: [{ id: 'parcel' }] } }, { orderId: '2' }] },
    },
    'GET subscription/p/details': {
      body: { items: [{ ...line, standardPrice: '9.00' }, line, { quantity: 1 }] },
    },
    'GET product/7': {
      body: {
        itemSelectors: [{ key: 'Size' }],
        guides: [{ type: 'Feeding Guide' }],
        offerTermsAndConditions: [{ header: 'Terms' }],
        products: [{ id: '71', prices: [{ purchaseType: 'OneTime' }] }],
      },
    },
  })
  const { dispatch } = testStore()
  const history = await dispatch(ordersApi.endpoints.getOrderHistory.initiate())
  const plan = await dispatch(subscriptionsApi.endpoints.getSubscriptionById.initiate('p'))
  const product = await dispatch(productApi.endpoints.getProductById.initiate('7'))
  expect(history.data?.orders).toEqual([{ ...order, orderItems: [], discounts: [], tracking: { items: [] } }])
  expect(plan.data?.items).toEqual([{ ...line, standardPrice: '9.00', subscriptionPrice: '9.00' }, line])
  expect(product.data).toMatchObject({
    baseProductId: '7',
    itemSelectors: [],
    guides: [],
    offerTermsAndConditions: [],
    products: [{ id: '71', prices: [] }],
  })
})

test.each([{ status: 404 }, { status: 204 }, { body: '' }])(
  '%j tells that there is none yet',
  async (reply) => {
    const paths = [
      'registrations/pets',
      'registrations/pets/rex/image',
      'customers/me/payment-cards',
      'customers/me/basket/latest',
      'orders/customers/me/history',
      'subscription/me',
      'subscription/me/pets',
    ]
    answerWith(Object.fromEntries(paths.map((path) => [`GET ${path}`, reply])))
    const { dispatch } = testStore()
    const answers = await Promise.all([
      dispatch(petsApi.endpoints.getPets.initiate('anna')),
      dispatch(petsApi.endpoints.getPetImage.initiate('rex')),
      dispatch(paymentCardsApi.endpoints.getPaymentCards.initiate('anna')),
      dispatch(customerApi.endpoints.getLatestBasket.initiate()),
      dispatch(ordersApi.endpoints.getOrderHistory.initiate()),
      dispatch(subscriptionsApi.endpoints.getSubscriptions.initiate('anna')),
      dispatch(subscriptionsApi.endpoints.getHealthPlanSubscriptions.initiate()),
    ])
    expect(answers.map(({ data }) => data)).toEqual([
      [],
      null,
      [],
      '',
      { orders: [] },
      { subscriptions: [] },
      { petSubscriptions: [] },
    ])
  },
)
