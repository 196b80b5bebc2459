import { scrub, scrubText } from './scrub'

const jwt = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiIxIn0.c2lnbmF0dXJl'

test.each([
  ['an e-mail address', 'No customer anna.smith+pets@mail.example.co.uk found', 'anna'],
  ['an encoded e-mail address', 'GET /customers?user=anna%40mail.example', 'anna'],
  ['a signed token', `Rejected ${jwt}`, 'eyJ'],
  ['a bearer token', 'Authorization: Bearer abc.def-123', 'abc.def'],
  [
    'a token in an address',
    'https://shop.example/auth?code=1&id_token=abc123#access_token=zzz9',
    /abc123|zzz9/,
  ],
  ['a card number', 'Card 4111 1111 1111 1111 declined', '1111'],
  ['a postcode', 'No store near ls1 4ap', 'ls1'],
  ['where somebody is', 'search?latitude=53.8&longitude=-1.5', /53|1\.5/],
  ['a password in a body', '{"password":"hunter2","a":1}', 'hunter2'],
])('removes %s from a text', (_, text, secret) => {
  const scrubbed = scrubText(text)
  expect(scrubbed).not.toMatch(secret)
  expect(scrubbed).toContain('[removed]')
})

test.each([
  'Basket add item API query started',
  'IOS: iPhone',
  'product/listing/dog/dog-food?sortBy=price&offset=20',
  '5010232900123',
  '3f2504e0-4f89-41d3-9a0c-0305e82c3301',
])('leaves %s alone', (text) => {
  expect(scrubText(text)).toBe(text)
})

test('removes personal fields at any depth and keeps the rest', () => {
  const basket = { id: 'b1', lines: [{ quantity: 2, ok: true }] }
  const scrubbed = scrub({
    basket,
    customer: { firstName: 'Anna', lastName: 'Smith', postcode: 'SW1A 1AA', contact: { email: 'a@b.co' } },
    payment: [{ cardNumber: 4111111111111111, securityCode: '123' }],
    note: 'write to a@b.co',
  })
  expect(scrubbed).toMatchObject({ basket })
  expect(JSON.stringify(scrubbed)).not.toMatch(/Anna|Smith|SW1A|a@b|4111|123/)
})

test('copes with a record that holds itself', () => {
  const ring: Record<string, unknown> = { id: 1 }
  ring.self = ring
  expect(scrub(ring)).toMatchObject({ id: 1 })
})
