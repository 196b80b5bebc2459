import { useNavigation } from '@react-navigation/native'

import { useOpenInShop } from '@/features/browse/use-open-in-shop'

/** The places that headers lead to. */
export const useDestinations = () => {
  const { navigate } = useNavigation()
  const openInShop = useOpenInShop()
  return {
    openHome: () =>
      navigate('RootStack', {
        screen: 'BottomTabs',
        params: { screen: 'HomeStack', params: { screen: 'HomeScreen' } },
      }),
    openBasket: () => navigate('RootStack', { screen: 'BasketStack', params: { screen: 'Basket' } }),
    openTab: (tab: 'HomeStack' | 'MyPetsStack' | 'BookingsStack') =>
      navigate('RootStack', { screen: 'BottomTabs', params: { screen: tab } as { screen: typeof tab } }),
    openProduct: (baseProductId: string) => openInShop('ProductDetails', { baseProductId }),
  }
}
