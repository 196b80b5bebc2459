import { i18n } from '@/i18n/i18n'

/** The texts of a question, as most dialogs name them. */
export const dialogTexts = (prefix: string) => ({
  title: i18n.t(`${prefix}.title`),
  body: i18n.t(`${prefix}.message`),
  confirmLabel: i18n.t(`${prefix}.confirmText`),
  cancelLabel: i18n.t(`${prefix}.cancelText`),
})
