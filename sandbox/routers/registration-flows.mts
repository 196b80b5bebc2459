/*
 * Tracks how far a registration has come. Starting a flow stores a list of open steps under a new
 * id, and completing a step moves it from the incomplete list to the complete one. Steps may be
 * completed in whatever order the caller likes, but each call must name an existing customer.
 */
import type { RegistrationFlow, StepCompletion } from '../../src/api/contract/registration.ts'
import type { WithLists } from '../../src/api/contract/with-lists.ts'
import { notFound, Refusal } from '../core/refusal.mts'
import { body, defineRouter, text } from '../core/router.mts'
import { joinClub } from '../customers/club.mts'
import { accounts } from '../customers/customers.mts'

const steps = [
  { name: 'About you', isOptional: false },
  { name: 'About your pet', isOptional: true },
  { name: 'Stay in touch', isOptional: false },
  { name: 'Tovenwick Club', isOptional: true },
]
/**
 * The standard flow keeps two of the four steps, both of them mandatory.
 */
const stepsOfFlows: Record<string, typeof steps> = {
  EnhancedEcommRegistrationFlow: steps,
  StandardEcommRegistrationFlow: steps.filter(({ name }) => name === 'About you' || name === 'Stay in touch'),
}

export default defineRouter((app) => {
  // Created once with the router, so flows are found by id alone, whatever session asks.
  const flows = new Map<string, WithLists<RegistrationFlow>>()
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
      // The steps are copied because completing one splices it out of this array; without the
      // copy, later flows would start with that step missing.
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
      const { stepName, validationEntityId } = request.body
      const account = accounts(request)[validationEntityId]
      if (!account) throw new Refusal(400, 'validationEntityId names no customer')
      // Whoever couldn't sign in after the last step completes it once more.
      if (flow.completeRegistrationSteps.some(({ name }) => name === stepName)) return flow
      const index = flow.incompleteRegistrationSteps.findIndex(({ name }) => name === stepName)
      if (index === -1) throw new Refusal(400, 'stepName names no step')
      // splice returns the removed step in an array, so this one line takes it off one list and
      // adds it to the other.
      flow.completeRegistrationSteps.push(...flow.incompleteRegistrationSteps.splice(index, 1))
      // A repeated step has returned earlier, so this runs once per flow at most.
      if (stepName === 'Tovenwick Club') joinClub(account)
      return flow
    },
  )
})
