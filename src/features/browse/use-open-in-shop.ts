import { CommonActions, useNavigation } from '@react-navigation/native'

import type { ShopStackParams } from '@/navigation/routes'

/** Opens a screen of the shop from anywhere. */
export const useOpenInShop = () => {
  const { dispatch, getState } = useNavigation()
  return <Name extends keyof ShopStackParams>(screen: Name, params: ShopStackParams[Name]) => {
    // Within the shop, its own navigator answers a press sooner than the way by the root does.
    if (getState()?.routeNames.includes(screen)) dispatch(CommonActions.navigate(screen, params))
    else
      dispatch(
        CommonActions.navigate('RootStack', {
          screen: 'BottomTabs',
          params: { screen: 'ShopStack', params: { screen, params } },
        }),
      )
  }
}
