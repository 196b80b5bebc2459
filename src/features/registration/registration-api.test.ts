import { store } from '@/app/store'

import { registrationApi } from './registration-api'

const { createRegistrationFlow, createEcommCustomer } = registrationApi.endpoints
const answer = (response: Response) => {
  globalThis.fetch = jest.fn().mockResolvedValue(response)
}

const create = () =>
  store.dispatch(createRegistrationFlow.initiate({ registrationFlowName: 'EnhancedEcommRegistrationFlow' }))

test('a flow is created by status 201 alone, and its id is kept whenever there is one', async () => {
  answer(Response.json({ id: 'first' }, { status: 201 }))
  expect((await create()).data).toEqual({ isSuccess: true })
  answer(Response.json({}, { status: 201 }))
  expect((await create()).data).toEqual({ isSuccess: true })
  expect(store.getState().registration.registrationFlowId).toBe('first')
  answer(Response.json({ id: 'second' }, { status: 200 }))
  expect((await create()).error).toMatchObject({ status: 200 })
  expect(store.getState().registration.registrationFlowId).toBe('second')
})

test('the new customer is known by the last part of the address that the server gives', async () => {
  const signUp = () => store.dispatch(createEcommCustomer.initiate({ email: 'a@example.com' } as never))
  answer(new Response('', { status: 201, headers: { location: '/api/v1/customers/hannah' } }))
  expect((await signUp()).data).toEqual({ isSuccess: true })
  answer(new Response('', { status: 201 }))
  expect((await signUp()).error).toMatchObject({ status: 201 })
  answer(new Response('There is one', { status: 409 }))
  expect((await signUp()).error).toEqual({ status: 409, data: 'There is one' })
  expect(store.getState().customer.customerId).toBe('hannah')
})
