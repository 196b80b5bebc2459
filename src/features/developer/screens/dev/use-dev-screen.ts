import { useNavigation } from '@react-navigation/native'

import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'
import { BottomTabsRoutes, DrawerRoutes, RootStackRoutes, ShopStackRoutes } from '@/navigation/routes'

/** The results above the explore screen, so that going back lands there. */
const productLister = {
  routes: [
    {
      name: RootStackRoutes.BottomTabs,
      state: {
        routes: [
          {
            name: BottomTabsRoutes.ShopStack,
            state: {
              index: 1,
              routes: [
                { name: ShopStackRoutes.ExploreScreen },
                { name: ShopStackRoutes.SearchResults, params: { facet: 'Dog food' } },
              ],
            },
          },
        ],
      },
    },
  ],
}

export const useDevScreen = () => {
  const navigation = useNavigation()
  const { handleHomePress } = useNavigateToHome()
  const handleListerPress = () =>
    navigation.navigate(DrawerRoutes.RootStack, { state: productLister } as never)
  return { handleHomePress, handleListerPress }
}
