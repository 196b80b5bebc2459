import type { FoundCentres } from '@/features/pet-care-centres/pet-care-centres-api'

export type Filters = { retail: boolean; vets: boolean; groom: boolean }

export type FinderState = {
  data: FoundCentres | undefined
  filters: Filters
  searchTerm: string
  isFetching: boolean
}

type SearchHistory = {
  term?: string
  data?: FoundCentres | undefined
  /** The last search for another text than the one before it. */
  searched?: { term: string; filters: Filters; before: FoundCentres | undefined }
  hasHadResults: boolean
  shouldShowErrors: boolean
}

export const noHistory: SearchHistory = { hasHadResults: false, shouldShowErrors: false }

/** Follows the searches, so that an empty answer can be explained. Gives the same record when nothing changed. */
export const follow = (history: SearchHistory, now: FinderState): SearchHistory => {
  const { data, filters, searchTerm, isFetching } = now
  let next = history
  if (searchTerm !== history.term) next = { ...next, term: searchTerm, shouldShowErrors: false }
  if (data !== history.data)
    next = { ...next, data, hasHadResults: next.hasHadResults || Boolean(data?.petCareCentres.length) }
  if (isFetching && searchTerm !== history.searched?.term)
    next = {
      ...next,
      searched: { term: searchTerm, filters, before: data },
      hasHadResults: false,
      shouldShowErrors: true,
    }
  return next
}

/** Whether the place or the filters are to blame for an empty answer; nothing when there is nothing to say. */
export const explain = ({ searched, hasHadResults, shouldShowErrors }: SearchHistory, now: FinderState) => {
  const { data, filters, searchTerm } = now
  const isEmpty = data?.petCareCentres.length === 0
  // An answer from before the search says nothing about it.
  if (!shouldShowErrors || !searched || !isEmpty || data === searched.before) return undefined
  if (!searchTerm || searchTerm !== searched.term) return undefined
  const filtersHaveChanged =
    searched.filters.retail !== filters.retail ||
    searched.filters.vets !== filters.vets ||
    searched.filters.groom !== filters.groom
  return hasHadResults && filtersHaveChanged ? 'filters' : 'place'
}
