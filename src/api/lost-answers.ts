import type { BaseQueryApi, FetchArgs } from '@reduxjs/toolkit/query'

import type { RootState } from '@/app/store'

import { isAnswerLost, success, type Outcome, type Send } from './answers'

type Endpoint<Argument, Data> = (
  argument: Argument,
  api: Pick<BaseQueryApi, 'getState'>,
  options: unknown,
  send: Send,
) => Promise<Outcome<Data>>

type Listed<Argument, Data, Entry> = {
  /** Where the things are listed that the endpoint adds or removes. */
  list: (state: RootState) => string | FetchArgs
  entries: (body: unknown) => Entry[]
  /** What tells the thing in that list. */
  describe: (argument: Argument) => Partial<Entry>
  /** What the endpoint gives when the list holds this, or no such thing. Nothing when the change wasn't made. */
  read: (entry: Entry | undefined) => Data | undefined
}

/** The server may write a postcode or a date its own way. */
const plain = (value: unknown) =>
  JSON.stringify(value ?? '')
    .replaceAll(/[^\p{L}\p{N}]/gu, '')
    .toLowerCase()

/**
 * An endpoint that changes a list, once, though its answer gets lost and the customer tries again: the list itself
 * tells whether the change was made.
 */
export const confirmedByList = <Argument, Data, Entry extends object>(
  change: Endpoint<Argument, Data>,
  { list, entries, describe, read }: Listed<Argument, Data, Entry>,
): Endpoint<Argument, Data> => {
  /** Changes that were once sent and never answered. */
  const unclear = new Set<string>()

  return async (argument, api, options, send) => {
    const description = Object.entries(describe(argument))
    const key = JSON.stringify(description)

    /** Nothing when the list can be read and the change wasn't made. */
    const findChange = async (): Promise<Outcome<Data> | undefined> => {
      const answer = await send(list(api.getState() as RootState))
      if (answer.error) return { error: answer.error }
      const entry = entries(answer.data).findLast((listed) =>
        description.every(([name, value]) => plain(listed[name as keyof Entry]) === plain(value)),
      )
      const data = read(entry)
      return data && { data }
    }

    const former = unclear.has(key) ? await findChange() : undefined
    if (former) return former
    const result = await change(argument, api, options, send)
    if (!result.error || !isAnswerLost(result.error)) return result
    unclear.add(key)
    const found = await findChange()
    return found?.data ? found : result
  }
}

/** For `read` of a removal. */
export const successIfGone = (entry: unknown) => (entry ? undefined : success())
