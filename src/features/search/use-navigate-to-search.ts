import { useNavigation } from '@react-navigation/native'

import { useOpen } from '@/navigation/open'
import type { ShopStackParams } from '@/navigation/routes'
import { afterNextFrame } from '@/platform/after-next-frame'
import { useAppDispatch } from '@/store/hooks'

import { hideSearchTerm, openResults, setSearchTerm } from './search-slice'

/** Opens the results of a search. */
export const useNavigateToSearch = () => {
  const dispatch = useAppDispatch()
  const openScreen = useOpen()
  const { getState } = useNavigation()

  return (searchTerm = '', initialFacets?: string) => {
    dispatch(setSearchTerm(searchTerm))
    dispatch(hideSearchTerm())
    const open = () => openScreen('SearchResults', { initialFacets, searchTerm: searchTerm || undefined })

    const screenInFront = () => getState()?.routes.at(-1)
    const shown = screenInFront()
    const params = shown?.params as ShopStackParams['SearchResults']
    if (shown?.name !== 'SearchResults' || !searchTerm || initialFacets || params?.initialFacets)
      return open()
    // One search after another: the screen is there already, only its address is to follow.
    dispatch(openResults({ screen: shown.key, term: searchTerm, facets: {}, staticFacet: {} }))
    afterNextFrame(() => {
      if (screenInFront()?.key === shown.key) open()
    })
    return undefined
  }
}
