import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import type { ListIn, WithLists } from './contract/with-lists'

export const isDefined = <T>(value: T): value is NonNullable<T> => value !== null && value !== undefined

/** The same test under the name that reads well as a list filter. */
export const notEmpty = isDefined

export const isString = (value: unknown): value is string => typeof value === 'string'

export const hasData = <T extends object>(
  result: T,
): result is T & { data: NonNullable<T extends { data?: infer D } ? D : unknown> } =>
  Object.hasOwn(result, 'data')

export const isFetchBaseQueryError = (value: unknown): value is FetchBaseQueryError =>
  typeof value === 'object' && value !== null && 'status' in value

/** The server doesn't know what was asked for. */
export const isGone = (error: unknown) => isFetchBaseQueryError(error) && error.status === 404

/** What was begun at the server is there no longer. Some servers then call its id a bad request. */
export const isOver = (error: unknown) =>
  isFetchBaseQueryError(error) && [400, 404, 410].some((status) => status === error.status)

/** The server has understood what was asked for and doesn't do it, in whatever words. */
export const isRefused = (error: unknown) =>
  isFetchBaseQueryError(error) &&
  typeof error.status === 'number' &&
  error.status >= 400 &&
  error.status < 500 &&
  ![401, 403, 408, 429].includes(error.status)

/** The entries of an answer's list that have all the fields named, which they can't be shown without. */
export const complete = <Entry extends object, Field extends keyof Entry>(
  entries: readonly Entry[] | undefined,
  ...fields: Field[]
) =>
  (entries ?? []).filter((entry): entry is Entry & Required<Pick<Entry, Field>> =>
    fields.every((field) => isDefined(entry[field])),
  )

/** What an answer says, with the lists named: one that is empty may have been left out. No body stays none. */
export const withLists = <Entry extends object, Name extends ListIn<Entry>>(entry: Entry, ...names: Name[]) =>
  (isDefined(entry)
    ? { ...Object.fromEntries(names.map((name) => [name, []])), ...entry }
    : undefined) as WithLists<Entry, Name>

/** Query parameters without the absent ones. */
export const stripUndefinedFromObject = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>

type Reading = { isSuccess: boolean; data?: unknown }

/** A failed reading still holds what was read before. Whoever needs to know how things stand now goes without it. */
export const onlyNew = <Result extends Reading>(result: Result) =>
  (result.isSuccess ? result : { ...result, data: undefined }) as
    Extract<Result, { isSuccess: true }> | (Exclude<Result, { isSuccess: true }> & { data?: undefined })
