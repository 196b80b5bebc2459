/** @jest-environment node */
import type { PlanItemUpdate } from '@/api/contract/subscriptions'
import { answerWith, type Reply } from '@/api/fake-server'
import { isOutcomeUnknown } from '@/api/lost-answers'
import { setAuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import { paymentCardsApi } from '@/features/checkout/payment-cards-api'
import { planPaymentApi } from '@/features/checkout/plan-payment-api'
import { petsApi } from '@/features/my-pets/pets-api'
import { subscriptionsApi } from '@/features/subscriptions/subscriptions-api'

import { addressesApi } from './addresses-api'
import { setCustomerId } from './customer-slice'

jest.mock('@/telemetry/telemetry')

const { addDeliveryAddress, addBillingAddress } = addressesApi.endpoints
const lines = { line1: '1 High Street', line2: '', city: 'York', postcode: 'yo1 7hh' }
const storedLines = { line1: '1 High Street', city: 'York', postcode: 'YO1 7HH', isPrimary: false }
const card = { nameOnCard: 'Hannah', expiryDate: '1234', billingAddressId: 'home', isPrimary: false }
const storedCard = { ...card, cardId: 'new', endOfCardNumber: '1111', expiryDate: '12/34' }
const cardNumber = '4111111111111111'
const pet = { name: 'Moss', typeId: 'dog', breedId: 'collie' }
const petDetails = { dateOfBirth: '2020-01-01', neutered: 'Unknown', sex: 'Unknown', temperamentId: 'any' }

const storeOfCustomer = () => {
  const store = testStore()
  store.dispatch(setCustomerId('7'))
  store.dispatch(setAuthResult({ accessToken: 'token', account: { identifier: 'policy', claims: {} } }))
  return store
}

const lost: Reply = { status: 502, body: {} }
const failed: Reply = { status: 500, body: {} }
const refused: Reply = { status: 422, body: {} }
const unread: Reply = { status: 200, body: 'Done' }

const additions = {
  'delivery address': [
    ['PUT customers/me/delivery-addresses', 'GET customers/me'],
    () => addDeliveryAddress.initiate(lines),
    (ids: string[]) => ({ deliveryAddresses: ids.map((id) => ({ ...storedLines, id })) }),
    { id: 'new' },
  ],
  'billing address': [
    ['PUT customers/me/billing-addresses', 'GET customers/me'],
    () => addBillingAddress.initiate(lines),
    (ids: string[]) => ({ billingAddresses: ids.map((id) => ({ ...storedLines, id })) }),
    { id: 'new' },
  ],
  card: [
    ['POST customers/me/payment-cards', 'GET customers/me/payment-cards'],
    () => paymentCardsApi.endpoints.postPaymentCard.initiate({ ...card, cardNumber }),
    (ids: string[]) => ids.map((cardId) => ({ ...storedCard, cardId })),
    { cardId: 'new' },
  ],
  'plan’s card': [
    ['POST customers/me/payment-cards', 'GET subscription/plan/details'],
    () => paymentCardsApi.endpoints.postPaymentCard.initiate({ ...card, cardNumber, subscriptionId: 'plan' }),
    (ids: string[]) => ({
      paymentCardDetails: { ...storedCard, expiryDate: '12/2034', paymentCardId: ids.at(-1) },
    }),
    { cardId: 'new' },
  ],
  pet: [
    ['POST customers/me/pets', 'GET customers/me/pets'],
    () => petsApi.endpoints.registerPet.initiate({ ...pet, ...petDetails }),
    (ids: string[]) => ({ pets: ids.map((globalPetId) => ({ ...pet, globalPetId })) }),
    { globalPetId: 'new' },
  ],
} as const

describe.each(Object.entries(additions))('a %s', (_, [[add, read], initiate, list, found]) => {
  const [before, after] = [{ body: list(['old']) }, { body: list(['old', 'new']) }]

  test.each([
    ['made, its answer lost', [lost], [before, after], ['done'], 1],
    ['refused though there is one like it', [refused], [before], ['refused'], 1],
    [
      'failed though there is one like it',
      [failed, failed],
      [before, before, before, before],
      ['refused', 'refused'],
      2,
    ],
    ['lost, then found', [lost], [before, lost, after], ['unknown', 'done'], 1],
    ['lost, arriving late', [lost], [before, before, after], ['unknown', 'done'], 1],
    [
      'lost, not to be read, then not there',
      [lost, refused],
      [before, lost, lost, before],
      ['unknown', 'unknown', 'refused'],
      2,
    ],
    ['found, then wanted once more', [lost, refused], [before, after, after], ['done', 'refused'], 2],
    ['made, which is told in words that can’t be read', [unread], [before, after], ['done'], 1],
    ['sent though the list is refused', [refused], [refused], ['refused'], 1],
    ['not sent, as nobody is there', [], [lost], ['refused'], 0],
  ])('%s', async (_name, changes, readings, outcomes, sentTimes) => {
    const sent = answerWith({ [add]: [...changes], [read]: [...readings] })
    const { dispatch } = storeOfCustomer()
    for (const outcome of outcomes) {
      const { data, error } = await dispatch(initiate() as ReturnType<typeof addDeliveryAddress.initiate>)
      if (outcome === 'done') expect(data).toMatchObject(found)
      else expect([data, isOutcomeUnknown(error)]).toEqual([undefined, outcome === 'unknown'])
    }
    expect(sent.filter(({ line }) => line === add)).toHaveLength(sentTimes)
  })
})

test('a removal is done when the thing is gone, whoever says so', async () => {
  const path = 'customers/me/pets'
  const there = { body: { pets: [{ globalPetId: 'moss' }] } }
  answerWith({
    [`DELETE ${path}/moss`]: [lost, lost, { status: 404, body: {} }],
    [`GET ${path}`]: [there, { body: { pets: [] } }],
  })
  const { dispatch } = storeOfCustomer()
  const remove = async () => dispatch(petsApi.endpoints.removePet.initiate('moss'))
  expect(isOutcomeUnknown((await remove()).error)).toBe(true)
  expect((await remove()).data).toEqual({ isSuccess: true })
  expect((await remove()).data).toEqual({ isSuccess: true })
})

const line = { subscriptionItemId: 'food', quantity: 2, frequency: 4 }
const plan = { active: true, deliveryMethod: 'HomeDelivery', paymentProvider: 'Card' }
const wholeLine = { ...line, productName: 'Food', frequencyType: 'Weeks', standardPrice: '3.00' }
const { endpoints } = subscriptionsApi
const ofPlan = { subscriptionId: 'plan' }

const details = 'GET subscription/plan/details'
const pets = 'GET customers/me/pets'
const ofMoss = { globalPetId: 'moss' }
const withMoss = (more: object) => ({ pets: [{ ...ofMoss, ...more }] })

test.each<[string, string, () => object, read: string, before: object, after: object]>([
  [
    'plan’s line',
    'PATCH subscription/plan',
    () => endpoints.updateSubscription.initiate({ ...ofPlan, items: [line as PlanItemUpdate] }),
    details,
    { ...plan, items: [{ ...wholeLine, quantity: 1 }] },
    { ...plan, items: [wholeLine] },
  ],
  [
    'plan without a line',
    'POST subscriptions/plan/remove-item',
    () => endpoints.removeSubscriptionItem.initiate({ ...ofPlan, subscriptionItemId: 'food' }),
    details,
    { ...plan, items: [wholeLine] },
    { ...plan, items: [] },
  ],
  [
    'cancelled plan',
    'PATCH subscriptions/plan/deactivate',
    () => endpoints.deactivateSubscription.initiate(ofPlan),
    details,
    plan,
    { ...plan, active: false },
  ],
  [
    'plan’s delivery',
    'PATCH subscription/plan/delivery-details',
    () =>
      endpoints.updateDeliveryDetails.initiate({
        ...ofPlan,
        deliveryMethod: 'ClickAndCollect',
        locationId: 'york',
        deliveryAddressId: 'york',
      }),
    details,
    plan,
    { ...plan, deliveryMethod: 'ClickAndCollect', storeDetails: { locationId: 'york' } },
  ],
  [
    'pet',
    'PATCH customers/me/pets/moss',
    () => petsApi.endpoints.editPet.initiate({ ...ofMoss, name: 'Mossy', microchip: '' }),
    pets,
    withMoss({ name: 'Moss' }),
    withMoss({ name: 'Mossy' }),
  ],
  [
    'pet’s weight',
    'PATCH customers/me/pets/moss/weight',
    () => petsApi.endpoints.updatePetWeight.initiate({ ...ofMoss, grams: 900 }),
    pets,
    withMoss({ weight: { grams: 800 } }),
    withMoss({ weight: { grams: 900 } }),
  ],
  [
    'address',
    'PATCH customers/me/delivery-addresses/home',
    () => addressesApi.endpoints.editDeliveryAddress.initiate({ addressId: 'home', updatedAddress: lines }),
    'GET customers/me',
    { deliveryAddresses: [{ id: 'home' }, { ...storedLines, id: 'other' }] },
    { deliveryAddresses: [{ ...storedLines, firstName: 'Hannah', id: 'home' }] },
  ],
])('a %s counts as changed once the retailer shows it', async (_, change, initiate, read, before, after) => {
  const attempt = async (now: object) => {
    answerWith({ [change]: lost, [read]: { body: now } })
    const action = initiate() as ReturnType<typeof endpoints.deactivateSubscription.initiate>
    return (await storeOfCustomer().dispatch(action)).error
  }
  expect(await attempt(before)).toBeDefined()
  expect(await attempt(after)).toBeUndefined()
})

test.each([
  ['counts once the plan shows it', 'Card', true],
  ['can’t be told from the former one', 'PayPal', false],
])('a plan’s PayPal account %s', async (_, former, isProved) => {
  answerWith({
    'POST subscription/plan/capture-billing-agreement': lost,
    'GET subscription/plan/details': [former, 'PayPal'].map((paymentProvider) => ({
      body: { ...plan, paymentProvider },
    })),
  })
  const action = planPaymentApi.endpoints.captureSubscriptionBillingAgreement.initiate({
    ...ofPlan,
    tokenId: 'token',
  })
  expect((await storeOfCustomer().dispatch(action)).error === undefined).toBe(isProved)
})

test('an address that is asked for again while it is being saved is saved once', async () => {
  const sent = answerWith({
    'GET customers/me': { body: { deliveryAddresses: [] } },
    'PUT customers/me/delivery-addresses': { body: { id: 'new' } },
  })
  const { dispatch } = storeOfCustomer()
  const saves = [lines, lines, { ...lines, isPrimary: true }].map((address) =>
    dispatch(addDeliveryAddress.initiate(address)),
  )
  for (const { error } of await Promise.all(saves)) expect(error).toBeUndefined()
  expect(sent.filter(({ line }) => line.startsWith('PUT'))).toHaveLength(2)
})
