/** @jest-environment node */
import type { BasketLine } from '@/api/contract/basket'
import { answerWith, type Reply } from '@/api/fake-server'
import { testStore } from '@/api/test-store'
import type { AppDispatch } from '@/app/store'
import { setCustomerId } from '@/features/customer/customer-slice'
import { addToTemporaryPetIdArray } from '@/features/my-pets/guest-pets-slice'

import { setBasketId } from './basket-slice'
import { removeMatchedPlans } from './remove-matched-plans'

jest.mock('@/telemetry/telemetry')

const lineFor = (basketItemId: string, globalPetId: string) =>
  ({ basketItemId, productSubscriptionResponse: { subscriptionMetadata: { globalPetId } } }) as BasketLine

const items = [lineFor('1', 'rex'), lineFor('2', 'tom'), lineFor('3', 'rex')]
const removed: Reply = { body: { value: { count: 0 } } }
const replies = {
  'POST customers/me/duplicate-pets': { body: { matchingTemporaryPets: { rex: 'own' } } },
  'GET basket/b/summary': { body: { count: 3, items } },
  'DELETE basket/b/items/1': removed,
  'DELETE basket/b/items/3': removed,
}

test.each<[string, Record<string, Reply>, lines: string[], petCount: number, held: string[]]>([
  ['the plans of a known pet leave the basket, those of others stay', {}, ['1', '3'], 1, []],
  [
    'a line that stays isn’t told, and its pet is looked at again',
    { 'DELETE basket/b/items/3': { status: 500 } },
    ['1'],
    1,
    ['rex'],
  ],
  ['a basket that can’t be read', { 'GET basket/b/summary': { status: 500 } }, [], 1, ['rex']],
  ['a check that fails', { 'POST customers/me/duplicate-pets': { status: 500 } }, [], 0, ['rex', 'tom']],
])('%s', async (_, changes, lines, petCount, held) => {
  answerWith({ ...replies, ...changes })
  const store = testStore()
  store.dispatch(setBasketId('b'))
  for (const id of ['rex', 'tom']) store.dispatch(addToTemporaryPetIdArray(id))

  const result = await (store.dispatch as AppDispatch)(removeMatchedPlans())
  expect(result.lines.map(({ basketItemId }) => basketItemId)).toEqual(lines)
  expect(result.petCount).toBe(petCount)
  expect(store.getState().registration.temporaryPetIdArray).toEqual(held)
})

test('the basket tells which pets a guest described before a reload, beside the customer’s own', async () => {
  const sent = answerWith({
    ...replies,
    'GET registrations/pets': { body: { pets: [{ globalPetId: 'tom' }] } },
  })
  const store = testStore()
  store.dispatch(setCustomerId('customer'))
  store.dispatch(setBasketId('b'))
  const { lines } = await (store.dispatch as AppDispatch)(removeMatchedPlans())
  expect(lines).toHaveLength(2)
  const checked = sent.find(({ line }) => line.endsWith('duplicate-pets'))
  expect(checked?.body).toEqual({ temporaryPetIds: ['rex'] })
})
