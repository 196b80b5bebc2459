import { useNavigation } from '@react-navigation/native'

import { BottomTabsRoutes, DrawerRoutes, RootStackRoutes, ShopStackRoutes } from '@/navigation/routes'

/** Opens the products that an offer covers. */
export const useOffers = () => {
  const navigation = useNavigation()
  const navigateToProductLister = (initialFacets?: string) =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.BottomTabs,
      params: {
        screen: BottomTabsRoutes.ShopStack,
        params: { screen: ShopStackRoutes.SearchResults, params: { initialFacets } },
      },
    })
  return { navigateToProductLister }
}
