import { store } from '@/app/store'
import { registrationApi } from '@/features/registration/registration-api'
import { formResolver } from '@/validation/schemas'

import { requestOf } from './use-signup'
import { createSignupRules, type SignupFormValues } from './use-signup-form'

const values: SignupFormValues = {
  firstName: 'Asha',
  lastName: 'Verity',
  mobileNumber: '07700900321',
  emailAddress: 'asha@example.com',
  line1: '6 Foxglove Close',
  city: 'Stockport',
  postcode: 'SK9 3RN',
  password: ' Marmalade2024 ',
  confirmPassword: ' Marmalade2024 ',
  vipNumber: '12',
  termsAndConditions: true,
  checkbox: false,
}

test('a card’s number counts only when it is linked', async () => {
  const check = async (hasVip: boolean, given: Partial<SignupFormValues>) => {
    const options = { fields: {}, shouldUseNativeValidation: false }
    const rules = formResolver(createSignupRules(hasVip))
    return (await rules({ ...values, ...given }, undefined, options)).errors
  }
  expect(await check(false, {})).toEqual({})
  expect(await check(true, {})).toMatchObject({ vipNumber: { message: /16 numbers/ } })
  expect(await check(true, { vipNumber: '6300111122223333' })).toEqual({})
  expect(requestOf(values, false)).not.toHaveProperty('vipNumber')
  expect(requestOf(values, true)).toMatchObject({ vipNumber: '12', password: ' Marmalade2024 ' })
})

test('a password never enters the store', async () => {
  globalThis.fetch = jest.fn().mockResolvedValue(new Response('', { status: 201 }))
  const { createEcommCustomer } = registrationApi.endpoints
  const sending = store.dispatch(createEcommCustomer.initiate(requestOf(values, false)))
  const during = JSON.stringify(store.getState())
  await sending
  const kept = during + JSON.stringify(store.getState())
  expect(kept).toContain('createEcommCustomer')
  expect(kept).not.toContain('Marmalade')
})
