/*
 * Looks up addresses and fills in a checkout piece by piece, from its creation to delivery,
 * recipient and billing details. Each step on an existing checkout starts from requireCheckout,
 * which yields the checkout, its basket and its owner, and writes onto those objects. Method and
 * store go to the basket, the other details to the checkout, and addresses worth keeping to the
 * owner's lists as well. A delivery date is accepted only if it matches an option in
 * checkout.offered.
 */
import type {
  BillingAddressBody,
  CreateCheckoutBody,
  DeliveryAddressBody,
  DeliveryDateBody,
  DeliveryMethodBody,
  PersonalDetailsBody,
  SelectedStoreBody,
} from '../../src/api/contract/checkout.ts'
import type { CustomerAddress } from '../../src/api/contract/customers.ts'
import { addressesOf, findAddress } from '../catalogue/address-lookup.mts'
import { findCentre } from '../catalogue/stores.mts'
import { asCheckout, createCheckout, offerDelivery, requireCheckout } from '../checkout/checkouts.mts'
import { notFound, Refusal } from '../core/refusal.mts'
import { anyText, body, defineRouter, flag, oneOf, text } from '../core/router.mts'
import { keepAddress } from '../customers/addresses.mts'

type OfCheckout = { id: string }
type OfAddress = OfCheckout & { addressId: string }

const base = '/api/v1/checkout/:id'
/**
 * Required both for collecting and for delivery, so the two routes fill checkout.recipient with
 * the same three fields.
 */
const person = { firstName: text, lastName: text, phoneNumber: text }
const address = { line1: text, city: text, postcode: text }

/**
 * Gives the list's own entry, not a copy, or refuses with not found.
 */
const find = (list: CustomerAddress[], id: string) => {
  const found = list.find((entry) => entry.id === id)
  if (!found) throw notFound('The address')
  return found
}

export default defineRouter((app) => {
  app.get<{ Querystring: { postcode?: string } }>('/api/v1/addresses', ({ query }) => {
    // Leaving the postcode out and sending it empty are refused alike.
    if (!query.postcode) throw new Refusal(400, 'A postcode is needed')
    return addressesOf(query.postcode)
  })
  app.get<{ Params: { id: string } }>('/api/v1/addresses/:id', ({ params }) => {
    const found = findAddress(params.id)
    if (!found) throw notFound('The address')
    return found
  })

  app.post<{ Body: CreateCheckoutBody }>(
    '/api/v1/checkout',
    body({ basketId: text, globalCustomerId: text }),
    (request, reply) => {
      const { id } = createCheckout(request, request.body)
      return reply.code(201).header('location', `/api/v1/checkout/${id}`).send()
    },
  )
  app.get<{ Params: OfCheckout }>(base, (request) => {
    const { checkout, basket } = requireCheckout(request, request.params.id)
    return asCheckout(request, checkout, basket)
  })
  app.get<{ Params: OfCheckout; Querystring: { postcode?: string } }>(
    `${base}/home-delivery-options`,
    (request) => {
      const { checkout, basket } = requireCheckout(request, request.params.id)
      if (!request.query.postcode) throw new Refusal(400, 'A postcode is needed')
      return { homeDeliveryOptionDetails: offerDelivery(request, checkout, basket, request.query.postcode) }
    },
  )

  app.patch<{ Params: OfCheckout; Body: DeliveryMethodBody }>(
    `${base}/delivery-method`,
    body({ deliveryMethod: oneOf('ClickAndCollect', 'HomeDelivery') }),
    (request, reply) => {
      // The method is kept on the basket, not on the checkout. Unlike the basket's
      // delivery-preference route, this one leaves storeId as it is.
      requireCheckout(request, request.params.id).basket.deliveryMethod = request.body.deliveryMethod
      return reply.code(204).send()
    },
  )
  app.patch<{ Params: OfCheckout; Body: DeliveryDateBody }>(
    `${base}/delivery-date`,
    body({ deliveryDate: text, deliveryType: text }),
    (request, reply) => {
      const { checkout } = requireCheckout(request, request.params.id)
      const { deliveryDate, deliveryType } = request.body
      // The first option of this type counts; if the list has none, option is undefined and the
      // next check refuses that too.
      const option = checkout.offered.find((offered) => offered.deliveryType === deliveryType)
      // The date must equal the option's etaEndTime exactly, so the client has to send back the
      // value it was offered, not another spelling of the same time.
      if (option?.status !== 'Valid' || option.etaEndTime !== deliveryDate)
        throw new Refusal(422, 'This delivery isn’t offered', { errorCode: 'DeliveryNotOffered' })
      // Keeps the whole offered option rather than the client's two fields.
      checkout.delivery = option
      return reply.code(204).send()
    },
  )
  app.patch<{ Params: OfCheckout; Body: SelectedStoreBody }>(
    `${base}/selected-store`,
    body({ storeId: text }),
    (request, reply) => {
      const { basket } = requireCheckout(request, request.params.id)
      if (!findCentre(request.body.storeId)?.retail) throw notFound('The store')
      basket.storeId = request.body.storeId
      return reply.code(204).send()
    },
  )
  app.patch<{ Params: OfCheckout; Body: PersonalDetailsBody }>(
    `${base}/click-and-collect-personal-details`,
    body(person),
    (request, reply) => {
      const { firstName, lastName, phoneNumber } = request.body
      requireCheckout(request, request.params.id).checkout.recipient = { firstName, lastName, phoneNumber }
      return reply.code(204).send()
    },
  )

  app.patch<{ Params: OfCheckout; Body: DeliveryAddressBody }>(
    `${base}/delivery-address`,
    body({ ...address, ...person }, { line2: anyText, isReusable: flag }),
    (request, reply) => {
      const { checkout, owner } = requireCheckout(request, request.params.id)
      const { isReusable, firstName, lastName, phoneNumber, line1, line2, city, postcode } = request.body
      // A new object replaces the old address, so a line2 left out here doesn't survive from
      // before.
      checkout.address = { line1, line2, city, postcode }
      checkout.recipient = { firstName, lastName, phoneNumber }
      // Both are needed, the wish to reuse and an owner with a password. Otherwise the address
      // serves this checkout only.
      if (isReusable && owner.password)
        keepAddress(owner.customer.deliveryAddresses, { ...checkout.address, ...checkout.recipient })
      return reply.code(204).send()
    },
  )
  app.patch<{ Params: OfAddress }>(`${base}/delivery-address/:addressId`, (request, reply) => {
    const { checkout, owner } = requireCheckout(request, request.params.id)
    // Only delivery addresses are searched here, whereas the matching billing route accepts both
    // kinds.
    const saved = find(owner.customer.deliveryAddresses, request.params.addressId)
    // A saved address may lack a name or phone number; empty strings keep the recipient's fields
    // from being undefined.
    const { firstName = '', lastName = '', phoneNumber = '' } = saved
    checkout.address = saved
    checkout.recipient = { firstName, lastName, phoneNumber }
    return reply.code(204).send()
  })
  app.patch<{ Params: OfCheckout; Body: BillingAddressBody }>(
    `${base}/billing-address`,
    body(address, { line2: anyText, checkbox: flag }),
    (request, reply) => {
      const { checkout, owner } = requireCheckout(request, request.params.id)
      const { line1, line2, city, postcode, checkbox } = request.body
      checkout.billingAddress = { line1, line2, city, postcode }
      // Set on each call, to undefined when nothing is kept, so an id from an earlier choice can't
      // stay beside a different address.
      checkout.billingAddressId =
        checkbox && owner.password
          ? keepAddress(owner.customer.billingAddresses, checkout.billingAddress).id
          : undefined
      return reply.code(204).send()
    },
  )
  app.patch<{ Params: OfAddress }>(`${base}/billing-address/:addressId`, (request, reply) => {
    const { checkout, owner } = requireCheckout(request, request.params.id)
    const { billingAddresses, deliveryAddresses } = owner.customer
    // Billing addresses come first, so they win if an id occurs in both lists. find throws on an
    // unknown id before either field is written, so the earlier choice then stays whole.
    checkout.billingAddress = find([...billingAddresses, ...deliveryAddresses], request.params.addressId)
    checkout.billingAddressId = request.params.addressId
    return reply.code(204).send()
  })
})
