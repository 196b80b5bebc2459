/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { logOut, setAuthResult } from '@/api/sign-in/auth-slice'
import { testStore } from '@/api/test-store'
import { setContactDetails } from '@/features/checkout/checkout-slice'

import { customerApi } from './customer-api'
import { setCustomerId } from './customer-slice'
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
