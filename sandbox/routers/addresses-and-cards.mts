/*
 * Manages a customer's saved addresses and payment cards over HTTP. The handlers take the lists
 * from requireAccount and search those alone, so an id that isn't in them ends as not found.
 * Addresses are edited, and entries removed, in place on those same arrays, with no separate save
 * step here. Deletions and changes of the primary entry answer 204 without a body.
 */
import type { NewPaymentCard } from '../../src/api/contract/customers.ts'
import { keepCard } from '../checkout/payments.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { anyText, body, defineRouter, flag, text } from '../core/router.mts'
import { addressOf, makePrimary, saveAddress, type AddressBody } from '../customers/addresses.mts'
import { bankNumberOf, makeCard } from '../customers/cards.mts'
import { requireAccount } from '../customers/customers.mts'

interface ById {
  Params: { id: string }
}

/**
 * Adding passes these in body's first argument, where they are required. The PATCH route moves
 * them to the second, so that a request may carry just the fields it changes.
 */
const addressFields = { line1: text, city: text, postcode: text }
const moreAddressFields = {
  line2: anyText,
  firstName: anyText,
  lastName: anyText,
  phoneNumber: anyText,
  isPrimary: flag,
}

export default defineRouter((app) => {
  // Gives back the list along with the entry, because removing an address or making it primary
  // works on the whole list.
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
      // Only true leads to makePrimary; a false or missing flag skips it.
      if (request.body.isPrimary) makePrimary(list, address)
      return reply.code(204).send()
    },
  )
  app.delete<ById>('/api/v1/customers/me/delivery-addresses/:id', (request, reply) => {
    const { list, address } = deliveryAddress(request, request.params.id)
    // Checked before the splice, so a refused address stays in the list.
    if (address.inUse) throw new Refusal(409, 'The address is linked to a plan')
    // indexOf compares by identity and the address was found in this same list, so it can't give
    // -1, with which splice would take out the last entry.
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
  // The card number must be 12 to 19 digits without spaces or dashes; anything else fails the
  // pattern.
  app.post<{ Body: NewPaymentCard }>(
    '/api/v1/customers/me/payment-cards',
    body({
      nameOnCard: text,
      cardNumber: { type: 'string', pattern: String.raw`^\d{12,19}$` },
      expiryDate: text,
      billingAddressId: text,
    }),
    (request) => {
      const account = requireAccount(request)
      const { customer } = account
      // A card may be billed to a delivery address too. The check comes before makeCard and
      // keepCard, so a request with an unknown address id leaves no card behind.
      const known = [...customer.billingAddresses, ...customer.deliveryAddresses]
      if (!known.some(({ id }) => id === request.body.billingAddressId))
        throw new Refusal(400, 'billingAddressId names no address of this customer')
      const card = makeCard(request.body)
      // The raw body goes along because keepCard takes it beside the card; whatever it returns is
      // merged over the new id in the answer.
      return { cardId: card.cardId, ...keepCard(request, account, card, request.body) }
    },
  )
  app.get<ById>('/api/v1/customers/me/payment-cards/:id/bank-identification-number', (request) => ({
    bankIdentificationNumber: bankNumberOf(savedCard(request, request.params.id).card),
  }))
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
