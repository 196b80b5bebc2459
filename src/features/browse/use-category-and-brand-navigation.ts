import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

import { useCtaDestination } from '@/features/content/use-cta-destination'
import { ShopStackRoutes } from '@/navigation/routes'
import type { ShopStackParams } from '@/navigation/routes'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { decodePath } from './decode-path'

export type DestinationOptions = {
  /** Opens the path as a product listing, whatever its form. */
  forcePLP?: boolean
  /** The title of the page that a category path opens. */
  categoryTitle?: string
}

/** Follows the links of the shop's own pages; it must be used within the shop's stack. */
export const useCategoryAndBrandNavigation = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ShopStackParams>>()
  const { handleButtonPress } = useCtaDestination()

  const handleDestinationWithOptions = (
    path?: string,
    { forcePLP, categoryTitle }: DestinationOptions = {},
  ) => {
    if (!path) return
    try {
      if (forcePLP || path.includes('product/listing'))
        navigation.navigate(ShopStackRoutes.SearchResults, { initialFacets: decodePath(path) })
      else if (categoryTitle && path.includes('category/'))
        navigation.push(ShopStackRoutes.Category, { slug: path, title: categoryTitle })
      else handleButtonPress(path)
    } catch (error) {
      logErrorToAppInsights(error, { destination: path })
    }
  }

  return { handleDestinationWithOptions }
}
