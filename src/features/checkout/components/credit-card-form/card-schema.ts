import { binValidator, isUnacceptedCard } from '@/components/design-system'
import { i18n } from '@/i18n/i18n'
import { REGEX_NAME_VALIDATION } from '@/validation/patterns'
import { isAtLeast, matches, textRule, type Siblings } from '@/validation/text-rule'

const text = i18n.later('Payment.cardFormErrors')

/** A card works until the end of the month on it. */
export const cardDateValidation = (expiry?: string) => {
  if (!expiry || expiry.length < 4) return false
  const digits = expiry.replace('/', '')
  const month = digits.slice(0, 2)
  const year = digits.slice(2, 4)
  if (!/^\d{4}$/.test(month + year) || month === '00' || year === '00' || Number(month) > 12) return false
  const now = new Date()
  const thisMonth = String(now.getMonth() + 1).padStart(2, '0')
  return year + month >= String(now.getFullYear()).slice(-2) + thisMonth
}

/** `lengthFor` tells how many digits belong to the card of the same form. */
export const securityCodeRule = (lengthFor: (siblings: Siblings) => number) =>
  textRule(text('requiredSecurityCode'), [
    (code, siblings) => /^\d*$/.test(code) && code.length === lengthFor(siblings),
    text('invalidSecurityCode'),
  ])

const cardRules = {
  nameOnCard: textRule(
    text('requiredName'),
    [isAtLeast(2), text('minNameLength')],
    [(name) => name.length <= 24, text('maxNameLength')],
    [matches(REGEX_NAME_VALIDATION), text('invalidName')],
  ).trim(),
  cardNumber: textRule(
    text('requiredCardNumber'),
    [isAtLeast(15), text('invalidCard')],
    [(number) => !isUnacceptedCard(number), text('notAcceptedCard')],
    [(number) => binValidator(number) !== undefined, text('invalidCard')],
  ),
  expiry: textRule(text('requiredExpiry'), [cardDateValidation, text('invalidDate')]),
}

const isAmericanExpress = (cardNumber: unknown) =>
  typeof cardNumber === 'string' && binValidator(cardNumber) === 'AmericanExpress'

/** The rules of a card's fields. */
export const createCreditCardSchema = (withoutSecurityCode: boolean) =>
  withoutSecurityCode
    ? cardRules
    : {
        ...cardRules,
        securityCode: securityCodeRule(({ cardNumber }) => (isAmericanExpress(cardNumber) ? 4 : 3)),
      }
