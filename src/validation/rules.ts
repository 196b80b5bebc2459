import { boolean } from 'yup'

import { i18n } from '@/i18n/i18n'

import { checkPasswordValidity } from './password'
import { REGEX_NAME_VALIDATION } from './patterns'
import { postcodeIn } from './postcode'
import { isAtLeast, isEmail, isNotEmpty, matches, textRule, type Text } from './text-rule'

const say = i18n.later('Validation')
const sayOfCard = i18n.later('CreateAccount')

const requiredEmail = say('requiredEmail')
const validEmail = say('validEmail')
const hasShortDomain = (email: string) => email.slice(email.lastIndexOf('@') + 1).split('.').length <= 4

export const emailAddressValidation = textRule(
  requiredEmail,
  [isNotEmpty, requiredEmail],
  [isEmail, validEmail],
  [hasShortDomain, validEmail],
).trim()

const requiredPassword = say('requiredPassword')
const isStrong = (password: string) => {
  const { isMinLength, isAlphaNumeric, isMixedCase, isPasswordValid } = checkPasswordValidity(password)
  return isMinLength && isAlphaNumeric && isMixedCase && isPasswordValid
}

export const passwordValidation = textRule(
  requiredPassword,
  [isNotEmpty, requiredPassword],
  [isStrong, say('validPassword')],
)

/** Compares with the field `password` of the same form. */
export const confirmPasswordValidation = textRule(
  requiredPassword,
  [isNotEmpty, requiredPassword],
  [(value, { password }) => value === password, say('passwordNotMatching')],
)

const nameRule = (missing: Text, invalid: Text) =>
  textRule(missing, [isAtLeast(2), missing], [matches(REGEX_NAME_VALIDATION), invalid]).trim()

export const firstNameValidation = nameRule(say('enterFirstName'), say('validFirstName'))
export const lastNameValidation = nameRule(say('enterLastName'), say('validLastName'))

export const postcodeValidation = textRule(say('pleaseEnterAPostcode'), [
  (text) => postcodeIn(text) !== undefined,
  say('pleaseEnterAValidPostcode'),
]).trim()

const vipNumberLength = sayOfCard('vipNumberNumericValidation')

export const vipNumberValidation = textRule(
  vipNumberLength,
  [matches(/^\d{16}$/), vipNumberLength],
  [matches(/^6300/), sayOfCard('vipNumberPrefixValidation')],
)

const acceptTerms = say('pleaseAcceptTermsAndConditions')

export const termsAndConditionsValidation = boolean().defined(acceptTerms).isTrue(acceptTerms)
