import type { RegistrationFlow, StepCompletion } from '../../src/api/contract/registration.ts'
import { notFound, Refusal } from '../core/refusal.mts'
import { body, defineRouter, text } from '../core/router.mts'

const steps = [
  { name: 'About you', isOptional: false },
  { name: 'About your pet', isOptional: true },
  { name: 'Stay in touch', isOptional: false },
  { name: 'Tovenwick Club', isOptional: true },
]
const stepsOfFlows: Record<string, typeof steps> = {
  EnhancedEcommRegistrationFlow: steps,
  StandardEcommRegistrationFlow: steps.filter(({ name }) => name === 'About you' || name === 'Stay in touch'),
}

export default defineRouter((app) => {
  const flows = new Map<string, RegistrationFlow>()
  const find = (id: string) => {
    const flow = flows.get(id)
    if (!flow) throw notFound('The registration')
    return flow
  }

  app.post<{ Body: { registrationFlowName: string } }>(
    '/api/v1/registration-flows',
    body({ registrationFlowName: text }),
    (request, reply) => {
      const open = stepsOfFlows[request.body.registrationFlowName]
      if (!open) throw new Refusal(400, 'registrationFlowName names no flow')
      const id = crypto.randomUUID()
      const flow = { id, completeRegistrationSteps: [], incompleteRegistrationSteps: [...open] }
      flows.set(id, flow)
      return reply.code(201).send(flow)
    },
  )
  app.get<{ Params: { id: string } }>('/api/v1/registration-flows/:id', (request) => find(request.params.id))
  app.post<{ Params: { id: string }; Body: StepCompletion }>(
    '/api/v1/registration-flows/:id/complete-step',
    body({ stepName: text, validationEntityId: text }),
    (request) => {
      const flow = find(request.params.id)
      const index = flow.incompleteRegistrationSteps.findIndex(({ name }) => name === request.body.stepName)
      if (index === -1) throw new Refusal(400, 'stepName names no open step')
      flow.completeRegistrationSteps.push(...flow.incompleteRegistrationSteps.splice(index, 1))
      return flow
    },
  )
})
