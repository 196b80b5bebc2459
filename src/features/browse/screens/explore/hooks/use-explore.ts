import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { useAuth } from '@/features/auth/use-auth'
import { useLazyGetExploreMenuContentQuery } from '@/features/content/content-api'
import { useTranslation } from '@/i18n/use-translation'
import {
  BookingsStackRoutes,
  BottomTabsRoutes,
  DrawerRoutes,
  MyPetsStackRoutes,
  RootStackRoutes,
} from '@/navigation/routes'
import type { BottomTabsParams } from '@/navigation/routes'

import { useOpenInShop } from '../../../use-open-in-shop'

export const useExplore = () => {
  const { t } = useTranslation()
  const { isSignedIn } = useAuth()
  const navigation = useNavigation()
  const openInShop = useOpenInShop()
  const [loadMenu, { data, isError }] = useLazyGetExploreMenuContentQuery()

  // Customers may see another menu than guests.
  useEffect(() => {
    void loadMenu()
  }, [loadMenu, isSignedIn])

  const openTab = <Name extends keyof BottomTabsParams>(screen: Name, params: BottomTabsParams[Name]) =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.BottomTabs,
      params: { screen, params } as never,
    })

  return {
    t,
    exploreNavData: data,
    isLoading: !data && !isError,
    retry: () => void loadMenu(),
    extraItems: [
      {
        title: t('ExploreNav.brandsList'),
        onPress: () => openInShop('Brands', undefined),
      },
      {
        title: t('ExploreNav.foodSubscriptions'),
        onPress: () => openTab(BottomTabsRoutes.MyPetsStack, { screen: MyPetsStackRoutes.Tidewell }),
      },
      {
        title: t('ExploreNav.healthPlan'),
        onPress: () =>
          openTab(BottomTabsRoutes.BookingsStack, { screen: BookingsStackRoutes.HealthPlanScreen }),
      },
    ],
  }
}
