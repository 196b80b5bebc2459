import type { FoundCentre, FoundCentres } from '@/features/pet-care-centres/pet-care-centres-api'

import { explain, follow, noHistory, type FinderState } from './no-results'

const all = { retail: true, vets: true, groom: true }
const onlyVets = { retail: false, vets: true, groom: false }
const empty = (): FoundCentres => ({ petCareCentres: [] })
const found: FoundCentres = { petCareCentres: [{} as FoundCentre] }
const start: FinderState = { data: undefined, filters: all, searchTerm: '', isFetching: false }

/** What is said after each change of the screen. */
const tell = (...changes: Partial<FinderState>[]) => {
  let now = start
  let history = noHistory
  return changes.map((change) => {
    now = { ...now, ...change }
    history = follow(history, now)
    expect(follow(history, now)).toBe(history)
    return explain(history, now)
  })
}

const type = (searchTerm: string) => ({ searchTerm })
const ask = { isFetching: true }
const answer = (data: FoundCentres) => ({ data, isFetching: false })

test('an unknown place is to blame, until another one is typed', () => {
  expect(tell(type('Zzyx'), ask, answer(empty()), type('Zzy'))).toEqual([
    undefined,
    undefined,
    'place',
    undefined,
  ])
  // No filter can have taken away what never was there.
  expect(
    tell(type('Zzyx'), ask, answer(empty()), { filters: onlyVets, ...ask }, answer(empty())).at(-1),
  ).toBe('place')
})

test('filters are to blame for places that they hide', () => {
  const steps = [type('Ayr'), ask, answer(found), { filters: onlyVets, ...ask }, answer(empty())]
  expect(tell(...steps).at(-1)).toBe('filters')
  expect(tell(...steps, { filters: all, ...ask }, answer(found)).at(-1)).toBeUndefined()
})

test('the answer to an earlier search explains nothing', () => {
  const old = empty()
  expect(tell(type('Zzyx'), ask, answer(old), type('Ayr'), ask, answer(old)).slice(3)).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  // Nothing was typed: the search was for a position.
  expect(tell(ask, answer(empty())).at(-1)).toBeUndefined()
})
