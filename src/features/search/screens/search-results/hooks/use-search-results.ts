import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { shallowEqual } from 'react-redux'

import { nameOf, parseSearchPath } from '@/features/search/parse-search-path'
import { useGetSearchItemsQuery, type SearchItems } from '@/features/search/search-api'
import {
  closeResults,
  openResults,
  returnToResults,
  selectResultsRequest,
  selectShownSearch,
} from '@/features/search/search-slice'
import { useOpen } from '@/navigation/open'
import type { RouteOf } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

type Subcategory = { label: string; onPress: () => void }

/**
 * What a search is narrowed to, as the shop calls it. There is nothing under a name that the shop doesn't know, and a range
 * of prices has none.
 */
const chosenIn = ({ facets }: SearchItems) =>
  facets
    .filter(({ type }) => type !== 'slider')
    .flatMap(({ values }) => values)
    .filter(({ selected, count }) => selected && count > 0)
    .map(({ name }) => name)
    .join(', ')

export const useSearchResults = ({ key, params }: RouteOf<'SearchResults'>) => {
  const dispatch = useAppDispatch()
  const open = useOpen()
  const isFocused = useIsFocused()
  const { isListing, title } = parseSearchPath(params?.initialFacets ?? '')

  // Each call of this screen brings new parameters, and with them a new search.
  useLayoutEffect(() => {
    const { term, facets, staticFacet } = parseSearchPath(params?.initialFacets ?? '')
    dispatch(openResults({ screen: key, term: params?.searchTerm || term, facets, staticFacet }))
  }, [dispatch, key, params])
  useEffect(() => () => void dispatch(closeResults(key)), [dispatch, key])
  useLayoutEffect(() => {
    if (isFocused) dispatch(returnToResults(key))
  }, [dispatch, isFocused, key])

  const request = useAppSelector((state) => selectResultsRequest(state, key), shallowEqual)
  const { currentData, isFetching, error, refetch } = useGetSearchItemsQuery(
    request ?? { searchTerm: '', facets: {}, sortBy: '' },
    { skip: !request },
  )

  // The categories that a search opened with stay offered while the shopper narrows it.
  const opened = useAppSelector((state) => selectShownSearch(state, key)?.staticFacet)
  const opening = useAppSelector((state) => selectShownSearch(state, key)?.opening ?? 0)
  const [offered, setOffered] = useState<{
    opened: typeof opened
    subcategories: Subcategory[]
    chosen: string
  }>()
  const categories = currentData?.facets.find(({ value }) => value === 'category')
  if (currentData && categories && offered?.opened !== opened) {
    const others = categories.values.filter(({ selected }) => !selected)
    const subcategories = others.map(({ name }) => ({
      label: name,
      onPress: () => open.another('SearchResults', { initialFacets: name }),
    }))
    setOffered({ opened, subcategories, chosen: chosenIn(currentData) })
  }
  const current = offered?.opened === opened ? offered : undefined
  // A listing is called what it opened with; anything else what it is narrowed to now. Where its filters had no name of
  // their own from the start, the shop's answer has it.
  const chosen = currentData && chosenIn(currentData)
  const [narrowedTo, setNarrowedTo] = useState('')
  if (chosen !== undefined && chosen !== narrowedTo) setNarrowedTo(chosen)
  const ownName = params?.isFromAddress ? '' : isListing ? title : title && nameOf(request?.facets ?? {})

  return {
    request,
    opening,
    data: currentData,
    isFetching,
    error,
    refetch: () => void refetch(),
    subcategories: current?.subcategories,
    isListing,
    title: ownName || (isListing ? (current?.chosen ?? '') : narrowedTo),
  }
}
