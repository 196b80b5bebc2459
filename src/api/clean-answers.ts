import type { Query } from './request-options'

const isEmpty = (entry: unknown) =>
  entry === null || (typeof entry === 'object' && !Array.isArray(entry) && !Object.keys(entry).length)

/** A price that is null says that something can't be bought, an absent one doesn't. */
const isBlank = ([name, field]: [string, unknown]) => field === null && name !== 'base'

/** Columns and paragraphs: a blank one keeps its place, else those after it would move. */
const inPlace = ['headers', 'body', 'termsAndConditionsItems', 'children']

const cleanField = (name: string, field: unknown, isRichText: boolean) => {
  // Only its keys count.
  if (name === 'matchingTemporaryPets') return field
  // An id is compared and sent as a text, whatever an answer has made of its digits.
  if (typeof field === 'number' && /^id$|Id$/.test(name)) return String(field)
  // The pieces of a rich text have no places, and it isn't drawn with a blank one.
  return clean(field, inPlace.includes(name) && !isRichText)
}

const clean = (value: unknown, isInPlace: boolean): unknown => {
  if (Array.isArray(value)) {
    // A list in a list is a row of a table.
    const entries = value.map((entry) => clean(entry, true))
    return isInPlace ? entries.map((entry) => entry ?? '') : entries.filter((entry) => !isEmpty(entry))
  }
  if (typeof value !== 'object' || value === null) return value
  const isRichText = '_type' in value && value._type === 'block'
  return Object.fromEntries(
    Object.entries(value)
      .filter((field) => !isBlank(field))
      .map(([name, field]) => [name, cleanField(name, field, isRichText)]),
  )
}

/** What was left blank is as good as absent: without fields that are null, and without empty entries of lists. */
export const withoutBlanks = (answer: unknown) => clean(answer, false)

export const withCleanAnswers =
  (query: Query): Query =>
  async (...request) => {
    const answer = await query(...request)
    return answer.error ? answer : { ...answer, data: withoutBlanks(answer.data) }
  }
