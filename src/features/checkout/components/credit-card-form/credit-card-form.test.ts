import { updateCardNumberValue, updateExpiryValue } from './card-format'
import { cardDateValidation, createCreditCardSchema } from './card-schema'

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 3, 15) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['4111111111111111', '4111 1111 1111 1111'],
  ['4111 1', '4111 1'],
  ['4111', '4111'],
  ['371449635', '371449635'],
  ['3714496353', '3714 496353'],
  ['371449635398431', '3714 496353 98431'],
  [' 4111-1111-1111-1111', '4111 1111 1111 1111'],
  ['4111 1111 1111 1111 22', '4111 1111 1111 1111'],
  ['3714-496353-98431-22', '3714 496353 98431'],
  [undefined, ''],
])('the card number %s is shown as "%s"', (typed, shown) => {
  expect(updateCardNumberValue(typed)).toBe(shown)
})

test('an expiry gets its slash with the fourth digit', () => {
  const typed = ['1', '12', '122', '1227', '12/2', ' 12 / 27', '12/2027', '12/205']
  const shown = ['1', '12', '122', '12/27', '122', '12/27', '12/27', '12/20']
  expect(typed.map(updateExpiryValue)).toEqual(shown)
})

test.each([
  ['04/27', true],
  ['03/28', true],
  ['03/27', false],
  ['00/30', false],
  ['13/30', false],
  ['12/2', false],
  ['', false],
])('in April 2027 a card of %s works: %s', (expiry, works) => {
  expect(cardDateValidation(expiry)).toBe(works)
})

type Field = 'nameOnCard' | 'cardNumber' | 'expiry' | 'securityCode'
const rules = createCreditCardSchema(false) as Record<
  Field,
  ReturnType<typeof createCreditCardSchema>['expiry']
>
const messageOf = async (field: Field, value: unknown, cardNumber = '4111111111111111') => {
  try {
    await rules[field].validate(value, { parent: { cardNumber } } as object)
    return undefined
  } catch (error) {
    return (error as Error).message
  }
}

test.each<[Field, string | undefined, string | undefined]>([
  ['nameOnCard', undefined, 'Please enter the name on your card'],
  ['nameOnCard', '', 'You have entered a name shorter than we can accept'],
  ['nameOnCard', 'Hannah 2', 'Invalid characters in name'],
  ['cardNumber', '4111 1111 1111', 'Please enter a valid card number'],
  ['cardNumber', '6011 0000 0000 0004', 'Please note we don’t accept this card type'],
  ['cardNumber', '9111 1111 1111 1111', 'Please enter a valid card number'],
  ['cardNumber', '4111 1111 1111 1', undefined],
  ['securityCode', undefined, 'Please enter your security code'],
  ['securityCode', '12a', 'Please enter a valid security code'],
  ['securityCode', '1234', 'Please enter a valid security code'],
  ['securityCode', '123', undefined],
])('%s "%s" is answered with "%s"', async (field, value, message) => {
  expect(await messageOf(field, value)).toBe(message)
})

test('an American Express card has four digits in its security code', async () => {
  expect(await messageOf('securityCode', '1234', '371449635398431')).toBeUndefined()
  expect(await messageOf('securityCode', '123', '371449635398431')).toBe('Please enter a valid security code')
})
