import { useNavigation } from '@react-navigation/native'
import type { NavigationProp } from '@react-navigation/native'

import { BottomTabsRoutes, RootStackRoutes, ShopStackRoutes } from '@/navigation/routes'
import type { RootStackParams } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

import { hideSearchTerm, setSearchTerm } from './search-slice'

/** Opens the results of a search. */
export const useNavigateToSearch = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<NavigationProp<RootStackParams>>()
  return (searchTerm = '', initialFacets?: string) => {
    dispatch(setSearchTerm(searchTerm))
    dispatch(hideSearchTerm())
    navigation.navigate(RootStackRoutes.BottomTabs, {
      screen: BottomTabsRoutes.ShopStack,
      params: {
        screen: ShopStackRoutes.SearchResults,
        params: { initialFacets, searchTerm: searchTerm || undefined },
      },
    })
  }
}
