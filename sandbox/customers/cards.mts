/*
 * Checks a typed card, keeps it in a customer's list and answers what a payment with it leads to.
 * makeCard builds the record without touching the list; saveCard then adds it. The same table of
 * schemes serves twice: by leading digits when a card is made, and by type when bankNumberOf looks
 * up its bank.
 */
import { randomUUID } from 'node:crypto'

import type { NewPaymentCard, PaymentCard } from '../../src/api/contract/customers.ts'
import { Refusal } from '../core/refusal.mts'
import { makePrimary } from './addresses.mts'

/**
 * The first pattern that fits wins. The one for VisaDebit can't match anything, so makeCard never
 * yields that type and the row only serves bankNumberOf.
 */
const schemes = [
  { cardType: 'Visa', start: /^4/, bankNumber: '444433' },
  { cardType: 'VisaDebit', start: /^(?!)/, bankNumber: '446291' },
  { cardType: 'MasterCard', start: /^(5[1-5]|2[2-7])/, bankNumber: '555555' },
  { cardType: 'AmericanExpress', start: /^3[47]/, bankNumber: '343434' },
]

const passesLuhn = (digits: string) =>
  digits
    .split('')
    .toReversed()
    .reduce((sum, digit, index) => {
      // The index runs from the right, so the check digit stays single and its neighbour doubles:
      // 8 becomes 16, then 7.
      const value = Number(digit) * (index % 2 ? 2 : 1)
      return sum + (value > 9 ? value - 9 : value)
    }, 0) %
    10 ===
  0

/**
 * Months count from 0 in Date, so 0227 gives 1 March 2027, the first moment at which the card no
 * longer works.
 */
function expiryOf(expiryDate: string) {
  const [, month = '', year = ''] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(expiryDate) ?? []
  if (!month) throw new Refusal(400, 'expiryDate must be a month and a year as four digits')
  // A card works until its month has ended.
  const ends = new Date(2000 + Number(year), Number(month), 1)
  return { expiryDate: `${month}/${year}`, isExpired: ends.getTime() <= Date.now() }
}

type NewCard = Pick<NewPaymentCard, 'nameOnCard' | 'cardNumber' | 'expiryDate' | 'billingAddressId'>

/** Of the number, only the last four digits are kept. */
export function makeCard({ nameOnCard, cardNumber, expiryDate, billingAddressId }: NewCard): PaymentCard {
  if (!passesLuhn(cardNumber)) throw new Refusal(400, 'cardNumber is no card number')
  const card = {
    cardId: randomUUID(),
    cardType: schemes.find(({ start }) => start.test(cardNumber))?.cardType ?? 'Unknown',
    endOfCardNumber: cardNumber.slice(-4),
    ...expiryOf(expiryDate),
    isPrimary: false,
    nameOnCard,
    billingAddressId,
  }
  if (card.isExpired) throw new Refusal(400, 'The card has expired')
  return card
}

/**
 * The push comes first, as makePrimary only flags entries of the list, and a length of 1 then
 * means the first card.
 */
export function saveCard(cards: PaymentCard[], card: PaymentCard, isPrimary = false) {
  cards.push(card)
  if (isPrimary || cards.length === 1) makePrimary(cards, card)
}

/** The digits that tell a card's bank. */
export const bankNumberOf = ({ cardType }: PaymentCard) =>
  schemes.find((scheme) => scheme.cardType === cardType)?.bankNumber ?? '400000'

/** The test cards that don't simply pay, by their last digits. */
export const outcomeOf = ({ endOfCardNumber, nameOnCard }: PaymentCard) =>
  endOfCardNumber === '0002'
    ? 'Refused'
    : endOfCardNumber === '3220' || nameOnCard === 'ThreeD'
      ? 'Challenged'
      : 'Authorised'
