/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import { setContactDetails } from '@/features/checkout/checkout-slice'

import { customerApi } from './customer-api'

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
