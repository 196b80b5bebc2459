import { useOpenInShop } from '@/features/browse/use-open-in-shop'

/** Opens the products that an offer covers. */
export const useOffers = () => {
  const openInShop = useOpenInShop()
  const navigateToProductLister = (initialFacets?: string) => openInShop('SearchResults', { initialFacets })
  return { navigateToProductLister }
}
