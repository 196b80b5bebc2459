/** @jest-environment node */
import { answerWith, type Reply } from '@/api/fake-server'
import { setAuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'

import { addressesApi } from './addresses-api'
import { setCustomerId } from './customer-slice'
import { paymentCardsApi } from './payment-cards-api'
import { petsApi } from './pets-api'

jest.mock('@/telemetry/telemetry')

const { addDeliveryAddress, addBillingAddress } = addressesApi.endpoints
const lines = { line1: '1 High Street', line2: '', city: 'York', postcode: 'yo1 7hh' }
const storedLines = { line1: '1 High Street', city: 'York', postcode: 'YO1 7HH', isPrimary: false }
const card = { nameOnCard: 'Hannah', expiryDate: '1234', billingAddressId: 'home', isPrimary: false }
const storedCard = { ...card, cardId: 'new', endOfCardNumber: '1111', expiryDate: '12/34' }
const pet = { name: 'Moss', typeId: 'dog', breedId: 'collie' }
const petDetails = { dateOfBirth: '2020-01-01', neutered: 'Unknown', sex: 'Unknown', temperamentId: 'any' }

const storeOfCustomer = () => {
  const store = testStore()
  store.dispatch(setCustomerId('7'))
  store.dispatch(setAuthResult({ accessToken: 'token', account: { identifier: 'policy', claims: {} } }))
  return store
}

const lost: Reply = { status: 502, body: {} }

test.each([
  [
    'delivery address',
    ['PUT customers/me/delivery-addresses', 'GET customers/me'],
    () => addDeliveryAddress.initiate(lines),
    (known: string[]) => ({ deliveryAddresses: known.map((id) => ({ ...storedLines, id })) }),
    { id: 'new' },
  ],
  [
    'billing address',
    ['PUT customers/me/billing-addresses', 'GET customers/me'],
    () => addBillingAddress.initiate(lines),
    (known: string[]) => ({ billingAddresses: known.map((id) => ({ ...storedLines, id })) }),
    { id: 'new' },
  ],
  [
    'card',
    ['POST customers/me/payment-cards', 'GET customers/me/payment-cards'],
    () => paymentCardsApi.endpoints.postPaymentCard.initiate({ ...card, cardNumber: '4111111111111111' }),
    (known: string[]) => known.map((cardId) => ({ ...storedCard, cardId })),
    { cardId: 'new' },
  ],
  [
    'pet',
    ['POST customers/me/pets', 'GET customers/me/pets'],
    () => petsApi.endpoints.registerPet.initiate({ ...pet, ...petDetails }),
    (known: string[]) => ({ pets: known.map((globalPetId) => ({ ...pet, globalPetId })) }),
    { globalPetId: 'new' },
  ],
])('a %s whose answer gets lost is stored once', async (_, [add = '', read = ''], initiate, list, found) => {
  const sent = answerWith({
    [add]: [lost, { status: 500, body: {} }],
    [read]: [lost, { body: list(['new']) }, { body: list([]) }, { body: list([]) }],
  })
  const { dispatch } = storeOfCustomer()
  const attempt = async () => dispatch(initiate() as ReturnType<typeof addDeliveryAddress.initiate>)
  const additions = () => sent.filter(({ line }) => line === add).length

  // The list can't be read either, so the next attempt looks there first.
  expect((await attempt()).error).toMatchObject({ status: 502 })
  expect((await attempt()).data).toMatchObject(found)
  expect(additions()).toBe(1)
  // What isn't there any more is sent again, and a failure stays one.
  expect((await attempt()).error).toMatchObject({ status: 500 })
  expect(additions()).toBe(2)
})

test('a removal whose answer gets lost is a success when the thing is gone', async () => {
  const path = 'customers/me/pets'
  answerWith({
    [`DELETE ${path}/moss`]: lost,
    [`GET ${path}`]: [{ body: { pets: [{ globalPetId: 'moss' }] } }, { body: { pets: [] } }],
  })
  const { dispatch } = storeOfCustomer()
  const remove = async () => dispatch(petsApi.endpoints.removePet.initiate('moss'))
  expect((await remove()).error).toMatchObject({ status: 502 })
  expect((await remove()).data).toEqual({ isSuccess: true })
})
