import { useNavigation } from '@react-navigation/native'

import type { BlockCallToAction } from '@/api/contract/content'
import { setSortBy } from '@/features/search/search-slice'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import {
  AccountStackRoutes,
  BottomTabsRoutes,
  DrawerRoutes,
  HomeStackRoutes,
  RootStackRoutes,
  ShopStackRoutes,
} from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

/** The query of a path as it stands; a pair without a key or a value doesn't count. */
export const processPathToObject = (path: string) =>
  Object.fromEntries(
    (path.split('?')[1] ?? '')
      .split('&')
      .map((pair) => pair.split('='))
      .flatMap(([key, value]) => (key && value ? [[key, value] as const] : [])),
  )

/** Opens what a block or tile of a content page leads to. */
export const useCMSNavigation = (callToAction?: BlockCallToAction) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const navigateToSearch = useNavigateToSearch()

  const handleNavigation = () => {
    if (!callToAction?.path) return
    const [path = '', sortBy] = callToAction.path.split('&sortBy=')
    if (sortBy) dispatch(setSortBy(sortBy))

    switch (callToAction.destinationType) {
      case 'search':
        return navigateToSearch(processPathToObject(path).searchTerm, path)
      case 'plp':
        return navigateToSearch(undefined, path)
      case 'category':
        return navigation.navigate(DrawerRoutes.RootStack, {
          screen: RootStackRoutes.BottomTabs,
          params: {
            screen: BottomTabsRoutes.ShopStack,
            params: {
              screen: ShopStackRoutes.Category,
              params: { title: path.slice(path.lastIndexOf('/') + 1), slug: path },
            },
          },
        })
      case 'sign-up':
        return navigation.navigate(DrawerRoutes.RootStack, {
          screen: RootStackRoutes.AccountStack,
          params: { screen: AccountStackRoutes.LoginScreen },
        })
      case undefined:
      default:
        return navigation.navigate(DrawerRoutes.RootStack, {
          screen: RootStackRoutes.BottomTabs,
          params: { screen: BottomTabsRoutes.HomeStack, params: { screen: HomeStackRoutes.HomeScreen } },
        })
    }
  }

  return { handleNavigation }
}
