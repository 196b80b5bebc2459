/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { logOut, setAuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import { setContactDetails } from '@/features/checkout/checkout-slice'
import { petsApi } from '@/features/my-pets/pets-api'

import { addressesApi } from './addresses-api'
import { customerApi } from './customer-api'
import { setCustomerId } from './customer-slice'
import { personalDetailsApi } from './personal-details-api'
import { preferencesApi } from './preferences-api'

jest.mock('@/telemetry/telemetry')

test('what a guest has entered stays for them, and isn’t the next guest’s', async () => {
  answerWith({
    'POST customers': ['anna', 'anna', 'ben'].map((id) => ({
      status: 201,
      location: `/api/v1/customers/${id}`,
    })),
    'GET customers/me/vip-account/barcode?width=400': { body: { content: 'bars' } },
  })
  const { dispatch, getState } = testStore()
  const goOnAs = (emailAddress: string) =>
    dispatch(customerApi.endpoints.createCustomer.initiate({ emailAddress }))
  const details = { firstName: 'Anna', lastName: 'Lee', phoneNumber: '07700900123' }

  await goOnAs('anna@example.com')
  dispatch(setContactDetails(details))
  await dispatch(customerApi.endpoints.getVipBarcode.initiate({ width: 400 }))
  await goOnAs('anna@example.com')
  expect(getState()).toMatchObject({
    checkout: { contactDetails: details },
    customer: { vipBarcode: { content: 'bars' } },
  })

  await goOnAs('ben@example.com')
  expect(getState().checkout.contactDetails).toBeUndefined()
  expect(getState().customer).toMatchObject({ customerId: 'ben', vipBarcode: null })
})

test('the barcode and the wallet’s pass go with the club card that they are of', async () => {
  const record = (vipNumber: string) => ({ body: { vipNumber } })
  answerWith({
    'GET customers/me': [record('1'), record('1'), record('2')],
    'GET customers/me/vip-account/barcode?width=400': { body: { content: 'bars' } },
  })
  const { dispatch, getState } = testStore()
  dispatch(setCustomerId('anna'))
  const { getCustomer, getVipBarcode } = customerApi.endpoints
  const read = () => dispatch(getCustomer.initiate('anna', { forceRefetch: true }))
  const readBarcode = () =>
    dispatch(getVipBarcode.initiate({ vipNumber: '1', width: 400 }, { forceRefetch: true }))

  await read()
  await readBarcode()
  await read()
  expect(getState().customer.vipBarcode).toEqual({ content: 'bars' })
  // Another tab has linked another card.
  await read()
  expect(getState().customer.vipBarcode).toBeNull()
  await readBarcode()
  expect(getState().customer.vipBarcode).toBeNull()
})

test('what the server has taken is held here at once, though it can’t be read anew', async () => {
  const home = { id: 'home', line1: '1 Old Street', city: 'York', postcode: 'YO1 7HH', isPrimary: false }
  const phones = [{ number: '07700900001', isPrimary: true }]
  const moss = { globalPetId: 'moss', name: 'Moss', weight: { grams: 9000 } }
  const done = { status: 204 }
  answerWith({
    'GET customers/me': [{ body: { phones, deliveryAddresses: [home, { id: 'work', isPrimary: true }] } }],
    'GET registrations/pets': [
      { body: { pets: [moss] } },
      ...Array.from({ length: 9 }, () => ({ status: 500 })),
    ],
    'PATCH customers/me/delivery-addresses/home': done,
    'PUT customers/me/personal-details': done,
    'PATCH customers/me/pets/moss': done,
    'PATCH registrations/pets/moss/weight': done,
  })
  const { dispatch, getState } = testStore()
  dispatch(setCustomerId('anna'))
  const { getCustomer } = customerApi.endpoints
  const { getPets, editPet, updatePetWeight } = petsApi.endpoints
  await dispatch(getCustomer.initiate('anna'))
  await dispatch(getPets.initiate('anna'))

  const { editDeliveryAddress } = addressesApi.endpoints
  const updatedAddress = { line1: '2 New Street', isPrimary: true }
  await dispatch(editDeliveryAddress.initiate({ addressId: 'home', updatedAddress }))
  const name = { firstName: 'Anna', lastName: 'Lee' }
  const phoneNumber = '07700900002'
  await dispatch(personalDetailsApi.endpoints.savePersonalDetails.initiate({ ...name, phoneNumber }))
  await dispatch(editPet.initiate({ globalPetId: 'moss', name: 'Mossy', microchip: null }))
  await dispatch(updatePetWeight.initiate({ globalPetId: 'moss', grams: 9500 }))

  expect(getCustomer.select('anna')(getState()).data).toEqual({
    ...name,
    phones: [{ number: phoneNumber, isPrimary: true }],
    deliveryAddresses: [
      { ...home, ...updatedAddress },
      { id: 'work', isPrimary: false },
    ],
    billingAddresses: [],
    pets: [],
  })
  expect(getPets.select('anna')(getState()).data).toEqual([
    { globalPetId: 'moss', name: 'Mossy', microchip: '', weight: { grams: 9500 } },
  ])
})

test('an answer that comes after its customer has left is a failure, so that no next step is the next one’s', async () => {
  const { dispatch } = testStore()
  const signIn = (id: string) => {
    dispatch(setCustomerId(id))
    dispatch(setAuthResult({ accessToken: id, account: { identifier: 'policy', claims: {} } }))
  }
  signIn('hannah')
  let answer = (_: Response) => {}
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => new Promise((resolve) => (answer = resolve)))
  const { updatePreferredPetCareCentre } = preferencesApi.endpoints
  const saving = dispatch(updatePreferredPetCareCentre.initiate({ petCareCentreId: 'york' }))
  while (!fetched.mock.calls.length) await Promise.resolve()
  dispatch(logOut())
  signIn('priya')
  answer(new Response(null, { status: 204 }))
  expect((await saving).error).toBeDefined()
})
