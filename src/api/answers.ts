import type { BaseQueryApi, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query'

import type { RootState } from '@/app/store'
import { storeOf, type StoreApi } from '@/store/store-of'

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

/** Errors that leave open whether the server has done what it was asked, or what came of it. */
export const isAnswerLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' ||
  status === 'TIMEOUT_ERROR' ||
  (typeof status === 'number' && (status < 300 || status >= 500))

/** The id of what was created is the last part of its address. */
export const createdId = ({ meta }: Answer) =>
  meta?.response?.headers.get('location')?.split('/').at(-1) || undefined

type Needed<Id, Argument> = {
  select: (state: RootState, argument: Argument) => Id | null | undefined
  refusal: ReturnType<typeof localFailure>
  /** Nothing is selected before it has resolved. */
  when?: ((getState: () => RootState) => Promise<unknown>) | undefined
  /** Fails once the customer has signed out: what is to follow an answer would be done to the next one. */
  isPersonal?: boolean
}

/** Something that a request can't do without, mostly of the state, and what is said when it is missing. */
export const needed = <Id, Argument = unknown>(
  select: Needed<Id, Argument>['select'],
  refusal: string,
  when?: Needed<Id, Argument>['when'],
): Needed<Id, Argument> => ({ select, refusal: localFailure(refusal), when })

type Asked<Argument, Id> = StoreApi & { argument: Argument; id: Id; send: Send }

type Endpoint<Argument, Data, Id> = {
  /** Handed to `request`. Nothing is sent without it. */
  needs?: Needed<Id, NoInfer<Argument>>
  request: (argument: Argument, id: Id, state: RootState) => string | FetchArgs | Promise<string | FetchArgs>
  /** What is to be done once the server has answered, a refusal too. The endpoint ends after it. */
  onAnswer?: (answer: Answer, asked: Asked<Argument, Id>) => unknown
  /** The one status that counts as a success. Without it, any does. */
  status?: number
  /** What is read when there is nothing yet, which a server may tell by a 404 or an empty answer. */
  none?: unknown
  /** What the endpoint gives; an answer without it is a failure. */
  read: (body: unknown, answer: Answer, argument: Argument) => Data | undefined
}

/** What was to be removed and isn't there is gone: a browser may have sent the request twice by itself. */
const isGone = (request: string | FetchArgs, { error }: Answer) =>
  error?.status === 404 && typeof request === 'object' && request.method === 'DELETE'

/** An endpoint as data: `queryFn: asks({ … })`. */
export const asks =
  <Argument, Data, Id>({
    needs,
    request,
    onAnswer,
    status,
    none,
    read,
  }: Endpoint<Argument, Data, Id>): Ask<Argument, Data> =>
  async (argument, api, _options, send) => {
    const { dispatch, getState } = storeOf(api)
    const { departures } = getState().auth
    const hasLeft = () => needs?.isPersonal && getState().auth.departures !== departures
    await needs?.when?.(getState)
    const state = getState()
    const id = needs?.select(state, argument) as Id
    if (needs && (!id || hasLeft())) return needs.refusal
    const sent = await request(argument, id, state)
    const answer = await send(sent)
    if (needs && hasLeft()) return needs.refusal
    await onAnswer?.(answer, { argument, id, dispatch, getState, send })
    const actual = answer.meta?.response?.status ?? 0
    const isNone = none !== undefined && (answer.error ? actual === 404 : !answer.data)
    const isRemoved = isGone(sent, answer)
    if (answer.error && !isNone && !isRemoved) return { error: answer.error }
    const isExpected = isNone || isRemoved || status === undefined || status === actual
    const data = isExpected ? read(isNone ? none : answer.data, answer, argument) : undefined
    return data === undefined ? { error: { status: actual, data: answer.data } } : { data }
  }
