import { useNavigation } from '@react-navigation/native'
import { Keyboard, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useToast } from '@/components/design-system'
import { useLatest } from '@/components/use-latest'
import { useLazyGetSearchItemsQuery, type SearchItems } from '@/features/search/search-api'
import {
  hideSearchTerm,
  isSearchAwaited,
  setHeaderLoading,
  setSearchInputValue,
  setSearchTerm,
  setShowSearchOverlay,
} from '@/features/search/search-slice'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { afterNextFrame } from '@/platform/after-next-frame'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { whenEntered } from './when-entered'

/** The header bar's measures and its search field. */
export const useHeader = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const searchValue = useAppSelector((state) => state.search.searchInputValue)
  const sortBy = useAppSelector((state) => state.search.sortBy)
  const [getSearchItems] = useLazyGetSearchItemsQuery()
  const navigateToSearch = useNavigateToSearch()
  const open = useOpen()
  const navigation = useNavigation()
  const begin = useLatest()

  const onChangeText = (text: string) => {
    dispatch(setSearchInputValue(text))
    dispatch(setSearchTerm(text))
    if (text) dispatch(setShowSearchOverlay(true))
  }

  const show = (searchTerm: string, { count, products }: SearchItems) => {
    // What was found comes first.
    afterNextFrame(() => {
      dispatch(setSearchInputValue(''))
      dispatch(setHeaderLoading(false))
    })
    dispatch(setShowSearchOverlay(false))
    Keyboard.dismiss()
    const [only] = products
    if (count === 1 && only) open('ProductDetails', { baseProductId: only.baseProductId })
    else navigateToSearch(searchTerm)
    dispatch(hideSearchTerm())
  }

  /** A single hit is what was looked for: it opens at once. A new search starts without filters. */
  const onSubmit = async () => {
    const searchTerm = searchValue.trim()
    if (!searchTerm) return
    const isLatest = begin()
    dispatch(setHeaderLoading(true))
    const { data, error } = await getSearchItems({ searchTerm, facets: {}, sortBy })
    // The shopper may have gone on, or typed something else.
    if (!isLatest() || !navigation.isFocused() || !dispatch(isSearchAwaited())) return
    // A search that once worked still has its products when it fails now.
    if (data && !error) {
      show(searchTerm, data)
      return
    }
    dispatch(setHeaderLoading(false))
    toast.show({ variant: 'error', message: t('Common.somethingWentWrong') })
  }

  return {
    t,
    topSafeArea: useSafeAreaInsets().top,
    screenWidth: useWindowDimensions().width,
    searchValue,
    onChangeText,
    whenEntered: whenEntered(() => void dispatch(setShowSearchOverlay(true))),
    onClearPress: () => onChangeText(''),
    onSubmit,
  }
}
