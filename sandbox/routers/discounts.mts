import type { FastifyRequest } from 'fastify'

import { cdnOf } from '../content/cdn.mts'
import { topOffers } from '../content/offers.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { requireCustomer } from '../customers/customers.mts'
import { asDetails, asDiscount, vouchersOf } from '../customers/vouchers.mts'

const base = '/api/v1/discounts/customer-discount/me'

export default defineRouter((app) => {
  const find = (request: FastifyRequest, id: string) => {
    requireCustomer(request)
    const voucher = vouchersOf(request).find((held) => held.id === id)
    if (!voucher) throw notFound('The voucher')
    return voucher
  }

  app.get(base, (request) => {
    requireCustomer(request)
    return { discounts: vouchersOf(request).map(asDiscount) }
  })
  app.get('/api/v1/discounts/discounts/top-offers', (request) => ({ discounts: topOffers(cdnOf(request)) }))
  app.get<{ Params: { id: string; height: string; width: string } }>(
    `${base}/discount/:id/:height/:width`,
    (request) => {
      const { id, height, width } = request.params
      const { vipNumber = '' } = requireCustomer(request)
      return asDetails(find(request, id), vipNumber, Number(width) || 310, Number(height) || 160)
    },
  )
  app.post<{ Params: { id: string } }>(`${base}/discount/:id/seen`, (request, reply) => {
    find(request, request.params.id).isNew = false
    return reply.code(204).send()
  })
})
