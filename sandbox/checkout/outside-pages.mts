import { createServer } from 'node:http'
import type { FastifyInstance, FastifyRequest } from 'fastify'

let origin: string | undefined

/** Banks and PayPal have addresses of their own, so their pages are served on another port than the shop. */
export async function openOutsidePages(app: FastifyInstance) {
  const server = createServer((request, response) => app.routing(request, response))
  app.addHook('onClose', async () => {
    server.close()
    server.closeAllConnections()
  })
  await app.ready()
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const address = server.address()
  origin = `http://localhost:${typeof address === 'object' ? address?.port : address}`
}

export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`

/** Where outside pages are; without a port of their own, at the shop's. */
export const outsideOrigin = (request: FastifyRequest) => origin ?? originOf(request)
