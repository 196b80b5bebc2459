import { splashEnded } from '@/features/home/splash-end'

import type { ScreenName } from './routes'
import { screenOf } from './screen-of'

/** Where shoppers mostly go from a screen. */
const nextScreens: { [Name in ScreenName]?: ScreenName[] } = {
  HomeScreen: ['SearchResults', 'ExploreScreen'],
  ExploreScreen: ['SearchResults'],
  SearchResults: ['ProductDetails', 'FilterScreen'],
  ProductDetails: ['Basket'],
  Basket: ['CheckoutScreen', 'CheckoutProcessScreen'],
}

const rest = () =>
  new Promise<void>((resolve) => {
    // Not every browser tells when it has nothing to do.
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve, 300)
  })

/** Loads the code of the screens that are likely to come next, one after the other and never in the way. */
export const loadAhead = async (route: string) => {
  await splashEnded
  for (const name of nextScreens[route as ScreenName] ?? []) {
    await rest()
    // Without a connection the screen loads when it is opened.
    await screenOf(name)
      .loadAhead?.()
      .catch(() => undefined)
  }
}
