import { processPathToObject } from '@/features/search/parse-search-path'
import { useAddress } from '@/navigation/open'
import type { Destination } from '@/navigation/routes'

import { decodePath } from './decode-path'

const destinationOf = (path: string, title?: string): Destination | undefined => {
  if (/product\/listing|search[?]/.test(path)) {
    const searchTerm = path.includes('product/listing') ? undefined : processPathToObject(path).searchTerm
    return { name: 'SearchResults', params: { initialFacets: decodePath(path), searchTerm } }
  }
  return title && path.includes('category/') ? { name: 'Category', params: { slug: path, title } } : undefined
}

/** The address of what a content path opens in the shop, so that a tile or row can be a link to it. */
export const useShopAddress = () => {
  const addressOf = useAddress()
  return (path?: string, title?: string) => {
    try {
      const destination = path && destinationOf(path, title)
      return destination ? addressOf(destination) : undefined
    } catch {
      // A path whose escapes can't be read leads nowhere.
      return undefined
    }
  }
}
