import { useNavigation } from '@react-navigation/native'

import { BottomTabsRoutes, DrawerRoutes, HomeStackRoutes, RootStackRoutes } from '@/navigation/routes'

export const useNavigateToHome = () => {
  const navigation = useNavigation()
  const handleHomePress = () =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.BottomTabs,
      params: { screen: BottomTabsRoutes.HomeStack, params: { screen: HomeStackRoutes.HomeScreen } },
    })
  return { handleHomePress }
}
