import { Keyboard, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useToast } from '@/components/design-system'
import { useLazyGetSearchItemsQuery } from '@/features/search/search-api'
import {
  hideSearchTerm,
  setHeaderLoading,
  setSearchInputValue,
  setSearchTerm,
  setShowSearchOverlay,
} from '@/features/search/search-slice'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useTranslation } from '@/i18n/use-translation'
import { afterNextFrame } from '@/platform/after-next-frame'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'
import { useDestinations } from './use-destinations'

/** The header bar's measures and its search field. */
export const useHeader = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const searchValue = useAppSelector((state) => state.search.searchInputValue)
  const sortBy = useAppSelector((state) => state.search.sortBy)
  const [getSearchItems] = useLazyGetSearchItemsQuery()
  const navigateToSearch = useNavigateToSearch()
  const { openProduct } = useDestinations()

  const onChangeText = (text: string) => {
    dispatch(setSearchInputValue(text))
    dispatch(setSearchTerm(text))
  }

  /** A single hit is what was looked for: it opens at once. A new search starts without filters. */
  const onSubmit = async () => {
    const searchTerm = searchValue
    if (!searchTerm) return
    dispatch(setHeaderLoading(true))
    const { data, error } = await getSearchItems({ searchTerm, facets: {}, sortBy })
    // What was found comes first.
    afterNextFrame(() => {
      dispatch(setSearchInputValue(''))
      dispatch(setHeaderLoading(false))
    })
    // A search that once worked still has its products when it fails now.
    if (data && !error) {
      dispatch(setShowSearchOverlay(false))
      Keyboard.dismiss()
      const [only] = data.products
      if (data.count === 1 && only) openProduct(only.baseProductId)
      else navigateToSearch(searchTerm)
    } else {
      toast.show({ variant: 'error', message: t('Common.somethingWentWrong') })
      if (error instanceof Error) logErrorToAppInsights(error)
    }
    dispatch(hideSearchTerm())
  }

  return {
    t,
    topSafeArea: useSafeAreaInsets().top,
    screenWidth: useWindowDimensions().width,
    searchValue,
    onChangeText,
    onFocus: () => void dispatch(setShowSearchOverlay(true)),
    onClearPress: () => onChangeText(''),
    onSubmit,
  }
}
