import { readdirSync } from 'node:fs'
import compress from '@fastify/compress'
import cors from '@fastify/cors'
import Fastify, { type FastifyError, type FastifyInstance, type FastifyRequest } from 'fastify'

import { changeAnswers } from './answers.mts'
import { serveApp } from './files.mts'
import { guardGateway, refuseUnknown, rememberMethods } from './gateway.mts'
import { takeHabits } from './habits.mts'
import { problem, Refusal } from './refusal.mts'
import { recordRequests } from './requests.mts'
import type { Router } from './router.mts'

const loopback = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/

function readBodies(app: FastifyInstance) {
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: FastifyRequest, text: string) => Object.fromEntries(new URLSearchParams(text)),
  )
  const readForm = async (request: FastifyRequest, bytes: Buffer) => {
    const headers = { 'content-type': request.headers['content-type'] ?? '' }
    try {
      const form: unknown = await new Response(new Uint8Array(bytes), { headers }).formData()
      // The phone platform's types, which know less of forms, shadow Node's here.
      return Object.fromEntries(form as Iterable<[string, unknown]>)
    } catch {
      throw new Refusal(400, 'The form could not be read')
    }
  }
  app.addContentTypeParser<Buffer>('multipart/form-data', { parseAs: 'buffer' }, readForm)
}

async function mountRouters(app: FastifyInstance) {
  const folder = new URL('../routers/', import.meta.url)
  for (const name of readdirSync(folder).toSorted()) {
    if (!name.endsWith('.mts') || name.endsWith('.test.mts')) continue
    const { default: router } = (await import(new URL(name, folder).href)) as { default: Router }
    router(app)
  }
}

/** The whole sandbox, not yet listening. `dist` is the folder of the built browser app. */
export async function makeServer({ dist }: { dist?: string } = {}) {
  const app = Fastify({
    bodyLimit: 20_000_000,
    forceCloseConnections: true,
    // A busy machine may halt an app for minutes between its connection and its request.
    http: { headersTimeout: 0 },
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false, allowUnionTypes: true } },
  })
  const methodsOf = rememberMethods(app)
  await app.register(cors, {
    origin: loopback,
    credentials: true,
    exposedHeaders: ['location'],
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    maxAge: 600,
  })
  readBodies(app)
  recordRequests(app)
  guardGateway(app)
  changeAnswers(app)
  takeHabits(app)
  // After what changes answers, which reads them.
  await app.register(compress, { encodings: ['gzip'] })

  app.setErrorHandler((error: FastifyError | Refusal, _request, reply) => {
    const status = error.statusCode ?? 500
    if (status >= 500) process.stderr.write(`${error.stack}\n`)
    const extra = error instanceof Refusal ? error.extra : {}
    return reply.code(status).send(problem(status, error.message, extra))
  })
  const sendApp = await serveApp(app, dist)
  app.setNotFoundHandler(
    (request, reply) => sendApp(request, reply) ?? refuseUnknown(request, reply, methodsOf),
  )
  await mountRouters(app)
  return app
}
