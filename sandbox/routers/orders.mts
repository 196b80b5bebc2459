import type { FastifyRequest } from 'fastify'

import { asConfirmation, placeOrder } from '../checkout/place-order.mts'
import { notFound } from '../core/refusal.mts'
import { body, defineRouter, text } from '../core/router.mts'
import { accounts, requireCustomer, requireGuest } from '../customers/customers.mts'
import { asOrder, orders } from '../customers/orders.mts'

type Tracking = { Params: { id: string }; Querystring: { emailAddress?: string } }

export default defineRouter((app) => {
  app.post<{ Body: { checkoutId: string } }>(
    '/api/v1/orders',
    body({ checkoutId: text }),
    (request, reply) => {
      const { orderId } = placeOrder(request, request.body.checkoutId)
      return reply.code(201).header('location', `/api/v1/orders/${orderId}`).send()
    },
  )
  for (const [area, find] of Object.entries({
    'customers/me': requireCustomer,
    guests: (request: FastifyRequest) => requireGuest(request).customer,
  }))
    app.get<{ Params: { id: string } }>(`/api/v1/${area}/orders/:id/summary`, (request) => {
      const { globalCustomerId } = find(request)
      const order = orders(request).find(({ orderId }) => orderId === request.params.id)
      if (order?.basket.customerId !== globalCustomerId) throw notFound('The order')
      return asConfirmation(request, order)
    })

  app.get('/api/v1/orders/customers/me/history', (request) => {
    const { globalCustomerId } = requireCustomer(request)
    return {
      orders: orders(request)
        .filter(({ basket }) => basket.customerId === globalCustomerId)
        .map((order) => asOrder(request, order)),
    }
  })

  app.get<Tracking>('/api/v1/tracking/:id', (request) => {
    const order = orders(request).find(({ orderId }) => orderId === request.params.id)
    const customer = accounts(request)[order?.basket.customerId ?? '']?.customer
    const owner = order?.emailAddress ?? customer?.email.emailAddress
    // A wrong address tells nobody that the order exists.
    if (!order || owner?.toLowerCase() !== request.query.emailAddress?.toLowerCase())
      throw notFound('The order')
    return asOrder(request, order)
  })
})
