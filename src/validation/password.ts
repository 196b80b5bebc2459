import {
  REGEX_INCLUDE_LETTER,
  REGEX_INCLUDE_LOWERCASE,
  REGEX_INCLUDE_NUMBER,
  REGEX_INCLUDE_UPPERCASE,
  REGEX_PASSWORD_VALIDATION,
} from './patterns'

/** Tells the phone's password manager which passwords to suggest. */
export const textInputRules =
  'minlength: 10; maxlength: 64; required: lower; required: upper; required: digit;'

export const checkPasswordValidity = (password: string, confirmation?: string) => ({
  isMinLength: password.length > 9,
  isAlphaNumeric: REGEX_INCLUDE_NUMBER.test(password) && REGEX_INCLUDE_LETTER.test(password),
  isMixedCase: REGEX_INCLUDE_UPPERCASE.test(password) && REGEX_INCLUDE_LOWERCASE.test(password),
  isPasswordValid: REGEX_PASSWORD_VALIDATION.test(password),
  isConfirmPasswordMatching: password === confirmation,
})
