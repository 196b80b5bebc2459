import type { AccordionElement } from '@/features/content/types'
import type { i18n } from '@/i18n/i18n'

/** The questions with their answers, whose texts stand beside each other. */
export const questionsOf = (t: typeof i18n.t, keys: string[]): AccordionElement[] =>
  keys.map((key) => ({
    title: t(`PetPlan.FaqContent.${key}`),
    content: { bodyText: t(`PetPlan.FaqContent.${key}Content`) },
  }))
