import { REGEX_UK_POSTCODE_VALIDATION } from './patterns'

/** The postcode that somebody has typed, without the blanks around it; nothing when it is none. */
export const postcodeIn = (text: string): string | undefined => {
  const postcode = text.trim()
  return REGEX_UK_POSTCODE_VALIDATION.test(postcode) ? postcode : undefined
}
