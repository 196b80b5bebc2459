import { navigationTexts } from '@/i18n/texts/navigation'

/** What a screen is called that no heading names. */
export const pageNames: Partial<Record<string, string>> = navigationTexts.PageNames
