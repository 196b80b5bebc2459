export type CardScheme = 'Visa' | 'AmericanExpress' | 'MasterCard'

/** The scheme of a card number, once four characters are typed. */
export function binValidator(cardNumber?: string): CardScheme | undefined {
  if (!cardNumber || cardNumber.length < 4) return undefined
  if (cardNumber.startsWith('4')) return 'Visa'
  if (/^3[47]/.test(cardNumber)) return 'AmericanExpress'
  return /^(5[1-5]|2[2-7])/.test(cardNumber) ? 'MasterCard' : undefined
}

const refusedPrefixes = [
  ...['6011', '644', '649', '65'], // Discover
  ...['300', '305', '3095', '36', '38', '39'], // Diners Club
  ...[
    '2131',
    '1800',
    '3088',
    '3094',
    '3096',
    '3102',
    '3112',
    '3120',
    '3158',
    '3159',
    '3337',
    '3349',
    '3528',
    '3589',
  ], // JCB
]

export const isUnacceptedCard = (cardNumber: string): boolean =>
  refusedPrefixes.some((prefix) => cardNumber.startsWith(prefix))
