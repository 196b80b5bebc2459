/*
 * Lets a customer view and change their repeat-delivery plans. Handlers for a single plan fetch it
 * through find, which looks it up under the customer's own id, and then change the stored object
 * in place, so there is no separate save. Moving a plan to PayPal takes two calls: one starts a
 * payment and returns the approval address, the other checks that it was approved before changing
 * the plan.
 */
import type { FastifyRequest } from 'fastify'

import type { PlanDeliveryBody, PlanItemUpdate } from '../../src/api/contract/subscriptions.ts'
import { findCentre } from '../catalogue/stores.mts'
import { outsideOrigin } from '../checkout/outside-pages.mts'
import { payments, startPayment } from '../checkout/payments.mts'
import { Refusal } from '../core/refusal.mts'
import { body, defineRouter, number, text } from '../core/router.mts'
import { requireCustomer } from '../customers/customers.mts'
import { asSubscription, asUpcomingOrder, plansByPet, skipNext } from '../customers/plan-records.mts'
import { changeLines, plansOf, requirePlan } from '../customers/plans.mts'

type ById = { Params: { id: string } }

/**
 * Goes through requireCustomer, so each route that uses it needs a customer.
 */
const own = (request: FastifyRequest) => requireCustomer(request).globalCustomerId
const find = (request: FastifyRequest<ById>) => requirePlan(request, own(request), request.params.id)

/**
 * The shape of one changed line. Only quantity and frequency have their values checked here, with
 * quantity a whole number from 1 to 99; the other listed fields merely have to be present.
 */
const change = {
  type: 'object',
  required: [
    'quantity',
    'frequency',
    'frequencyType',
    'productId',
    'baseProductId',
    'subscriptionItemId',
    'nextTriggerDate',
    'removedBy',
  ],
  properties: { quantity: { type: 'integer', minimum: 1, maximum: 99 }, frequency: number },
}

export default defineRouter((app) => {
  app.get('/api/v1/subscription/me', (request) => ({
    subscriptions: plansOf(request, own(request)).map((plan) => asSubscription(request, plan)),
  }))
  app.get('/api/v1/subscription/me/pets', (request) => plansByPet(request, own(request)))
  app.get<ById>('/api/v1/subscription/:id/details', (request) => asSubscription(request, find(request)))
  app.get<ById>('/api/v1/subscription/:id/upcoming-order', (request) =>
    asUpcomingOrder(request, find(request)),
  )

  app.patch<ById & { Body: { items: PlanItemUpdate[] } }>(
    '/api/v1/subscription/:id',
    body({ items: { type: 'array', minItems: 1, items: change } }),
    (request, reply) => {
      changeLines(find(request), request.body.items)
      return reply.code(204).send()
    },
  )
  app.post<ById & { Body: { subscriptionItemId: string } }>(
    '/api/v1/subscriptions/:id/remove-item',
    body({ subscriptionItemId: text }),
    (request, reply) => {
      const plan = find(request)
      // Counts before looking at the id, so a plan with a single line is refused whatever id is
      // sent. With two or more lines, an unknown id removes nothing and still gets 204.
      if (plan.lines.length < 2) throw new Refusal(422, 'A plan keeps its last line')
      plan.lines = plan.lines.filter(({ id }) => id !== request.body.subscriptionItemId)
      return reply.code(204).send()
    },
  )
  app.patch<ById>('/api/v1/subscriptions/:id/deactivate', (request, reply) => {
    // The plan is only marked inactive and keeps its lines and delivery details.
    find(request).isActive = false
    return reply.code(204).send()
  })
  app.post<ById>('/api/v1/subscription/:id/skip-next-order', (request, reply) => {
    skipNext(find(request))
    return reply.code(204).send()
  })
  app.patch<ById & { Body: PlanDeliveryBody }>(
    '/api/v1/subscription/:id/delivery-details',
    body({ deliveryMethod: { enum: ['HomeDelivery', 'ClickAndCollect'] }, deliveryAddressId: text }),
    (request, reply) => {
      const plan = find(request)
      const { deliveryMethod, locationId, deliveryAddressId } = request.body
      // A plan has either a store or an address: each branch sets one and clears the other, so the
      // two never contradict each other after this call.
      if (deliveryMethod === 'ClickAndCollect') {
        if (!locationId || !findCentre(locationId)) throw new Refusal(422, 'There is no such store')
        Object.assign(plan, { storeId: locationId, addressId: undefined })
      } else {
        // The address must be one of the customer's own saved addresses.
        const known = requireCustomer(request).deliveryAddresses.some(({ id }) => id === deliveryAddressId)
        if (!known) throw new Refusal(422, 'There is no such address')
        Object.assign(plan, { storeId: undefined, addressId: deliveryAddressId })
      }
      return reply.code(204).send()
    },
  )

  app.post<ById & { Body: { returnUrl: string; cancelUrl: string } }>(
    '/api/v1/subscription/:id/billing-agreement',
    body({ returnUrl: text, cancelUrl: text }),
    (request) => {
      // Called only for its check that the plan belongs to this customer; the result isn't needed.
      find(request)
      const { returnUrl, cancelUrl } = request.body
      // The amount is zero because this only asks for an agreement. The payment starts as
      // Challenged and must have become Authorised before the capture route accepts it.
      const { id, key } = startPayment(request, undefined, {
        amount: 0,
        with: { method: 'PayPal' },
        status: 'Challenged',
        returnTo: { approved: returnUrl, cancelled: cancelUrl },
      })
      // The two values differ in use: key goes into the approval address, while id returns to the
      // app, which sends it back as tokenId to capture.
      return { approvalUrl: `${outsideOrigin(request)}/paypal/approve?token=${key}`, tokenId: id }
    },
  )
  app.post<ById & { Body: { tokenId: string } }>(
    '/api/v1/subscription/:id/capture-billing-agreement',
    body({ tokenId: text }),
    (request, reply) => {
      const plan = find(request)
      // An unknown tokenId gives undefined here and is refused just like an agreement still
      // waiting for approval.
      if (payments(request)[request.body.tokenId]?.status !== 'Authorised')
        throw new Refusal(422, 'The agreement isn’t approved')
      // The card is cleared so that the plan has a single means of payment.
      Object.assign(plan, { provider: 'PayPal', card: undefined })
      return reply.code(204).send()
    },
  )
  app.post('/api/v1/subscriptions', (request, reply) => {
    own(request)
    return reply.code(201).send()
  })
})
