import { planAnswer, releaseAnswers, type AnswerPlan } from '../core/answers.mts'
import { notFound } from '../core/refusal.mts'
import { body, defineRouter, text } from '../core/router.mts'
import { changeState, closeSession, openSession, readState, sessionOf, stateNames } from '../core/session.mts'
import { expireAccessTokens } from '../core/tokens.mts'
import { forgetSignIns } from '../sign-in/grants.mts'

/** For tests and for a person with curl: README.md lists them. */
export default defineRouter((app) => {
  app.get<{ Params: { id: string }; Querystring: { next?: string } }>(
    '/sandbox/session/:id',
    (request, reply) => {
      openSession(request.params.id)
      const cookie = `sandbox-session=${encodeURIComponent(request.params.id)}; Path=/; SameSite=Lax`
      void reply.header('set-cookie', cookie)
      const { next } = request.query
      // Only a path of this server, never another site.
      return next && /^\/(?![/\\])/.test(next) ? reply.redirect(next) : reply.code(204).send()
    },
  )
  app.post('/sandbox/reset', (request, reply) => {
    const session = sessionOf(request)
    const { id } = session
    releaseAnswers(session)
    expireAccessTokens(id)
    forgetSignIns(id)
    closeSession(id)
    return reply.code(204).send()
  })

  app.get('/sandbox/answers', (request) => sessionOf(request).answers.map(({ plan }) => plan))
  app.post<{ Body: AnswerPlan }>('/sandbox/answers', body({ path: text }), (request, reply) => {
    sessionOf(request).answers.push(planAnswer(request.body))
    return reply.code(204).send()
  })
  app.post('/sandbox/answers/release', (request, reply) => {
    releaseAnswers(sessionOf(request))
    return reply.code(204).send()
  })
  app.delete('/sandbox/answers', (request, reply) => {
    const session = sessionOf(request)
    releaseAnswers(session)
    session.answers.length = 0
    return reply.code(204).send()
  })

  for (const log of ['requests', 'telemetry'] as const) {
    app.get(`/sandbox/${log}`, (request) => sessionOf(request)[log])
    app.delete(`/sandbox/${log}`, (request, reply) => {
      sessionOf(request)[log].length = 0
      return reply.code(204).send()
    })
  }

  app.get('/sandbox/state', () => stateNames())
  app.get<{ Params: { name: string } }>('/sandbox/state/:name', (request) => {
    if (!stateNames().includes(request.params.name)) throw notFound(`The state "${request.params.name}"`)
    return readState(sessionOf(request), request.params.name)
  })
  app.patch<{ Params: { name: string } }>('/sandbox/state/:name', (request, reply) => {
    if (!stateNames().includes(request.params.name)) throw notFound(`The state "${request.params.name}"`)
    changeState(sessionOf(request), request.params.name, request.body)
    return reply.code(204).send()
  })

  app.post<{ Body: { life?: number; refresh?: boolean } | null }>(
    '/sandbox/tokens/expire',
    (request, reply) => {
      const session = sessionOf(request)
      expireAccessTokens(session.id)
      if (request.body?.refresh) forgetSignIns(session.id)
      if (request.body?.life) session.tokenLife = request.body.life
      return reply.code(204).send()
    },
  )
})
