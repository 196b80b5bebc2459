import { colours } from '@/components/design-system'

const plan = colours.petplan

/** The two plans, each with its colours and the text of its name. */
export const essential = {
  name: 'essentialPlan',
  dark: plan['green-dark'].value,
  light: plan['green-light'].value,
}
export const forLife = {
  name: 'coveredForLifePlan',
  dark: plan.purple.value,
  light: plan['purple-light'].value,
}

export type PlanColumn = typeof essential
