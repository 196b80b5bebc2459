import { createInstance } from 'i18next'

import type { KeyUnder, Known, TextKey } from './text-key'
import { firstTexts } from './texts/first-texts'

/** The locale in which money is formatted. */
export const locale = 'en-GB'

export type TextValues = Record<string, unknown>

const instance = createInstance()

void instance.init({
  lng: 'en',
  fallbackLng: 'en',
  ns: 'translation',
  defaultNS: 'translation',
  // Modules translate while they load, so the table must be in place when this module ends.
  initAsync: false,
  nsSeparator: false,
  debug: false,
  returnedObjectHandler: (key) => key,
  // Values are shown as they are. What a value contains is never looked up or filled in its turn.
  interpolation: { escapeValue: false, skipOnVariables: true },
})

/** Screens ask for the same texts each time that they are drawn. */
const plainTexts = new Map<string, string>()

/** Adds the texts of a section that loads later. */
export const addTexts = (more: object) => {
  instance.addResourceBundle('en', 'translation', more, true)
  plainTexts.clear()
}
addTexts(firstTexts)

const lookUp = (key: string, values?: TextValues): string => {
  // Most texts are ready as they stand, and the first screen asks for many at once.
  const ready: unknown = values ? undefined : instance.getResource('en', 'translation', key)
  if (typeof ready === 'string' && !/[{$]/.test(ready)) return ready
  const text: unknown = instance.t(key, { ...values, nest: false })
  return typeof text === 'string' ? text : key
}

/** The text at a key path, its placeholders filled; the path itself where there is no text. */
const t = <Key extends string>(key: Known<Key>, values?: TextValues): string => {
  if (values) return lookUp(key, values)
  const text = plainTexts.get(key) ?? lookUp(key)
  plainTexts.set(key, text)
  return text
}

/** Fills the placeholders of a text that was already looked up. */
export const fillText = (text: string, values: TextValues = {}): string =>
  instance.services.interpolator.interpolate(text, values, 'en', {})

/** The texts of one group: `const say = under('Account.Skip')`, then `say('title')`. All may share some values. */
const under =
  <Group extends string>(group: Group, shared?: TextValues) =>
  (key: KeyUnder<Group>, values?: TextValues) =>
    t(`${group}.${key}` as TextKey, shared || values ? { ...shared, ...values } : undefined)

/** As `under`, for what is made while modules load, such as the rules of a form: each text is looked up when it is shown. */
const later =
  <Group extends string>(group: Group) =>
  (key: KeyUnder<Group>) =>
  () =>
    t(`${group}.${key}` as TextKey)

/** The one way to texts. No function needs `this`: it may be taken off and called later. */
export const i18n = { t, under, later }

export default i18n
