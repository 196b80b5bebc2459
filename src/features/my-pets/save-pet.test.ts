/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import { setCustomerId } from '@/features/customer/customer-slice'

import { DOG_TYPE_ID } from './pet-types'
import { savePet } from './save-pet'

jest.mock('@/telemetry/telemetry')

const age = { dateOfBirth: '2020-01-01', displayAge: '6 years' }

test.each([
  ['a dog', DOG_TYPE_ID, ['PATCH registrations/pets/rex/weight', 'PATCH customers/me/pets/rex']],
  ['a rabbit', 'rabbit', ['PATCH customers/me/pets/rex']],
])('%s that is said to weigh more', async (_, typeId, requests) => {
  const done = { status: 204 }
  const sent = answerWith({
    'PATCH registrations/pets/rex/weight': done,
    'PATCH customers/me/pets/rex': done,
  })
  const { dispatch } = testStore()
  dispatch(setCustomerId('anna'))
  const pet = { globalPetId: 'rex', name: 'Rex', typeId, rescuedOrRehomed: false, ...age }
  expect(await dispatch(savePet(pet, { name: 'Rex', typeId, weight: '5' }, false))).toBe('saved')
  expect(sent.map(({ line }) => line)).toEqual(requests)
})
