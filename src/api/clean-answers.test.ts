/** @jest-environment node */
import { customerApi } from '@/features/customer/customer-api'
import { productApi } from '@/features/product/product-api'

import { withoutBlanks } from './clean-answers'
import { answerWith } from './fake-server'
import { testStore } from './test-store'

jest.mock('@/telemetry/telemetry')

test('blank fields are absent, and empty entries of a list are gone', () => {
  const tile = { title: 'Offers', image: null, sortIndex: 0, text: '', links: [null, {}, { href: null }] }
  expect(withoutBlanks({ heading: null, call: { title: null }, tiles: [null, {}, tile] })).toEqual({
    call: {},
    tiles: [{ title: 'Offers', sortIndex: 0, text: '', links: [] }],
  })
})

test('nothing moves into the place of a blank cell or paragraph', () => {
  const table = { headers: [null, 'Adult'], rows: [['5 kg', null, '90 g'], null, [null, null, '110 g']] }
  expect(withoutBlanks({ table, body: ['From May', null, 'To June'] })).toEqual({
    table: {
      headers: ['', 'Adult'],
      rows: [
        ['5 kg', '', '90 g'],
        ['', '', '110 g'],
      ],
    },
    body: ['From May', '', 'To June'],
  })
})

test('a blank piece of a rich text is gone: with one, nothing of its paragraph would be drawn', () => {
  const piece = { _type: 'span', text: 'From May' }
  expect(withoutBlanks([{ _type: 'block', children: [piece, null] }])).toEqual([
    { _type: 'block', children: [piece] },
  ])
})

test('where only the keys count, they stay, and ids are texts', () => {
  const answer = { matchingTemporaryPets: { rex: null }, items: [{ productId: 16167301, quantity: 2 }] }
  expect(withoutBlanks(answer)).toEqual({
    matchingTemporaryPets: { rex: null },
    items: [{ productId: '16167301', quantity: 2 }],
  })
})

test('a blank in a customer’s record is absent, but a product without a price says so', async () => {
  answerWith({
    'GET customers/me': { body: { firstName: null, lastName: 'Lee' } },
    'GET product/7': { body: { price: { base: null }, brand: [null], products: [null, { id: '71' }] } },
  })
  const { dispatch } = testStore()
  const customer = await dispatch(customerApi.endpoints.getCustomer.initiate('anna'))
  const product = await dispatch(productApi.endpoints.getProductById.initiate('7'))
  expect(customer.data).toHaveProperty('lastName', 'Lee')
  expect(customer.data).not.toHaveProperty('firstName')
  expect(product.data).toMatchObject({
    price: { base: null },
    brand: [],
    products: [{ id: '71', prices: [] }],
  })
})
