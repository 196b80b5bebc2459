import { type NavigationProp, useNavigation } from '@react-navigation/native'

import { useBasketCount } from '@/features/basket/use-basket-count'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import {
  BasketStackRoutes,
  BottomTabsRoutes,
  type DrawerParams,
  DrawerRoutes,
  HomeStackRoutes,
  RootStackRoutes,
} from '@/navigation/routes'
import { SheetManager } from '@/platform/sheets'

export type MiniBasketSheetPayload = {
  /** The line just added. */
  basketItemId: string
  selectedQuantity: number
  isHealthPlan?: boolean
  /** Takes over where to go when the sheet has closed. */
  onClose?: () => void
}

export const miniBasketSheetId = 'mini-basket-sheet'

export const useMiniBasket = ({ basketItemId, isHealthPlan, onClose }: MiniBasketSheetPayload) => {
  const navigation = useNavigation<NavigationProp<DrawerParams>>()
  const { data, isFetching } = useGetBasketQuery()
  const basketCount = useBasketCount()

  return {
    isFetching,
    basketCount,
    item: data?.items.find((line) => line.basketItemId === basketItemId),
    onContinueShoppingPress: async () => {
      await SheetManager.hide(miniBasketSheetId)
      if (isHealthPlan) {
        navigation.navigate(DrawerRoutes.RootStack, {
          screen: RootStackRoutes.BottomTabs,
          params: { screen: BottomTabsRoutes.HomeStack, params: { screen: HomeStackRoutes.HomeScreen } },
        })
      }
    },
    onViewBasketPress: async () => {
      await SheetManager.hide(miniBasketSheetId)
      if (onClose) return
      navigation.navigate(DrawerRoutes.RootStack, {
        screen: RootStackRoutes.BasketStack,
        params: { screen: BasketStackRoutes.Basket },
      })
    },
  }
}
