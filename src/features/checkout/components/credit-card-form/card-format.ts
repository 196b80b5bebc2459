import { binValidator } from '@/components/design-system'

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** A card number in the groups in which it is printed on the card. */
export const updateCardNumberValue = (cardNumber = '') => {
  const digits = digitsOf(cardNumber)
  if (binValidator(digits) !== 'AmericanExpress') return digits.replace(/(.{4})(?=.)/g, '$1 ').slice(0, 19)
  return digits.length < 10
    ? digits
    : digits
        .replace(/^(.{4})(.{6})(.*)$/, '$1 $2 $3')
        .trimEnd()
        .slice(0, 17)
}

/** "MM/YY" once its four digits are there. Browsers also fill in a year with its century. */
export const updateExpiryValue = (expiry: string) =>
  digitsOf(expiry)
    .replace(/^(\d\d)20(\d\d)$/, '$1$2')
    .replace(/^(\d\d)(\d\d)/, '$1/$2')
    .slice(0, 5)

export const updateSecurityCode = (length: number) => (code: string) => digitsOf(code).slice(0, length)
