import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query'

import type { RootState } from '@/app/store'

import { isAnswerLost, localFailure, success, type Ask, type Outcome, type Success } from './answers'

/** How a change is proved whose answer says nothing. */
type Proof<Argument, Data, Truth> = {
  /** Reads where the change can be seen. */
  truth: Ask<Argument, Truth>
  /** What the endpoint gives, if the change is seen there. */
  find: (now: Truth, argument: Argument, before: Truth) => Data | undefined
  /**
   * Only for a change that adds something: what tells one such addition from another. The truth is then read before the
   * change, too, since a like thing that was there already proves nothing.
   */
  adds?: (argument: Argument) => unknown
  /** The truth from before the change, where it is known without asking. */
  known?: (argument: Argument) => Truth | undefined
  /** The truth as it was last read, for when the server can't tell it but may still take an addition. */
  lastRead?: (argument: Argument, state: RootState) => Truth | undefined
  /** Nobody wants two: the same addition, asked for again while the first is under way, is that one. */
  isUnique?: boolean
}

const unknownOutcome = 'Nobody knows yet whether it was done'

/** Neither done nor refused: the change may have been made, or still be. Trying again never makes it twice. */
export const isOutcomeUnknown = (error: unknown) =>
  (error as { error?: unknown } | undefined)?.error === unknownOutcome

const unknown = (data: unknown) =>
  ({ error: { status: 'CUSTOM_ERROR', error: unknownOutcome, data } satisfies FetchBaseQueryError }) as const

/** After any other lost answer the server may still be at work. */
const isServerThrough = ({ status }: FetchBaseQueryError) =>
  status === 500 || status === 503 || (typeof status === 'number' && status < 300)

const customerOf = (api: Pick<BaseQueryApi, 'getState'>) => (api.getState() as RootState).customer.customerId

const departuresOf = (api: Pick<BaseQueryApi, 'getState'>) => (api.getState() as RootState).auth.departures

/**
 * An endpoint that changes something once, though its answer gets lost and the customer tries again. It ends as done,
 * as refused, or as unknown (`isOutcomeUnknown`).
 */
export const proved = <Argument, Data, Truth>(
  change: Ask<Argument, Data>,
  { truth, find, adds, known, lastRead, isUnique }: Proof<NoInfer<Argument>, NoInfer<Data>, Truth>,
): Ask<Argument, Data> => {
  /** The truth from before each addition that may still arrive. */
  const open = new Map<string, Truth>()
  const underWay = new Map<string, Promise<Outcome<Data>>>()

  return async (argument, api, options, send) => {
    const read = () => truth(argument, api, options, send)
    const customerId = customerOf(api)
    const departures = departuresOf(api)

    const settle = async (error: FetchBaseQueryError, before?: Truth): Promise<Outcome<Data>> => {
      // The next customer's things prove nothing.
      if (departuresOf(api) !== departures) return { error }
      const now = await read()
      const data = now.error ? undefined : find(now.data, argument, before ?? now.data)
      if (data !== undefined) return { data }
      return isAnswerLost(error) && (now.error || !isServerThrough(error)) ? unknown(error) : { error }
    }

    if (!adds) {
      const { data, error } = await change(argument, api, options, send)
      // Also after a refusal: what is asked for may have been done before, or in another tab.
      return error ? settle(error) : { data: data as Data }
    }

    const add = async (key: string): Promise<Outcome<Data>> => {
      const former = open.get(key)
      const certain = known?.(argument)
      const before = certain === undefined ? await read() : { data: certain }
      if (before.error) {
        if (former !== undefined) return unknown(before.error)
        // Nobody has asked for this reading: it forbids nothing, unless there is nobody to add anything either.
        if (isAnswerLost(before.error) && !isServerThrough(before.error)) return { error: before.error }
      }
      if (customerOf(api) !== customerId) return localFailure('The customer has left')
      const arrived = former && before.data && find(before.data, argument, former)
      open.delete(key)
      if (arrived !== undefined) return { data: arrived }

      const start = before.data ?? lastRead?.(argument, api.getState() as RootState)
      const result = await change(argument, api, options, send)
      if (!result.error || !isAnswerLost(result.error) || start === undefined) return result
      const settled = await settle(result.error, start)
      if (isOutcomeUnknown(settled.error)) open.set(key, start)
      return settled
    }
    const same = JSON.stringify([customerId, argument])
    const adding = (isUnique && underWay.get(same)) || add(JSON.stringify([customerId, adds(argument)]))
    underWay.set(same, adding)
    return adding.finally(() => underWay.delete(same))
  }
}

/** The server may write a postcode or a date its own way. */
const plain = (value: unknown) =>
  JSON.stringify(value ?? '')
    .replaceAll(/[^\p{L}\p{N}]/gu, '')
    .toLowerCase()

/** What the description leaves open may be anything. */
const isLike = <Entry extends object>(listed: Entry, description: Partial<Entry>) =>
  Object.entries(description).every(
    ([name, value]) => value === undefined || plain(listed[name as keyof Entry]) === plain(value),
  )

/** Proves an addition to a list by the entry that is like it and wasn't there before. */
export const newEntry = <Argument, Data, Entry extends object>(entry: {
  list: Ask<NoInfer<Argument>, Entry[]>
  id: keyof Entry
  like: (argument: Argument) => Partial<Entry>
  read: (entry: Entry) => Data
}): Proof<Argument, Data, Entry[]> => ({
  truth: entry.list,
  adds: entry.like,
  isUnique: true,
  find: (now, argument, before) => {
    const known = new Set(before.map((listed) => listed[entry.id]))
    const description = entry.like(argument)
    const added = now.findLast((listed) => !known.has(listed[entry.id]) && isLike(listed, description))
    return added && entry.read(added)
  },
})

/** Proves a change of an entry by what the list says of it now. */
export const changedEntry = <Argument, Entry extends object>(
  list: Ask<NoInfer<Argument>, Entry[]>,
  isIt: (entry: Entry, argument: Argument) => boolean,
  changes: (argument: Argument) => Partial<Entry>,
): Proof<Argument, Success, Entry[]> => ({
  truth: list,
  find: (now, argument) =>
    now.some((entry) => isIt(entry, argument) && isLike(entry, changes(argument))) ? success() : undefined,
})

/** Proves a removal from a list. */
export const noEntry = <Argument, Entry extends object>(
  list: Ask<NoInfer<Argument>, Entry[]>,
  isIt: (entry: Entry, argument: Argument) => boolean,
): Proof<Argument, Success, Entry[]> => ({
  truth: list,
  find: (now, argument) => (now.some((entry) => isIt(entry, argument)) ? undefined : success()),
})
