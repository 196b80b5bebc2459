import { i18n } from './i18n'

/** The lookup for components. The language never changes, so there is nothing to subscribe to. */
export const useTranslation = () => i18n
