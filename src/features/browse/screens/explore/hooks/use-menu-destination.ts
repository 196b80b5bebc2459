import { decodePath } from '@/features/browse/decode-path'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { setSelectedComponent } from '@/features/customer/account-slice'
import { processPathToObject } from '@/features/search/parse-search-path'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useOpen } from '@/navigation/open'
import { useAppDispatch } from '@/store/hooks'

/** Opens what a row of the menu stands for; tells whether there was anything to open. */
export const useMenuDestination = () => {
  const dispatch = useAppDispatch()
  const open = useOpen()
  const navigateToSearch = useNavigateToSearch()
  const { handleButtonPress } = useCtaDestination()

  return (title: string, target = ''): boolean => {
    if (target.includes('product/listing/')) navigateToSearch(undefined, decodePath(target))
    else if (target.includes('search?')) {
      navigateToSearch(processPathToObject(target).searchTerm, decodePath(target))
    } else if (target.includes('category/')) open('Category', { title, slug: target })
    else if (target.includes('/tidewell')) open('Tidewell')
    else if (target.includes('/myaccount/petcare-plans')) {
      dispatch(setSelectedComponent('petcarePlans'))
      open('AccountSelectorScreen')
    } else if (target.startsWith('/')) handleButtonPress(target)
    else return false
    return true
  }
}
