import { useNavigation } from '@react-navigation/native'

import { setSelectedComponent } from '@/features/account/account-slice'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import {
  AccountStackRoutes,
  BottomTabsRoutes,
  DrawerRoutes,
  MyPetsStackRoutes,
  RootStackRoutes,
} from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

import { decodePath } from '../../../decode-path'
import { useOpenInShop } from '../../../use-open-in-shop'

const searchTermOf = (path: string) =>
  path
    .split('?')[1]
    ?.split('&')
    .find((parameter) => parameter.includes('searchTerm'))
    ?.split('=')[1]
    ?.replaceAll('+', ' ')

/** Opens what a row of the menu stands for; tells whether there was anything to open. */
export const useMenuDestination = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const openInShop = useOpenInShop()
  const navigateToSearch = useNavigateToSearch()
  const { handleButtonPress } = useCtaDestination()

  return (title: string, target = ''): boolean => {
    if (target.includes('product/listing/')) navigateToSearch(undefined, decodePath(target))
    else if (target.includes('search?')) {
      const path = decodePath(target)
      navigateToSearch(searchTermOf(path), path)
    } else if (target.includes('category/')) openInShop('Category', { title, slug: target })
    else if (target.includes('/tidewell'))
      navigation.navigate(DrawerRoutes.RootStack, {
        screen: RootStackRoutes.BottomTabs,
        params: { screen: BottomTabsRoutes.MyPetsStack, params: { screen: MyPetsStackRoutes.Tidewell } },
      })
    else if (target.includes('/myaccount/petcare-plans')) {
      dispatch(setSelectedComponent('petcarePlans'))
      navigation.navigate(DrawerRoutes.RootStack, {
        screen: RootStackRoutes.AccountStack,
        params: { screen: AccountStackRoutes.AccountSelectorScreen },
      })
    } else if (target.startsWith('/')) handleButtonPress(target)
    else return false
    return true
  }
}
