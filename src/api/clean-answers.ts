import type { BaseQueryFn, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

import type { RequestOptions } from './request-options'

type Query = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError, RequestOptions, FetchBaseQueryMeta>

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

/** A refusal may come as a text or a page: its status counts all the same. */
export const readBody = async (response: Response): Promise<unknown> => {
  const text = await response.text()
  try {
    return text ? JSON.parse(text) : null
  } catch (error) {
    const isText = response.headers.get('content-type')?.startsWith('text/plain')
    if (response.ok && !isText) throw error
    return text
  }
}

export const withCleanAnswers =
  (query: Query): Query =>
  async (...request) => {
    const answer = await query(...request)
    return answer.error ? answer : { ...answer, data: withoutBlanks(answer.data) }
  }
