import { addTexts } from './i18n'

let loading: Promise<void> | undefined

/**
 * Brings the texts that lie beyond the first screen's. A screen's code may be there before them: what it makes while it
 * loads takes its texts by `later`.
 */
export const loadLateTexts = () =>
  (loading ??= import('./texts/texts').then(
    ({ texts }) => addTexts(texts),
    (error: unknown) => {
      loading = undefined
      throw error
    },
  ))
