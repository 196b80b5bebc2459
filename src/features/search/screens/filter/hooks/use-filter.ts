import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { shallowEqual } from 'react-redux'

import { useGetSearchItemsQuery } from '@/features/search/search-api'
import { clearFacets, selectResultsRequest, selectShownSearch } from '@/features/search/search-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { usePriceRange } from './use-price-range'

/** An answer that comes sooner than this needs no spinner. */
const patience = 300

const useIsSlow = (isBusy: boolean) => {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    if (!isBusy) return undefined
    const timer = setTimeout(() => setIsSlow(true), patience)
    return () => {
      clearTimeout(timer)
      setIsSlow(false)
    }
  }, [isBusy])
  return isSlow
}

export const useFilter = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const priceRange = usePriceRange()
  const selectedCount = useAppSelector(
    (state) => Object.values(selectShownSearch(state)?.facets ?? {}).flat().length,
  )

  // The very request of the results below: they share its answer, and the pages loaded there stay.
  const request = useAppSelector((state) => selectResultsRequest(state), shallowEqual)
  const { data, isFetching, error } = useGetSearchItemsQuery(
    request ?? { searchTerm: '', facets: {}, sortBy: '' },
    { skip: !request },
  )

  return {
    t,
    priceRange,
    canClear: selectedCount > 0 || priceRange.range !== undefined,
    productCount: data?.count ?? 0,
    sections: data?.facets ?? [],
    isFetching,
    isSlow: useIsSlow(isFetching),
    error,
    clear: () => {
      priceRange.reset()
      dispatch(clearFacets())
    },
    view: goBack,
  }
}
