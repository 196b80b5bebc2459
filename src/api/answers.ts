import type { FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

export type Answer = { data?: unknown; error?: FetchBaseQueryError; meta?: FetchBaseQueryMeta }
export type Send = (request: string | FetchArgs) => Answer | PromiseLike<Answer>

export type Outcome<Data> =
  { data: Data; error?: undefined } | { error: FetchBaseQueryError; data?: undefined }

export type Success = { isSuccess: true }
export const success = (): Success => ({ isSuccess: true })

/** What an endpoint answers when it has nothing to ask the server with. */
export const localFailure = (data: string) => ({ error: { status: 400, data } }) as const

/** Any other answer than the one agreed on is a failure, a successful one too. */
export const expectStatus = <Data>(
  status: number,
  { data, error, meta }: Answer,
  read: (body: unknown) => Data,
): Outcome<Data> => {
  const actual = meta?.response?.status
  if (error) return { error }
  return actual === status ? { data: read(data) } : { error: { status: actual ?? 0, data } }
}

/** The id of what was created is the last part of its address. */
export const createdId = ({ meta }: Answer) =>
  meta?.response?.headers.get('location')?.split('/').at(-1) || undefined
