import {
  binValidator,
  formatPrice,
  generateFrequencyString,
  hexToRGBA,
  isUnacceptedCard,
  partition,
  pluralize,
} from './index'

test.each([
  ['411', undefined],
  ['4111', 'Visa'],
  ['3712', 'AmericanExpress'],
  ['2799', 'MasterCard'],
  ['5512', 'MasterCard'],
  ['5612', undefined],
])('the scheme of %s is %s', (number, scheme) => expect(binValidator(number)).toBe(scheme))

test.each([
  ['645', false],
  ['649', true],
  ['3095', true],
  ['3090', false],
  ['6511', true],
])('a card that begins %s is refused: %s', (number, refused) =>
  expect(isUnacceptedCard(number)).toBe(refused),
)

test.each([
  ['#2A2A2A', 0.5, 'rgba(42, 42, 42, 0.5)'],
  ['#abc', 1, 'rgba(170, 187, 204, 1)'],
  ['white', 0.3, 'rgba(0, 0, 0, 0.3)'],
  ['#2A2A2AFF', 0.3, 'rgba(0, 0, 0, 0.3)'],
])('%s at %s', (colour, alpha, text) => expect(hexToRGBA(colour, alpha)).toBe(text))

test('money, counts, intervals and groups', () => {
  expect(formatPrice('en-GB', 0)).toBe('£0.00')
  expect(formatPrice('en-GB', undefined)).toBeUndefined()
  expect([0, 1, 2, undefined].map((count) => pluralize(count, 'voucher'))).toEqual([
    'vouchers',
    'voucher',
    'vouchers',
    'vouchers',
  ])
  expect(generateFrequencyString({ frequency: 1, frequencyType: 'Months' })).toBe('Every month')
  expect(generateFrequencyString({ frequency: 6, frequencyType: 'Weeks', shouldLowercaseLabel: true })).toBe(
    'every 6 weeks',
  )
  expect(partition([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]])
  expect(partition([], 2)).toEqual([])
})
