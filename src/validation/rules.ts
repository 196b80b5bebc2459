import { boolean } from 'yup'

import { i18n } from '@/i18n/i18n'

import { checkPasswordValidity } from './password'
import { REGEX_NAME_VALIDATION } from './patterns'
import { postcodeIn } from './postcode'
import { isAtLeast, isEmail, isNotEmpty, matches, textRule } from './text-rule'

const { t } = i18n

const requiredEmail = t('Validation.requiredEmail')
const validEmail = t('Validation.validEmail')
const hasShortDomain = (email: string) => email.slice(email.lastIndexOf('@') + 1).split('.').length <= 4

export const emailAddressValidation = textRule(
  requiredEmail,
  [isNotEmpty, requiredEmail],
  [isEmail, validEmail],
  [hasShortDomain, validEmail],
).trim()

const requiredPassword = t('Validation.requiredPassword')
const isStrong = (password: string) => {
  const { isMinLength, isAlphaNumeric, isMixedCase, isPasswordValid } = checkPasswordValidity(password)
  return isMinLength && isAlphaNumeric && isMixedCase && isPasswordValid
}

export const passwordValidation = textRule(
  requiredPassword,
  [isNotEmpty, requiredPassword],
  [isStrong, t('Validation.validPassword')],
)

/** Compares with the field `password` of the same form. */
export const confirmPasswordValidation = textRule(
  requiredPassword,
  [isNotEmpty, requiredPassword],
  [(value, { password }) => value === password, t('Validation.passwordNotMatching')],
)

const nameRule = (missing: string, invalid: string) =>
  textRule(missing, [isAtLeast(2), missing], [matches(REGEX_NAME_VALIDATION), invalid]).trim()

export const firstNameValidation = nameRule(t('Validation.enterFirstName'), t('Validation.validFirstName'))
export const lastNameValidation = nameRule(t('Validation.enterLastName'), t('Validation.validLastName'))

export const postcodeValidation = textRule(t('Validation.pleaseEnterAPostcode'), [
  (text) => postcodeIn(text) !== undefined,
  t('Validation.pleaseEnterAValidPostcode'),
]).trim()

const vipNumberLength = t('CreateAccount.vipNumberNumericValidation')

export const vipNumberValidation = textRule(
  vipNumberLength,
  [matches(/^\d{16}$/), vipNumberLength],
  [matches(/^6300/), t('CreateAccount.vipNumberPrefixValidation')],
)

const acceptTerms = t('Validation.pleaseAcceptTermsAndConditions')

export const termsAndConditionsValidation = boolean().defined(acceptTerms).isTrue(acceptTerms)
