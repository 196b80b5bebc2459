import { useOpen } from '@/navigation/open'

/** Opens the products that an offer covers. */
export const useOffers = () => {
  const open = useOpen()
  const navigateToProductLister = (initialFacets?: string) => open('SearchResults', { initialFacets })
  return { navigateToProductLister }
}
