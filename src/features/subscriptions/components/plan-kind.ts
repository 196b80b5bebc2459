import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

import { colours } from '@/components/design-system'

/** How each kind of plan looks: health plans in green, Tidewell in violet. */
export const planLook = (isHealthPlan: boolean) =>
  isHealthPlan
    ? { strong: colours.brand.dark.value, soft: colours.health.base.value }
    : { strong: colours.subscription.base.value, soft: colours.subscription.light.value }

export const isHealth = (type: string | undefined) => type === 'HealthPlan'

const dayOf = (date: string | undefined) => {
  const day = parseISO(date ?? '')
  return isValid(day) ? day : undefined
}

/** "Tue, 5th Mar 2024", or nothing for what is no date. */
export const longDate = (date: string | undefined) => {
  const day = dayOf(date)
  return day && format(day, 'eee, do LLL yyyy')
}

/** "Tue 5 Mar 2024". */
export const shortDate = (date: string | undefined) =>
  dayOf(date)
    ?.toLocaleDateString('en-GB', { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric' })
    .replace(',', '')
