import type { FastifyRequest } from 'fastify'

/** The address of the content network as the caller reaches it; it ends in "/". */
export const cdnOf = (request: FastifyRequest) => `${request.protocol}://${request.host}/cdn/`
