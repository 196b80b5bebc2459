/*
 * Builds the stacks behind the five bottom tabs, each with a history of its own. They are imported
 * directly by the tabs, not through lateScreen. A screen without a header here keeps the
 * MainHeader of globalStackOptions.
 */
import { SearchOverlayHeader } from '../headers/search-overlay-header'
import { CrossHeader } from '../headers/simple-headers'
import type {
  BookingsStackParams,
  HomeStackParams,
  MyPetsStackParams,
  ShopStackParams,
  SupportStackParams,
} from '../routes'
import { createStack } from './create-stack'

export const HomeStack = createStack<HomeStackParams>({
  route: 'HomeStack',
  first: 'HomeScreen',
  screens: { HomeScreen: { header: SearchOverlayHeader } },
})

/**
 * An idParam becomes the route's id: ProductDetails with baseProductId "12" and with "34" are two
 * screens, and back leads from one to the other. SearchResults has none, so its params don't set
 * one search apart from another.
 */
export const ShopStack = createStack<ShopStackParams>({
  route: 'ShopStack',
  first: 'ExploreScreen',
  screens: {
    ExploreScreen: { header: SearchOverlayHeader },
    Brand: { idParam: 'brand' },
    Brands: {},
    SearchResults: { header: SearchOverlayHeader },
    ProductDetails: { header: SearchOverlayHeader, idParam: 'baseProductId' },
    ImageViewer: { header: CrossHeader, isDragged: true },
    Category: { idParam: 'slug' },
    Subcategory: { idParam: 'subcategory' },
    CategoryOffers: { idParam: 'category' },
    Department: { idParam: 'department' },
  },
})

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
