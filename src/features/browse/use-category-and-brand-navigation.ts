import { useCtaDestination } from '@/features/content/use-cta-destination'
import { useOpen } from '@/navigation/open'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { decodePath } from './decode-path'

export type DestinationOptions = {
  /** Opens the path as a product listing, whatever its form. */
  forcePLP?: boolean
  /** The title of the page that a category path opens. */
  categoryTitle?: string
}

/** Follows the links of the shop's own pages. */
export const useCategoryAndBrandNavigation = () => {
  const open = useOpen()
  const { handleButtonPress } = useCtaDestination()

  const handleDestinationWithOptions = (
    path?: string,
    { forcePLP, categoryTitle }: DestinationOptions = {},
  ) => {
    if (!path) return
    try {
      if (forcePLP || path.includes('product/listing'))
        open('SearchResults', { initialFacets: decodePath(path) })
      else if (categoryTitle && path.includes('category/'))
        open.another('Category', { slug: path, title: categoryTitle })
      else handleButtonPress(path)
    } catch (error) {
      logErrorToAppInsights(error, { destination: path })
    }
  }

  return { handleDestinationWithOptions }
}
