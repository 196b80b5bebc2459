import type { FastifyInstance } from 'fastify'

export type Router = (app: FastifyInstance) => void

/** Each file in routers/ default-exports one; the server finds and mounts them by itself. */
export const defineRouter = (router: Router): Router => router

type Schema = Record<string, unknown>

/** A JSON schema for a body: the named fields are required, others may come along. */
export const body = (required: Record<string, Schema>, optional: Record<string, Schema> = {}) => ({
  schema: {
    body: {
      type: 'object',
      required: Object.keys(required),
      properties: { ...required, ...optional },
    },
  },
})

export const text = { type: 'string', minLength: 1 }
export const anyText = { type: ['string', 'null'] }
export const number = { type: 'number' }
export const flag = { type: 'boolean' }
export const list = (items: Schema) => ({ type: 'array', items })
export const oneOf = (...values: string[]) => ({ type: 'string', enum: values })
