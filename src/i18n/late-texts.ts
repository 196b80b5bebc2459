import { addTexts } from './i18n'

let loading: Promise<void> | undefined

/** Brings the texts beyond the first screen's. Modules translate while they load, so these come before them. */
export const loadLateTexts = () =>
  (loading ??= import('./texts/texts').then(
    ({ texts }) => addTexts(texts),
    (error: unknown) => {
      loading = undefined
      throw error
    },
  ))
