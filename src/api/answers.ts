import type { BaseQueryApi, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

import type { RootState } from '@/app/store'

export type Answer = { data?: unknown; error?: FetchBaseQueryError; meta?: FetchBaseQueryMeta }
export type Send = (request: string | FetchArgs) => Answer | PromiseLike<Answer>

export type Outcome<Data> =
  { data: Data; error?: undefined } | { error: FetchBaseQueryError; data?: undefined }

/** What runs when an endpoint is asked: the `queryFn` of the request library. */
export type Ask<Argument, Data> = (
  argument: Argument,
  api: Pick<BaseQueryApi, 'dispatch' | 'getState'>,
  options: unknown,
  send: Send,
) => Promise<Outcome<Data>>

export type Success = { isSuccess: true }
export const success = (): Success => ({ isSuccess: true })

/** What an endpoint answers when it has nothing to ask the server with. */
export const localFailure = (data: string) => ({ error: { status: 400, data } }) as const

/** Errors that leave open whether the server has done what it was asked. */
export const isAnswerLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || (typeof status === 'number' && status >= 500)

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

type Needed<Id> = {
  select: (state: RootState) => Id | null | undefined
  refusal: ReturnType<typeof localFailure>
  /** Nothing is selected before it has resolved. */
  when?: ((getState: () => RootState) => Promise<unknown>) | undefined
}

/** Something of the state that a request can't do without, and what is said when it is missing. */
export const needed = <Id>(
  select: Needed<Id>['select'],
  refusal: string,
  when?: Needed<Id>['when'],
): Needed<Id> => ({ select, refusal: localFailure(refusal), when })

type Endpoint<Argument, Data, Id> = {
  /** Handed to `request`. Nothing is sent without it. */
  needs?: Needed<Id>
  request: (argument: Argument, id: Id, state: RootState) => string | FetchArgs
  /** The one status that counts as a success. Without it, any does. */
  status?: number
  /** What the endpoint gives; an answer without it is a failure. */
  read: (body: unknown, answer: Answer) => Data | undefined
}

/** What was to be removed and isn't there is gone: a browser may have sent the request twice by itself. */
const isGone = (request: string | FetchArgs, { error }: Answer) =>
  error?.status === 404 && typeof request === 'object' && request.method === 'DELETE'

/** An endpoint as data: `queryFn: asks({ … })`. */
export const asks =
  <Argument, Data, Id>({ needs, request, status, read }: Endpoint<Argument, Data, Id>) =>
  async (
    argument: Argument,
    { getState }: Pick<BaseQueryApi, 'getState'>,
    _options: unknown,
    send: Send,
  ): Promise<Outcome<Data>> => {
    await needs?.when?.(getState as () => RootState)
    const state = getState() as RootState
    const id = needs?.select(state)
    if (needs && !id) return needs.refusal
    const sent = request(argument, id as Id, state)
    const answer = await send(sent)
    const isRemoved = isGone(sent, answer)
    if (answer.error && !isRemoved) return { error: answer.error }
    const actual = answer.meta?.response?.status ?? 0
    const isExpected = isRemoved || status === undefined || status === actual
    const data = isExpected ? read(answer.data, answer) : undefined
    return data === undefined ? { error: { status: actual, data: answer.data } } : { data }
  }
