/** @jest-environment node */
import { answerWith } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import { setCustomerId } from '@/features/customer/customer-slice'

import { savedPetValues, type PetFormValues } from './pet-form-values'
import { DOG_TYPE_ID } from './pet-types'
import { savePet } from './save-pet'

jest.mock('@/telemetry/telemetry')

const age = { dateOfBirth: '2020-01-01', displayAge: '6 years' }

const pet = { globalPetId: 'rex', name: 'Rex', typeId: DOG_TYPE_ID, rescuedOrRehomed: false, ...age }
const done = { status: 204 }

const save = (stored: typeof pet, values: PetFormValues) => {
  const sent = answerWith({
    'GET registrations/pets': { body: { pets: [stored] } },
    'PATCH registrations/pets/rex/weight': done,
    'PATCH customers/me/pets/rex': done,
  })
  const { dispatch } = testStore()
  dispatch(setCustomerId('anna'))
  const result = dispatch(savePet({ ...pet, typeId: stored.typeId }, values, false))
  return result.then((outcome) => ({ outcome, sent: sent.filter(({ line }) => line.startsWith('PATCH')) }))
}

test.each([
  ['a dog', DOG_TYPE_ID, ['PATCH registrations/pets/rex/weight', 'PATCH customers/me/pets/rex']],
  ['a rabbit', 'rabbit', ['PATCH customers/me/pets/rex']],
])('%s that is said to weigh more', async (_, typeId, requests) => {
  const { outcome, sent } = await save({ ...pet, typeId }, { name: 'Rex', typeId, weight: '5' })
  expect(outcome).toBe('saved')
  expect(sent.map(({ line }) => line)).toEqual(requests)
})

test('what was not touched stays as another tab has saved it meanwhile', async () => {
  const values = { ...savedPetValues(pet), dateOfBirth: '2021-02-03' }
  const { sent } = await save({ ...pet, name: 'Max' }, values)
  expect(sent.map(({ body }) => body)).toMatchObject([{ name: 'Max', dateOfBirth: '2021-02-03' }])
})
