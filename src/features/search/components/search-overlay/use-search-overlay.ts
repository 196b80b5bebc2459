import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Keyboard } from 'react-native'

import { useCloseOnBack, useDebounce } from '@/components/design-system'
import { useGetSearchSuggestionsQuery } from '@/features/search/search-api'
import { setSearchInputValue, setShowSearchOverlay } from '@/features/search/search-slice'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const settleTime = 150

export const useSearchOverlay = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const navigateToSearch = useNavigateToSearch()
  const showSearchOverlay = useAppSelector((state) => state.search.showSearchOverlay) && isFocused
  const searchTerm = useAppSelector((state) => (state.search.searchTermHidden ? '' : state.search.searchTerm))
  const settledTerm = useDebounce(searchTerm, settleTime)
  const { data, currentData } = useGetSearchSuggestionsQuery(settledTerm, {
    skip: !showSearchOverlay || !settledTerm.trim() || settledTerm !== searchTerm,
  })

  // Until the answer for this very text is there, what still fits of the last one stays.
  const typed = searchTerm.trim().toLowerCase()
  const fitting = data?.suggestions.filter(({ displayText }) => displayText.toLowerCase().includes(typed))
  const suggestions = typed ? (currentData?.suggestions ?? fitting ?? []) : []

  useEffect(() => {
    if (!isFocused) return undefined
    return () => {
      dispatch(setShowSearchOverlay(false))
      Keyboard.dismiss()
    }
  }, [dispatch, isFocused])

  const close = () => void dispatch(setShowSearchOverlay(false))
  useCloseOnBack(showSearchOverlay, close)
  const handleSuggestPress = (query: string) => {
    dispatch(setSearchInputValue(''))
    navigateToSearch(query)
    dispatch(setShowSearchOverlay(false))
    Keyboard.dismiss()
  }

  return { t, showSearchOverlay, suggestions, searchTerm, handleSuggestPress, close }
}
