import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native'
import { useEffect } from 'react'

import { SearchOverlayHeader } from '../headers/search-overlay-header'
import { CrossHeader } from '../headers/simple-headers'
import type {
  BookingsStackParams,
  HomeStackParams,
  MyPetsStackParams,
  ShopStackParams,
  SupportStackParams,
} from '../routes'
import { createStack, type StackProps } from './create-stack'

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

type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } }
type TabNavigation = NavigationProp<ParamListBase, string, undefined, NavigationState, object, TabEvents>
type ShopStackProps = StackProps<keyof ShopStackParams> & { navigation: TabNavigation }

/** What brings the shop back to its first screen; nothing when that stands alone already. */
const backToTop = (navigation: TabNavigation) => {
  const shop = navigation.getState().routes.find(({ name }) => name === 'ShopStack')
  const [first, ...above] = shop?.state?.routes ?? []
  if (first?.name !== 'ExploreScreen') return { state: { routes: [{ name: 'ExploreScreen' }] } }
  // With its key the screen stays as it is: drawing it anew takes its time.
  return above.length > 0 ? { state: { routes: [{ name: first.name, key: first.key }] } } : undefined
}

/** A press on the Shop tab always leads to the top of the catalogue. */
export function ShopStack({ navigation, screenName }: ShopStackProps) {
  useEffect(
    () =>
      navigation.addListener('tabPress', (event) => {
        event.preventDefault()
        navigation.navigate('ShopStack', backToTop(navigation))
      }),
    [navigation],
  )
  return <ShopScreens screenName={screenName} />
}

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
