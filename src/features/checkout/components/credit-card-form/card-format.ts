import { binValidator } from '@/components/design-system'

/** A card number in the groups in which it is printed on the card. */
export const updateCardNumberValue = (cardNumber = '') => {
  const digits = cardNumber.replace(/\s/g, '')
  if (binValidator(digits) !== 'AmericanExpress') return digits.replace(/(.{4})(?=.)/g, '$1 ')
  return digits.length < 10 ? digits : digits.replace(/^(.{4})(.{6})(.*)$/, '$1 $2 $3').trimEnd()
}

/** "MM/YY" once its four digits are there. */
export const updateExpiryValue = (expiry: string) =>
  expiry
    .replace(/\s/g, '')
    .replace('/', '')
    .replace(/^(\d\d)(\d\d)/, '$1/$2')
    .slice(0, 5)
