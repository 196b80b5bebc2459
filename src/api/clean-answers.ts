import type { Query } from './request-options'

const isEmpty = (entry: unknown) =>
  entry === null || (typeof entry === 'object' && !Array.isArray(entry) && !Object.keys(entry).length)

/** A price that is null says that something can't be bought, an absent one doesn't. */
const isBlank = ([name, field]: [string, unknown]) => field === null && name !== 'base'

/** What was left blank is as good as absent: without fields that are null, and without empty entries of lists. */
export const withoutBlanks = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutBlanks).filter((entry) => !isEmpty(entry))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value)
      .filter((field) => !isBlank(field))
      .map(([name, field]) => [name, withoutBlanks(field)]),
  )
}

export const withCleanAnswers =
  (query: Query): Query =>
  async (...request) => {
    const answer = await query(...request)
    return answer.error ? answer : { ...answer, data: withoutBlanks(answer.data) }
  }
