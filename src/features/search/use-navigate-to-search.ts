import { useOpenInShop } from '@/features/browse/use-open-in-shop'
import { useAppDispatch } from '@/store/hooks'

import { hideSearchTerm, setSearchTerm } from './search-slice'

/** Opens the results of a search. */
export const useNavigateToSearch = () => {
  const dispatch = useAppDispatch()
  const openInShop = useOpenInShop()
  return (searchTerm = '', initialFacets?: string) => {
    dispatch(setSearchTerm(searchTerm))
    dispatch(hideSearchTerm())
    openInShop('SearchResults', { initialFacets, searchTerm: searchTerm || undefined })
  }
}
