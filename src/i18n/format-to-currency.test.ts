import { formatToCurrency } from './format-to-currency'

test.each([
  [[46], '£46'],
  [[0], '£0'],
  [[1234], '£1,234'],
  [[12.5], '£13'],
  [[12.5, 2], '£12.5'],
  [[12, 2], '£12'],
  [[-5], '-£5'],
] as [Parameters<typeof formatToCurrency>, string][])('%j reads %s', (given, text) => {
  expect(formatToCurrency(...given)).toBe(text)
})
