import type { BaseQueryFn, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

type Query = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError, object, FetchBaseQueryMeta>

const isEmpty = (entry: unknown) =>
  entry === null || (typeof entry === 'object' && !Array.isArray(entry) && !Object.keys(entry).length)

/** What editors left blank is as good as absent: without fields that are null, and without empty entries of lists. */
export const withoutBlanks = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutBlanks).filter((entry) => !isEmpty(entry))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, field]) => field !== null)
      .map(([name, field]) => [name, withoutBlanks(field)]),
  )
}

/** Cleans the answers of those paths that give what editors wrote. */
export const withCleanAnswers =
  (query: Query, isWrittenByEditors: (path: string) => boolean): Query =>
  async (args, api, extraOptions) => {
    const answer = await query(args, api, extraOptions)
    const path = typeof args === 'string' ? args : args.url
    return answer.error || !isWrittenByEditors(path)
      ? answer
      : { ...answer, data: withoutBlanks(answer.data) }
  }
