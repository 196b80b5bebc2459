import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { CommonActions } from '@react-navigation/native'
import { useEffect } from 'react'

import { CrossHeader } from '../headers/simple-headers'
import { SearchOverlayHeader } from '../headers/search-overlay-header'
import type {
  BookingsStackParams,
  HomeStackParams,
  MyPetsStackParams,
  ShopStackParams,
  SupportStackParams,
} from '../routes'
import { createStack } from './create-stack'
import type { StackProps } from './create-stack'

export const HomeStack = createStack<HomeStackParams>({
  route: 'HomeStack',
  first: 'HomeScreen',
  screens: { HomeScreen: { header: SearchOverlayHeader } },
})

const ShopScreens = createStack<ShopStackParams>({
  route: 'ShopStack',
  first: 'ExploreScreen',
  screens: {
    ExploreScreen: { header: SearchOverlayHeader },
    Brand: { idParam: 'brand' },
    Brands: {},
    SearchResults: { header: SearchOverlayHeader },
    ProductDetails: { header: SearchOverlayHeader, idParam: 'baseProductId' },
    ImageViewer: { header: CrossHeader },
    Category: { idParam: 'slug' },
    Subcategory: { idParam: 'subcategory' },
    CategoryOffers: { idParam: 'category' },
    Department: { idParam: 'department' },
  },
})

type ShopStackProps = StackProps<keyof ShopStackParams> & { navigation: NavigationProp<ParamListBase> }

/** A press on the Shop tab always leads to the top of the catalogue. */
export function ShopStack({ navigation, screenName }: ShopStackProps) {
  useEffect(() => {
    const tabs = navigation as NavigationProp<ParamListBase, string, undefined, never, object, TabEvents>
    return tabs.addListener('tabPress', (event) => {
      event.preventDefault()
      const { routes } = tabs.getState() as unknown as TabState
      const shop = routes.find(({ name }) => name === 'ShopStack')?.state
      if (shop?.key) {
        const top = CommonActions.reset({ index: 0, routes: [{ name: 'ExploreScreen' }] })
        tabs.dispatch({ ...top, target: shop.key })
      }
      tabs.dispatch(CommonActions.navigate('ShopStack', { screen: 'ExploreScreen' }))
    })
  }, [navigation])
  return <ShopScreens screenName={screenName} />
}

type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } }
type TabState = { routes: { name: string; state?: { key?: string } }[] }

export const MyPetsStack = createStack<MyPetsStackParams>({
  route: 'MyPetsStack',
  first: 'MyPetsLanding',
  screens: { MyPetsLanding: {}, Tidewell: {} },
})

export const BookingsStack = createStack<BookingsStackParams>({
  route: 'BookingsStack',
  first: 'BookingsScreen',
  screens: { BookingsScreen: {}, HealthPlanScreen: {} },
})

export const SupportStack = createStack<SupportStackParams>({
  route: 'SupportStack',
  first: 'Support',
  screens: { Support: {}, SupportCategory: { idParam: 'supportCategory' } },
})
