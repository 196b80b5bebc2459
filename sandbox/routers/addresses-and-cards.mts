import { randomUUID } from 'node:crypto'
import type { CustomerAddress, NewPaymentCard } from '../../src/api/contract/customers.ts'
import { notFound, Refusal } from '../core/refusal.mts'
import { anyText, body, defineRouter, flag, text } from '../core/router.mts'
import { requireAccount } from '../customers/customers.mts'

type AddressBody = Omit<CustomerAddress, 'id'>
interface ById {
  Params: { id: string }
}

/** Exactly one entry of a list is the default one. */
function makePrimary<T extends { isPrimary: boolean }>(list: T[], chosen: T) {
  for (const entry of list) entry.isPrimary = entry === chosen
}

const addressFields = { line1: text, city: text, postcode: text }
const moreAddressFields = {
  line2: anyText,
  firstName: anyText,
  lastName: anyText,
  phoneNumber: anyText,
  isPrimary: flag,
}

/** Only what was sent, and no form fields that came along. */
function addressOf(sent: Partial<AddressBody>) {
  const address: Partial<AddressBody> = {}
  for (const name of ['firstName', 'lastName', 'phoneNumber', 'line1', 'line2', 'city', 'postcode'] as const)
    if (sent[name] !== undefined) address[name] = sent[name]
  return address
}

function saveAddress(list: CustomerAddress[], sent: AddressBody): CustomerAddress {
  const { line1, city, postcode } = sent
  const saved = {
    id: randomUUID(),
    ...addressOf(sent),
    line1,
    city,
    postcode,
    isPrimary: false,
    inUse: false,
  }
  list.push(saved)
  if (sent.isPrimary || list.length === 1) makePrimary(list, saved)
  return saved
}

const cardTypes: [RegExp, string][] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'MasterCard'],
  [/^3[47]/, 'AmericanExpress'],
]

const passesLuhn = (digits: string) =>
  digits
    .split('')
    .toReversed()
    .reduce((sum, digit, index) => {
      const value = Number(digit) * (index % 2 ? 2 : 1)
      return sum + (value > 9 ? value - 9 : value)
    }, 0) %
    10 ===
  0

function expiryOf(expiryDate: string) {
  const [, month = '', year = ''] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(expiryDate) ?? []
  if (!month) throw new Refusal(400, 'expiryDate must be a month and a year as four digits')
  // A card works until its month has ended.
  const ends = new Date(2000 + Number(year), Number(month), 1)
  return { expiryDate: `${month}/${year}`, isExpired: ends.getTime() <= Date.now() }
}

export default defineRouter((app) => {
  const deliveryAddress = (request: Parameters<typeof requireAccount>[0], id: string) => {
    const list = requireAccount(request).customer.deliveryAddresses
    const address = list.find((entry) => entry.id === id)
    if (!address) throw notFound('The address')
    return { list, address }
  }

  app.put<{ Body: AddressBody }>(
    '/api/v1/customers/me/delivery-addresses',
    body(addressFields, moreAddressFields),
    (request) => saveAddress(requireAccount(request).customer.deliveryAddresses, request.body),
  )
  app.patch<ById & { Body: Partial<AddressBody> }>(
    '/api/v1/customers/me/delivery-addresses/:id',
    body({}, { ...addressFields, ...moreAddressFields }),
    (request, reply) => {
      const { list, address } = deliveryAddress(request, request.params.id)
      Object.assign(address, addressOf(request.body))
      if (request.body.isPrimary) makePrimary(list, address)
      return reply.code(204).send()
    },
  )
  app.delete<ById>('/api/v1/customers/me/delivery-addresses/:id', (request, reply) => {
    const { list, address } = deliveryAddress(request, request.params.id)
    if (address.inUse) throw new Refusal(409, 'The address is linked to a plan')
    list.splice(list.indexOf(address), 1)
    return reply.code(204).send()
  })
  app.post<ById>('/api/v1/customers/me/delivery-addresses/:id/primary', (request, reply) => {
    const { list, address } = deliveryAddress(request, request.params.id)
    makePrimary(list, address)
    return reply.code(204).send()
  })
  app.put<{ Body: AddressBody }>(
    '/api/v1/customers/me/billing-addresses',
    body(addressFields, moreAddressFields),
    (request) => saveAddress(requireAccount(request).customer.billingAddresses, request.body),
  )

  const savedCard = (request: Parameters<typeof requireAccount>[0], id: string) => {
    const { cards } = requireAccount(request)
    const card = cards.find(({ cardId }) => cardId === id)
    if (!card) throw notFound('The card')
    return { cards, card }
  }

  app.get('/api/v1/customers/me/payment-cards', (request) => requireAccount(request).cards)
  app.post<{ Body: NewPaymentCard }>(
    '/api/v1/customers/me/payment-cards',
    body({
      nameOnCard: text,
      cardNumber: { type: 'string', pattern: String.raw`^\d{12,19}$` },
      expiryDate: text,
      billingAddressId: text,
    }),
    (request) => {
      const { cards, customer } = requireAccount(request)
      const { nameOnCard, cardNumber, billingAddressId, isPrimary, isHidden } = request.body
      if (!passesLuhn(cardNumber)) throw new Refusal(400, 'cardNumber is no card number')
      const known = [...customer.billingAddresses, ...customer.deliveryAddresses]
      if (!known.some(({ id }) => id === billingAddressId))
        throw new Refusal(400, 'billingAddressId names no address of this customer')
      const card = {
        cardId: randomUUID(),
        cardType: cardTypes.find(([start]) => start.test(cardNumber))?.[1] ?? 'Unknown',
        endOfCardNumber: cardNumber.slice(-4),
        ...expiryOf(request.body.expiryDate),
        isPrimary: false,
        nameOnCard,
        billingAddressId,
      }
      if (card.isExpired) throw new Refusal(400, 'The card has expired')
      if (!isHidden) {
        cards.push(card)
        if (isPrimary || cards.length === 1) makePrimary(cards, card)
      }
      return { cardId: card.cardId }
    },
  )
  app.post<ById>('/api/v1/customers/me/payment-cards/:id/primary', (request, reply) => {
    const { cards, card } = savedCard(request, request.params.id)
    makePrimary(cards, card)
    return reply.code(204).send()
  })
  app.delete<ById>('/api/v1/customers/me/payment-cards/:id', (request, reply) => {
    const { cards, card } = savedCard(request, request.params.id)
    cards.splice(cards.indexOf(card), 1)
    return reply.code(204).send()
  })
})
