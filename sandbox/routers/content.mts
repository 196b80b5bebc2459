import type { FastifyRequest } from 'fastify'

import { bookingsCopy } from '../content/bookings.mts'
import { brandPages } from '../content/brand-pages.mts'
import { categoryPages } from '../content/category-pages.mts'
import { cdnOf } from '../content/cdn.mts'
import type { Documents, Reader } from '../content/document.mts'
import { memberCopy } from '../content/member-copy.mts'
import { shopMenu } from '../content/shop-menu.mts'
import { supportCopy, supportPages } from '../content/support.mts'
import { termsCopy } from '../content/terms.mts'
import { topProducts } from '../content/top-products.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'

interface ByEntity {
  Params: { key: string }
  Querystring: { entity?: string; type?: string }
}

const folders: Record<string, Documents> = {
  static: { ...memberCopy, ...shopMenu, ...supportCopy, ...bookingsCopy, ...termsCopy },
  cms: { ...categoryPages, ...brandPages, ...supportPages },
}

/** Query parameters reach the service escaped once more than the addresses that hold an entity. */
function decode(entity: string) {
  try {
    return decodeURIComponent(entity)
  } catch {
    return entity
  }
}

const readerOf = (request: FastifyRequest, entity = ''): Reader => ({
  request,
  entity: decode(entity),
  picture: (name, altText) => ({
    url: `${cdnOf(request)}images/${name}${/\.\w+$/.test(name) ? '' : '.png'}`,
    ...(altText !== undefined && { altText }),
  }),
})

export default defineRouter((app) => {
  for (const [folder, documents] of Object.entries(folders))
    app.get<ByEntity>(`/api/v1/content/${folder}/:key`, (request) => {
      const make = documents[request.params.key]
      if (!make) throw notFound(`The document ${request.params.key}`)
      return make(readerOf(request, request.query.entity))
    })
  app.get<ByEntity>('/api/v1/content/top-products', (request) =>
    topProducts(readerOf(request, request.query.entity), request.query.type),
  )
})
