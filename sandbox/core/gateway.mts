import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'

import { problem, Refusal, unauthorised } from './refusal.mts'
import { tokenOf } from './tokens.mts'

/** What the gateway before the services refuses, whatever the path behind it. */
export function guardGateway(app: FastifyInstance) {
  app.addHook('onRequest', async (request) => {
    if (!request.url.startsWith('/api/') || request.method === 'OPTIONS') return
    if (!request.headers['ocp-apim-subscription-key'])
      throw new Refusal(401, 'The header Ocp-Apim-Subscription-Key is missing')
    if (request.headers.authorization && !((tokenOf(request)?.until ?? 0) > Date.now())) throw unauthorised()
  })
}

/** Knows which methods each path has, to tell a wrong method from an unknown path. */
export function rememberMethods(app: FastifyInstance) {
  const routes: { method: string; pattern: RegExp }[] = []
  app.addHook('onRoute', ({ method, url }) => {
    const pattern = new RegExp(
      `^${url
        .split('/')
        .map((part) => (part.startsWith(':') ? '[^/]+' : part === '*' ? '.*' : RegExp.escape(part)))
        .join('/')}$`,
    )
    for (const name of [method].flat()) if (name !== 'OPTIONS') routes.push({ method: name, pattern })
  })
  return (path: string) => [
    ...new Set(routes.filter(({ pattern }) => pattern.test(path)).map(({ method }) => method)),
  ]
}

export function refuseUnknown(
  request: FastifyRequest,
  reply: FastifyReply,
  methodsOf: (path: string) => string[],
) {
  const [path = ''] = request.url.split('?')
  const methods = methodsOf(path)
  if (methods.length === 0) return reply.code(404).send(problem(404, `There is nothing at ${path}`))
  return reply
    .code(405)
    .header('allow', methods.join(', '))
    .send(problem(405, `${path} takes ${methods.join(', ')}`))
}
