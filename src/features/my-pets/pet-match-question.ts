import { i18n } from '@/i18n/i18n'

/** Tells a customer that a pet they described is among their own already. */
export const petMatchQuestion = (body: 'body' | 'multiplePetsBody' = 'body') => ({
  id: 'pet-match',
  title: i18n.t('CreateHealthPlan.PetMatchModal.title'),
  body: i18n.t(`CreateHealthPlan.PetMatchModal.${body}`),
  confirmLabel: i18n.t('CreateHealthPlan.PetMatchModal.cta'),
})
