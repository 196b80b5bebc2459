import { object } from 'yup'

import { checkPasswordValidity } from './password'
import {
  REGEX_MICROCHIP_VALIDATION,
  REGEX_MOBILE_NUMBER_VALIDATION,
  REGEX_NAME_VALIDATION,
  REGEX_ONLY_NUMBERS_AND_DECIMAL,
  REGEX_UK_POSTCODE_VALIDATION,
} from './patterns'
import * as fieldRules from './rules'
import { addressSchema, createOrderFinderSchema, createPersonalDetailsSchema, formResolver } from './schemas'

test.each([
  [
    'postcode',
    REGEX_UK_POSTCODE_VALIDATION,
    ['AB1C 2DE', 'ab1c2de', 'A1 2BC', 'AB1 2CD', 'AB12 3CD', 'AB1C', 'W1A 1AA', 'e1w2bb', 'N1C 4AG'],
    ['A1B 2CD', 'AB1C 2DEX', ' AB1 2CD', 'W1A', 'E1A 1AA', ''],
  ],
  [
    'mobile number',
    REGEX_MOBILE_NUMBER_VALIDATION,
    ['07123456789', '+447123456789', '00447123456789'],
    ['07023456789', '07123 456789', '0712345678', '01123456789'],
  ],
  ['name', REGEX_NAME_VALIDATION, ['O’Neil-Smith, Jo', "D'Arcy", '  '], ['Zoë', 'R2', '']],
  ['weight', REGEX_ONLY_NUMBERS_AND_DECIMAL, ['12.5', '0', '-3', '0.75'], ['012', '1.', '.5', '']],
  ['microchip', REGEX_MICROCHIP_VALIDATION, ['9', '9ab12'], ['81', '9-1', '']],
])('a %s', (_, pattern, good, bad) => {
  expect(good.filter((text) => !pattern.test(text))).toEqual([])
  expect(bad.filter((text) => pattern.test(text))).toEqual([])
})

const rules = { ...fieldRules }

const messageOf = async (rule: keyof typeof rules, value: unknown, password?: string) => {
  const form = object({ value: rules[rule] })
  return form.validate({ value, password }).then(
    () => undefined,
    (error: Error) => error.message,
  )
}

test.each<[keyof typeof rules, unknown, string | undefined]>([
  ['emailAddressValidation', undefined, 'Email is required'],
  ['emailAddressValidation', '', 'Email is required'],
  ['emailAddressValidation', 'jo', 'Please enter a valid email address'],
  ['emailAddressValidation', ' jo@a.b.c.uk ', undefined],
  ['emailAddressValidation', 'jo@a.b.c.d.uk', 'Please enter a valid email address'],
  ['passwordValidation', '', 'Password is required'],
  ['passwordValidation', 'Abcdefghi1', undefined],
  ['passwordValidation', 'Abcdefghi1?', 'Please enter a valid password'],
  ['passwordValidation', `Ab1${'c'.repeat(62)}`, 'Please enter a valid password'],
  ['passwordValidation', 'abcdefghi1!', 'Please enter a valid password'],
  ['firstNameValidation', 'J', 'Please enter a first name.'],
  ['firstNameValidation', ' J ', 'Please enter a first name.'],
  ['firstNameValidation', ' Jo ', undefined],
  ['firstNameValidation', undefined, 'Please enter a first name.'],
  ['lastNameValidation', 'Sm1th', 'Please enter a valid last name'],
  ['postcodeValidation', null, 'Please enter a postcode'],
  ['postcodeValidation', '', 'Please enter a valid postcode.'],
  ['vipNumberValidation', '6300123', 'Tovenwick club number must be 16 numbers long'],
  ['vipNumberValidation', '1234567890123456', 'Tovenwick club number must start with 6300'],
  ['vipNumberValidation', '6300567890123456', undefined],
  ['termsAndConditionsValidation', undefined, 'You must accept the terms and conditions to continue'],
  ['termsAndConditionsValidation', false, 'You must accept the terms and conditions to continue'],
  ['termsAndConditionsValidation', true, undefined],
])('%s of %j says %j', async (rule, value, message) => {
  expect(await messageOf(rule, value)).toBe(message)
})

test.each([
  ['Abcdefghi1', 'Abcdefghi1', undefined],
  ['Abcdefghi1', 'other', 'Passwords must match'],
  ['', 'Abcdefghi1', 'Passwords must match'],
  ['', '', 'Password is required'],
])('password %j confirmed by %j', async (password, confirmation, message) => {
  expect(await messageOf('confirmPasswordValidation', confirmation, password)).toBe(message)
})

test('the rules of a password are told one by one', () => {
  expect(checkPasswordValidity('abcdefghij', 'abcdefghij')).toEqual({
    isMinLength: true,
    isAlphaNumeric: false,
    isMixedCase: false,
    isPasswordValid: false,
    isConfirmPasswordMatching: true,
  })
})

const check = async (schema: Parameters<typeof formResolver>[0], values: Record<string, unknown>) => {
  const { errors, values: valid } = await formResolver(schema)(values, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  })
  const messages = Object.entries(errors).map(([field, error]) => [field, error?.message] as const)
  return messages.length ? Object.fromEntries<string | undefined>(messages) : valid
}

test('a form shows the first failing check of each field', async () => {
  expect(await check(createPersonalDetailsSchema, { firstName: '', emailAddress: '' })).toEqual({
    firstName: 'Please enter a first name.',
    lastName: 'Please enter a last name.',
    mobileNumber: 'Please enter a mobile number',
    emailAddress: 'Please enter a valid email address',
  })
  expect(await check(createOrderFinderSchema, { emailAddress: 'jo@x.uk', orderId: '12345678a' })).toEqual({
    orderId: 'Please enter a valid order ID',
  })
  const found = { emailAddress: 'jo@x.uk', orderId: '123456789' }
  expect(await check(createOrderFinderSchema, { emailAddress: ' jo@x.uk ', orderId: '123456789 ' })).toEqual(
    found,
  )
})

test('a valid address is submitted without the fields of others', async () => {
  const address = { line1: '1 High Street', city: 'Leeds', postcode: 'LS1 1AA' }
  expect(await check(addressSchema, { ...address, extra: 1 })).toEqual({ ...address, checkbox: false })
})
