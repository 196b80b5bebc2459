import { useNavigation } from '@react-navigation/native'

import { BottomTabsRoutes, DrawerRoutes, RootStackRoutes, ShopStackRoutes } from '@/navigation/routes'

export const useOpenProduct = () => {
  const navigation = useNavigation()
  return (baseProductId: string) =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.BottomTabs,
      params: {
        screen: BottomTabsRoutes.ShopStack,
        params: { screen: ShopStackRoutes.ProductDetails, params: { baseProductId } },
      },
    })
}
